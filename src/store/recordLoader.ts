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
 * Creates action creators that load a record, or a part of it, into a slice, where pages read it with
 * `useStoredRecord`. Only for records that several pages share; `useRecord` loads all others.
 *
 * A response is dropped if a newer request was sent or the slice now holds another record. If the request
 * fails, the promise rejects.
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
