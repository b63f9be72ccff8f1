/*
 * Loads a city's districts with their trade areas and lets the user fill up to three rows from
 * them. The rows belong to the parent: adding, deleting and choosing each report a new array
 * through `onChange`, with a flag telling whether the set of chosen areas changed. Tapping a row
 * opens a sheet, which keeps its choice to itself until confirmed and then passes it through
 * `replace`.
 */
import { useRef, useState } from 'react';
import { DeletableRows } from '@/component/forms/DeletableRows';
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { ZVModalBox } from '@/component/zvComponent/overlays/ZVModalBox';
import { CascadeSelector, type CascadeSelectorHandle } from '@/component/zvComponent/pickers/CascadeSelector';
import { CommonApi } from '@/core/CommonApi';
import type { Region } from '@/core/types';
import { useRecord } from '@/core/useRecord';
import type { TradeAreaRow } from '@/data/customer/form/demand';
import { windowInsets } from '@/platform/windowInsets';
import { scaleSize } from '@/utils/ScreenUtil';
import { nextKey } from './nextKey';

const TITLE = '商圈';
const MOST = 3;

interface TradeAreasProps {
  cityCode: string;
  /**
   * A row with an empty `id` has been added but has no trade area yet.
   */
  rows: TradeAreaRow[];
  /** `hasChangedAreas`: the chosen trade areas differ from before. */
  onChange: (rows: TradeAreaRow[], hasChangedAreas: boolean) => void;
}

/** The trade areas that the customer wants. */
export function TradeAreas({ cityCode, rows, onChange }: TradeAreasProps) {
  const city = useRecord({
    id: cityCode,
    once: true,
    request: (cityId) => CommonApi.getRegionCityAreaList({ cityId }),
  });
  // The row whose sheet is open. It is cleared in `onClosed`, not on confirming, so the sheet
  // stays mounted until it has closed.
  const [edited, setEdited] = useState<TradeAreaRow>();

  // After a failure, a tap on the cell loads again; while loading, the cell does nothing.
  if (!city.record) {
    return city.hasFailed ? (
      <ValueCell title={TITLE} value="" placeholder="加载失败，点击重新加载" onPress={city.reload} />
    ) : (
      <ValueCell title={TITLE} value="" placeholder="加载中…" />
    );
  }
  // A city without districts has nothing to choose from, so the whole field disappears.
  if (!city.record.length) return null;
  const districts = city.record;
  // Finds the row by `key`, since its `id` is what changes. The flag compares against the rows
  // from before the change: going from '' to '15' gives true, and confirming '15' again gives
  // false. Likewise, adding an empty row reports false, and deleting reports true only if the row
  // had an area.
  const replace = (row: TradeAreaRow) =>
    onChange(
      rows.map((other) => (other.key === row.key ? row : other)),
      rows.some(({ key, id }) => key === row.key && id !== row.id),
    );
  return (
    <>
      <DeletableRows
        title={TITLE}
        max={MOST}
        items={rows}
        keyOf={({ key }) => key}
        onAdd={() => onChange([...rows, { key: nextKey(rows), id: '', name: '' }], false)}
        onDelete={(position) =>
          onChange(
            rows.filter((_, other) => other !== position),
            !!rows[position]?.id,
          )
        }
        renderItem={(row) => (
          <ValueCell
            title="地址"
            isIndented
            value={[districtOf(districts, row)?.label, row.name].filter(Boolean).join()}
            onPress={() => setEdited(row)}
          />
        )}
      />
      {edited && (
        <TradeAreaSheet
          onClosed={() => setEdited(undefined)}
          districts={districts}
          row={edited}
          onChange={replace}
        />
      )}
    </>
  );
}

/**
 * Compares as lower-case text, because `value` needn't be a string and the case may differ: 12
 * matches '12', and 'AB' matches 'ab'.
 */
const isArea = (id: string) => (area: Region) => String(area.value).toLowerCase() === id.toLowerCase();

/**
 * A row stores just its trade area, so the district is found by searching the children. An empty
 * `id` matches no district.
 */
const districtOf = (districts: Region[], { id }: TradeAreaRow) =>
  districts.find(({ children }) => id && children?.some(isArea(id)));

interface TradeAreaSheetProps {
  onClosed: () => void;
  districts: Region[];
  row: TradeAreaRow;
  onChange: (row: TradeAreaRow) => void;
}

/** Chooses the trade area of one row. */
function TradeAreaSheet({ onClosed, districts, row, onChange }: TradeAreaSheetProps) {
  const selector = useRef<CascadeSelectorHandle>(null);
  const [isOpen, setOpen] = useState(true);
  // Follows the selector while the sheet is open; the parent's row stays untouched until
  // `confirm`.
  const [pending, setPending] = useState(row);
  // Keeps the row's `key`, so that `replace` empties this row and finds no other.
  const unchosen = { key: row.key, id: '', name: '' };
  // Without a chosen area the sheet stays open and nothing is reported.
  const confirm = () => {
    if (!pending.id) return;
    onChange(pending);
    setOpen(false);
  };
  // Unlike a choice, a reset reaches the parent at once and leaves the sheet open. As `pending` is
  // then empty, confirming does nothing until an area is chosen.
  const reset = () => {
    selector.current?.reset();
    setPending(unchosen);
    onChange(unchosen);
  };
  // The selector starts at the row's district, or at the first one if the row has no area yet. Its
  // callback yields an id and a label for the second level; without an id, `pending` returns to
  // the empty row.
  return (
    <ZVModalBox
      isOpen={isOpen}
      onClosed={onClosed}
      entry="bottom"
      coverScreen
      duration={200}
      hasFooter
      style={{ paddingBottom: windowInsets.bottom }}
      onReset={reset}
      onConfirm={confirm}
      contentView={
        <CascadeSelector
          ref={selector}
          data={districts}
          value={[(districtOf(districts, row) ?? districts[0])?.value ?? 0, row.id]}
          isShowLimit={false}
          style={{ height: scaleSize(700) }}
          onConfirm={([, id], [, { label = '' }]) =>
            setPending(id ? { key: row.key, id: String(id), name: label } : unchosen)
          }
        />
      }
    />
  );
}
