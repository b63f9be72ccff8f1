import { useEffect, useRef } from 'react';
import { type DownloadProgressHandle, DownloadProgressRing } from './zvComponent/overlays/DownloadProgress';

/** Shows a running download, even one started on an earlier visit to the page. */
export function RunningDownload({ isRunning }: { isRunning: boolean }) {
  const ring = useRef<DownloadProgressHandle>(null);
  const shown = useRef(isRunning);
  useEffect(() => {
    if (shown.current === isRunning) return;
    shown.current = isRunning;
    if (isRunning) ring.current?.startProgress();
    else ring.current?.endMove();
  }, [isRunning]);
  return <DownloadProgressRing ref={ring} isShowProgress={isRunning} />;
}
