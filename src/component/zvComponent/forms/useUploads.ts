import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import type { Transfer } from '@/core/CommonApi';
import { trackUpload } from '@/core/pendingUploads';
import { isStopped, NoResponseError, SessionEndedError } from '@/core/requestErrors';
import { shieldTaps } from '../overlays/Overlay';
import { Toast } from '../overlays/Toast';
import { FormPartContext } from './FormPart';

export interface Upload {
  key: number;
  percent: number;
  stop: () => void;
}

let count = 0;

function newKey() {
  count += 1;
  return count;
}

/**
 * The uploads of one field. While they run, the page can't be submitted, unless they are in a `FormPart`
 * whose `isSent` is false. Closing the page stops the uploads; hiding their `FormPart` doesn't.
 */
export function useUploads() {
  const page = use(NavigationRouteContext)?.key;
  const part = use(FormPartContext);
  const [uploads, setUploads] = useState<Upload[]>([]);
  const running = useRef(new Set<AbortController>());
  useEffect(() => {
    const { current } = running;
    return () => {
      if (current.size > 0 && part.isSent()) Toast.add('文件未传完，已停止上传');
      for (const source of current) source.abort();
    };
  }, [part]);

  const start = <Source, Stored>(
    file: Source,
    send: (file: Source, transfer: Transfer) => Promise<Stored>,
  ) => {
    const source = new AbortController();
    running.current.add(source);
    const end = trackUpload({ page, isSent: part.isSent });
    const release = part.keepMounted();
    const key = newKey();
    const leave = () => setUploads((others) => others.filter((other) => other.key !== key));
    const stop = () => {
      // What follows the file moves under the finger.
      shieldTaps();
      source.abort();
      leave();
    };
    const onProgress = (share: number) => {
      const percent = Math.floor(share * 100);
      setUploads((all) =>
        all.some((upload) => upload.key === key && upload.percent !== percent)
          ? all.map((upload) => (upload.key === key ? { ...upload, percent } : upload))
          : all,
      );
    };
    setUploads((others) => [...others, { key, percent: 0, stop }]);
    const stored = send(file, { source, onProgress }).finally(() => {
      running.current.delete(source);
      end();
      release();
    });
    return { stored, leave, source };
  };

  /** Uploads several files at once. Finished ones stay in `uploads` until the last one is done. */
  const upload = async <Source, Stored>(
    files: Source[],
    send: (file: Source, transfer: Transfer) => Promise<Stored>,
  ) => {
    const started = files.map((file) => start(file, send));
    await Promise.allSettled(started.map(({ stored }) => stored));
    const outcomes = await Promise.allSettled(
      started.map(({ stored, source }) =>
        // The user can stop a file even after it has arrived.
        source.signal.aborted ? Promise.reject(new NoResponseError('stopped', undefined)) : stored,
      ),
    );
    for (const { leave } of started) leave();
    return outcomes;
  };
  return { uploads, upload };
}

/** Whether the upload was aborted or the session ended. Neither needs a message. */
export const isGivenUp = (failure: unknown) => failure instanceof SessionEndedError || isStopped(failure);
