/**
 * What was picked, after its list was loaded anew: without the rows that are gone, and with the present values of those
 * that have changed there. Nothing when all is as before. A row that isn't there may only have moved to a page that
 * isn't loaded; it counts as gone when the list is `isWhole`, or `keepsOrder` and one that stood behind it is still
 * there.
 */
export function freshPicks<Row>(
  picked: Row[],
  former: readonly Row[],
  present: readonly Row[],
  options: { keyOf: (row: Row) => string; isWhole: boolean; keepsOrder?: boolean },
) {
  const { keyOf, isWhole, keepsOrder } = options;
  const rows = new Map(present.map((row) => [keyOf(row), row]));
  const lastSeen = keepsOrder ? former.findLastIndex((row) => rows.has(keyOf(row))) : 0;
  const told = isWhole ? former : former.slice(0, Math.max(0, lastSeen));
  const gone = new Set(told.filter((row) => !rows.has(keyOf(row))).map(keyOf));

  const kept = picked.filter((row) => !gone.has(keyOf(row)));
  const before = new Map(former.map((row) => [keyOf(row), JSON.stringify(row)]));
  const changedRow = (row: Row) => {
    const now = rows.get(keyOf(row));
    // A row picked elsewhere, or edited by the user, tells something else than the list.
    const text = before.get(keyOf(row));
    return now !== undefined && text !== undefined && JSON.stringify(now) !== text ? now : undefined;
  };
  const changed = kept.filter(changedRow).length;
  const left = picked.length - kept.length;
  if (!left && !changed) return undefined;
  return {
    picked: kept.map((row) => changedRow(row) ?? row),
    text: [left && `${left}项已被处理，不再选中`, changed && `${changed}项数据已更新，请确认`]
      .filter(Boolean)
      .join('；'),
  };
}
