import { latestOnly } from '@/utils/latestOnly';
import type { RootState, StoreAction } from './rootReducer';
import type { AppThunk } from './types';

interface Place {
  /** The id of the record for which the place in the slice is kept. */
  heldId: (state: RootState) => string | undefined;
  /** Empties the place and keeps it for that record. */
  hold: (id: string) => StoreAction;
}

/**
 * For a record that several pages read, or change before it is sent; else take `useRecord`. Makes the creators that
 * load it, or parts of it, into a place of a slice that holds one record at a time. `useStoredRecord` shows it. An
 * answer counts only if nothing newer was asked for and the place is still kept for that id. The creators reject as
 * their request does.
 */
export const recordLoader =
  ({ heldId, hold }: Place) =>
  <Answer>(request: (id: string) => Promise<Answer>, store: (answer: Answer) => StoreAction) => {
    const runs = latestOnly();
    return (id: string): AppThunk<Promise<void>> =>
      async (dispatch, getState) => {
        const { signal } = runs.start();
        if (heldId(getState()) !== id) dispatch(hold(id));
        const answer = await request(id);
        const isWanted = !signal.aborted && heldId(getState()) === id;
        if (isWanted && answer !== undefined) dispatch(store(answer));
      };
  };
