import { useState } from 'react';
import { type IfUnchanged, ifUnchanged } from '@/core/ifUnchanged';
import { type RecordResult, useRecord } from '@/core/useRecord';
import { keepEdits, passedFacts } from './changeRules';
import { requestSellingChange, type SellingChangeQuery } from './requestSellingChange';
import type { SellingChangeRecord } from './types';

interface SellingChangeView extends RecordResult<SellingChangeRecord[]> {
  /** Shows these 成销变更, edited on the page, instead of the loaded ones. */
  show: (changes: SellingChangeRecord[]) => void;
  ifUnchanged: IfUnchanged;
}

/** Loads a saved sale change (成销变更), or new ones for `query.sellIds`. The user's edits survive a reload. */
export function useSellingChange(query: SellingChangeQuery): SellingChangeView {
  const load = async () => {
    const changes = await requestSellingChange(query);
    return changes && [changes].flat();
  };
  const { record, ...view } = useRecord({
    // Leaves out the `sellIds`: if one of the sales is dropped, the others stay visible.
    id: JSON.stringify({ ...query, sellIds: undefined }),
    // An empty list counts as not found.
    request: async () => {
      const changes = await load();
      return changes?.length ? changes : null;
    },
  });
  // A dropped sale stays in `record` until the next load.
  const loaded =
    'id' in query
      ? record
      : record?.filter(({ sellId }) => !sellId || query.sellIds.map(String).includes(String(sellId)));
  const [edits, setEdits] = useState<Record<'before' | 'after', SellingChangeRecord[]>>({
    before: [],
    after: [],
  });
  return {
    ...view,
    record: loaded && keepEdits(loaded, edits.before, edits.after),
    show: (after) => setEdits({ before: loaded ?? [], after }),
    ifUnchanged: ifUnchanged({ shown: loaded ?? [], load, comparedFields: passedFacts }),
  };
}
