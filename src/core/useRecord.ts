import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { isEmptyObject } from '@/utils/format';
import { latestOnly } from '@/utils/latestOnly';
import { recordKinds } from './events';
import { useReloadOnChange } from './visibility';

/** A record as its page sees it: there, not there yet, or not to be had. */
export interface RecordResult<Held> {
  record?: Held;
  hasFailed: boolean;
  /** The record is there, but couldn't be brought up to date. */
  isStale?: boolean;
  /** Asks for it again. What is shown stays until the answer has come. */
  reload: () => void;
}

/**
 * The usual record: its page loads it and keeps it itself. The page sees only the record with that `id`: never the
 * one before, nor an answer that came too late. Without an id nothing is loaded. Whenever something was submitted,
 * it is loaded anew, except with `once`: for what a form starts from, and tables that no user changes.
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
  /** The id for which the slice was last asked. */
  heldId: string | undefined;
  /** What the slice holds. An empty record is none. */
  record: Held | undefined;
  load: (id: string) => Promise<unknown>;
  /** Empties the slice once the page is gone. */
  clear?: () => void;
}

/**
 * For a record that lies in a slice, since others read or change it too. Other pages may use the
 * same place: the page in front asks again for its own record whenever the place was emptied or given to another
 * one.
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
    // What was submitted for another record may be answered late, and take this one's place.
    if (!isThere && wasShown && isFocused()) loading.reload();
  });
  const isThere = record !== undefined;
  useEffect(() => follow(isThere), [isThere]);
  // What isn't there is loaded when its page is in front.
  useReloadOnChange(recordKinds, async () => {
    if (isThere) await loading.reload();
  });
  return resultOf(record, loading);
}

/** An answer without a record is as good as none. */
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
 * Loads something that belongs to an id, when the page opens, for another id, and on coming back if it isn't there
 * any more. For lists and other things that may rightly be empty; a record has the hooks above.
 */
export function useLoadById(
  id: string | undefined,
  isThere: boolean,
  load: (id: string, signal: AbortSignal) => Promise<unknown>,
) {
  const [runs] = useState(latestOnly);
  const [outcome, setOutcome] = useState<{ id: string; isAnswered: boolean }>();

  /** What was submitted here may be answered when the page is gone, and ask for a reload all the same. */
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  /** One change may be told by several events. It is answered by one request. */
  const justAsked = useRef<string>(undefined);
  const reload = async () => {
    if (!id || isGone.current || justAsked.current === id) return;
    justAsked.current = id;
    queueMicrotask(() => {
      justAsked.current = undefined;
    });
    const { signal } = runs.start();
    setOutcome(undefined);
    // The request has told the user what there is to tell.
    const isAnswered = await load(id, signal).then(
      () => true,
      () => false,
    );
    if (!signal.aborted) setOutcome({ id, isAnswered });
  };

  const start = useEffectEvent(() => {
    if (!isThere) reload();
  });
  // A page that closes may empty a place that the page beneath it, in front again by then, uses too.
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: what has gone is asked for again
    useCallback(() => {
      if (id) start();
    }, [id, isThere]),
  );
  const own = outcome?.id === id ? outcome : undefined;
  return { isAnswered: own?.isAnswered === true, hasFailed: own?.isAnswered === false, reload };
}
