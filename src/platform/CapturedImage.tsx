import { createContext, use, useLayoutEffect, useState } from 'react';
import { type CapturedImageProps, CapturedImageView } from './CapturedImageView';

export type { CapturedImageProps };

/** A picture that is still loading or has failed. */
interface MissingImage {
  hasFailed: boolean;
  load: () => void;
}

/** Adds a picture that hasn't loaded yet. The returned function removes the picture again. */
export const CapturedImages = createContext<((image: MissingImage) => () => void) | undefined>(undefined);

/**
 * Tracks the pictures in a view, which must all load before the view is captured. Wrap the view in
 * `<CapturedImages value={watch}>`.
 */
export function useCapturedImages() {
  const [missing, setMissing] = useState<MissingImage[]>([]);
  const [watch] = useState(() => (image: MissingImage) => {
    setMissing((images) => [...images, image]);
    return () => setMissing((images) => images.filter((other) => other !== image));
  });
  const failed = missing.filter(({ hasFailed }) => hasFailed);
  return {
    watch,
    areLoaded: missing.length === 0,
    haveFailed: failed.length > 0,
    retry: () => {
      for (const { load } of failed) load();
    },
  };
}

/** For pictures in views that `captureView` saves. */
export function CapturedImage(props: CapturedImageProps) {
  const { source, onLoad, onError } = props;
  const address = typeof source === 'object' ? source.uri : source;
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<{ address: typeof address; hasFailed: boolean }>();
  const hasFailed = outcome?.address === address ? outcome?.hasFailed : undefined;

  const watch = use(CapturedImages);
  useLayoutEffect(() => {
    if (hasFailed === false) return;
    return watch?.({
      hasFailed: !!hasFailed,
      load: () => {
        setOutcome(undefined);
        setAttempt((before) => before + 1);
      },
    });
  }, [watch, hasFailed]);

  return (
    <CapturedImageView
      key={attempt}
      {...props}
      onLoad={(event) => {
        setOutcome({ address, hasFailed: false });
        onLoad?.(event);
      }}
      onError={() => {
        setOutcome({ address, hasFailed: true });
        onError?.();
      }}
    />
  );
}
