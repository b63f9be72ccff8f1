import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { isEmptyObject } from '@/utils/format';
import { latestOnly } from '@/utils/latestOnly';
import { recordKinds } from './events';
import { useReloadOnChange } from './visibility';

/** A record as its page sees it: loaded, loading or unavailable. */
export interface RecordResult<Held> {
  record?: Held;
  hasFailed: boolean;
  /** Whether the shown record's reload has failed. */
  isStale?: boolean;
  /** Loads the record again. The old one stays until the response comes. */
  reload: () => void;
}

/** Retries records that are shown together. Those that have loaded aren't requested again. */
export function reloadFailed(...results: RecordResult<unknown>[]) {
  for (const { hasFailed, reload } of results) if (hasFailed) reload();
}

/**
 * The usual way to load a record into its page's state. Returns only the record with this `id`, never the
 * previous one or a late response. Without an id, nothing loads. Reloads whenever records may have changed,
 * except with `once`: for a form's initial values and data that no user changes.
 */
export function useRecord<Held>({
  id,
  request,
  once = false,
}: {
  id: string | undefined;
  once?: boolean;
  request: (id: string) => Promise<Held | null | undefined>;
}): RecordResult<Held> {
  const [held, setHeld] = useState<{ id: string; record?: Held }>();
  const record = held?.id === id ? held?.record : undefined;
  const loading = useLoadById(id, record !== undefined, async (wanted, signal) => {
    const answer = await request(wanted);
    if (answer && !signal.aborted) setHeld({ id: wanted, record: answer });
  });
  useReloadOnChange(once ? [] : recordKinds, async () => {
    if (record !== undefined) await loading.reload();
  });
  return resultOf(record, loading);
}

interface StoredRecord<Held extends object> {
  id: string | undefined;
  /** The id of the record that the slice holds or is loading. */
  heldId: string | undefined;
  /** The slice's record. `{}` means that none is loaded. */
  record: Held | undefined;
  load: (id: string) => Promise<unknown>;
  /** Empties the slice when the page closes. */
  clear?: () => void;
}

/**
 * For a record in a slice that other pages use, too. If one of them has emptied the slice or loaded another
 * record into it, the page in front loads its own record again.
 */
export function useStoredRecord<Held extends object>(stored: StoredRecord<Held>): RecordResult<Held> {
  const { id, heldId, load, clear } = stored;
  const record = heldId === id && !isEmptyObject(stored.record) ? stored.record : undefined;
  const leave = useEffectEvent(() => {
    if (heldId === id) clear?.();
  });
  useEffect(() => () => leave(), []);

  const loading = useLoadById(id, record !== undefined, (wanted) => load(wanted));
  const { isFocused } = useNavigation();
  const shownId = useRef<string>(undefined);
  const follow = useEffectEvent((isThere: boolean) => {
    const wasShown = shownId.current === id;
    shownId.current = isThere ? id : undefined;
    if (!isThere && wasShown && isFocused()) loading.reload();
  });
  const isThere = record !== undefined;
  useEffect(() => follow(isThere), [isThere]);
  // Reloads only a loaded record. A missing one loads when its page gets the focus.
  useReloadOnChange(recordKinds, async () => {
    if (isThere) await loading.reload();
  });
  return resultOf(record, loading);
}

/** A response without a record counts as a failure. */
const resultOf = <Held>(
  record: Held | undefined,
  { isAnswered, hasFailed, reload }: ReturnType<typeof useLoadById>,
): RecordResult<Held> => ({
  record,
  hasFailed: !record && (isAnswered || hasFailed),
  isStale: !!record && hasFailed,
  reload,
});

/**
 * Loads the data of an id: when the page opens, when the id changes, and when the page gets the focus back
 * without the data. For lists and other data that may be empty; records have `useRecord`.
 */
export function useLoadById(
  id: string | undefined,
  isThere: boolean,
  load: (id: string, signal: AbortSignal) => Promise<unknown>,
) {
  const [runs] = useState(latestOnly);
  const [outcome, setOutcome] = useState<{ id: string; isAnswered: boolean }>();

  /** Whether the page has closed. Then `reload` does nothing, even if a late response calls it. */
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  /** Several events may report one change: one request is enough. */
  const justAsked = useRef<string>(undefined);
  const reload = async () => {
    if (!id || isGone.current || justAsked.current === id) return;
    justAsked.current = id;
    queueMicrotask(() => {
      justAsked.current = undefined;
    });
    const { signal } = runs.start();
    setOutcome(undefined);
    // The page shows the failure. The request has already shown the backend's reason, if any.
    const isAnswered = await load(id, signal).then(
      () => true,
      () => false,
    );
    if (!signal.aborted) setOutcome({ id, isAnswered });
  };

  const start = useEffectEvent(() => {
    if (!isThere) reload();
  });
  // Also reloads data that a closing page has removed from a shared slice.
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: missing data is loaded again
    useCallback(() => {
      if (id) start();
    }, [id, isThere]),
  );
  const own = outcome?.id === id ? outcome : undefined;
  return { isAnswered: own?.isAnswered === true, hasFailed: own?.isAnswered === false, reload };
}
