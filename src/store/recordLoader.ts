import { latestOnly } from '@/utils/latestOnly';
import type { RootState, StoreAction } from './rootReducer';
import type { AppThunk } from './types';

interface Place {
  /** The id of the record that the slice holds or loads. */
  heldId: (state: RootState) => string | undefined;
  /** Clears the slice's record and stores the new id. */
  hold: (id: string) => StoreAction;
}

/**
 * Creates action creators that load a record, or a part of it, into a slice that holds one record at a time;
 * `useStoredRecord` returns it. For records that several pages read, or change before submitting. All others
 * use `useRecord`.
 * A response counts only if it is the newest and the slice still holds its id. The promise rejects if the
 * request does.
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
