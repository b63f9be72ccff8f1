/*
 * Draws a picture as one `img` and switches its address as loading succeeds or fails. `shown` and
 * `lost` hold the address that last loaded or failed, not a flag, so a new `source` starts fresh
 * without a reset. While a picture loads, the placeholder is its background; after a failure it
 * becomes the `src` until a retry.
 */
import { Fragment, type SyntheticEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';
import type { ImageProps } from './Image';
import { retryLater } from './retries';

export type { ImageProps };

/** One transparent pixel, since browsers draw a frame around a missing picture. */
const NOTHING = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

/**
 * Gives undefined for a numeric source, which then counts as lost.
 */
const addressOf = (source: unknown) => (source as { uri?: string } | undefined)?.uri;

/** A plain `img` without wrappers, to be fast: a long form has more than a hundred icons. */
export function Image({ source, placeholder, style, ...props }: ImageProps) {
  const address = addressOf(source);
  const spare = addressOf(placeholder);
  const [shown, setShown] = useState<string>();
  const [lost, setLost] = useState<string>();
  const isLost = !address || address === lost;
  // Flattened to read `position`. It also comes last in the style list, so the caller's sizes win
  // over `filling`.
  const own = StyleSheet.flatten(style);
  return (
    <Fragment key={props.recyclingKey}>
      {createElement('img', {
        alt: props.accessibilityLabel ?? '',
        src: isLost ? (spare ?? NOTHING) : address,
        loading: props.loading ?? 'lazy',
        draggable: false,
        style: [
          styles.picture,
          { objectFit: props.contentFit ?? 'cover', objectPosition: props.contentPosition },
          spare && address !== shown && { backgroundImage: `url("${spare}")`, backgroundSize: 'cover' },
          own?.position === 'absolute' && styles.filling,
          own,
        ],
        // The placeholder or the empty pixel also fires this event when it stands in for a lost
        // picture, and must not be reported as loaded.
        onLoad: ({ currentTarget: { naturalWidth, naturalHeight } }: SyntheticEvent<HTMLImageElement>) => {
          if (isLost) return;
          // Without a placeholder there is no background to remove, which saves a render.
          if (spare) setShown(address);
          props.onLoad?.({ source: { width: naturalWidth, height: naturalHeight } });
        },
        // Clearing `lost` puts the real address back into `src`, so the browser requests it again.
        onError: () => {
          setLost(address);
          retryLater(() => setLost(undefined));
          props.onError?.();
        },
      })}
    </Fragment>
  );
}

/**
 * Gives the `img` the layout defaults of React Native, which browsers don't apply themselves.
 */
const styles = StyleSheet.create({
  picture: {
    boxSizing: 'border-box',
    flexShrink: 0,
    minWidth: 0,
    minHeight: 0,
    position: 'relative',
    borderWidth: 0,
    borderStyle: 'solid',
  },
  /** Without this, absolutely positioned pictures would have their original size. */
  filling: { width: '100%', height: '100%' },
});
