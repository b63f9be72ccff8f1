/*
 * Shows one marker on a Leaflet map, with Leaflet in charge of its place and React in charge of
 * its content. The two share one `div`: Leaflet receives it as the icon's HTML, and a portal
 * renders the look into it. An effect adds the marker and removes it again, so a change of look or
 * selection redraws only the content, while a change of place, layer or pressability replaces the
 * Leaflet marker.
 */
import { divIcon, type Map as LeafletMap, marker as leafletMarker } from 'leaflet';
import { useEffect, useEffectEvent, useState } from 'react';
import { createPortal } from 'react-dom';
import type { DrawnMarker, MarkerLook } from './types';

interface MarkerProps extends DrawnMarker {
  map: LeafletMap;
  onPress: (id: string) => void;
}

export function Marker({
  map,
  onPress,
  id,
  position,
  look,
  isSelected,
  layer = 0,
  isPressable,
}: MarkerProps) {
  // The initialiser runs once, so the element stays the same across renders. A new one per render
  // would make the effect place the marker again each time.
  const [element] = useState(() => document.createElement('div'));
  // Reads the latest `onPress` and `id` without being a dependency, so a new callback doesn't
  // replace the marker.
  const press = useEffectEvent(() => onPress(id));
  // Plain numbers as dependencies: a new `position` object with equal coordinates changes nothing.
  const { longitude, latitude } = position;
  useEffect(() => {
    const placed = leafletMarker([latitude, longitude], {
      icon: divIcon({ html: element, className: '', iconSize: [0, 0] }),
      // The button inside takes the focus.
      keyboard: false,
      interactive: isPressable,
      zIndexOffset: layer * 10_000,
    });
    // Leaflet's click event, unlike the button's, ignores drags that begin on the marker.
    placed.on('click', () => press()).addTo(map);
    return () => {
      placed.remove();
    };
  }, [map, element, latitude, longitude, layer, isPressable]);

  const className = `map-marker map-${look.shape}`;
  return createPortal(
    isPressable ? (
      <button type="button" className={className} style={styleOf(look)} aria-pressed={isSelected}>
        <Content {...look} />
      </button>
    ) : (
      <div className={className} style={styleOf(look)}>
        <Content {...look} />
      </div>
    ),
    element,
  );
}

/**
 * The cast is needed because React's style type doesn't know custom properties such as `--ground`.
 */
const styleOf = (look: MarkerLook) =>
  (look.shape === 'pill' ? { '--ground': look.ground } : undefined) as object;

function Content(look: MarkerLook) {
  if (look.shape === 'picture') return <img src={look.uri} width={look.width} height={look.height} alt="" />;
  if (look.shape === 'pill') {
    return (
      <>
        {look.icon && <img src={look.icon} className="map-icon" alt="" />}
        {look.parts.map(({ text, colour, ground }) => (
          <span key={text} className={ground && 'map-label'} style={{ color: colour, background: ground }}>
            {text}
          </span>
        ))}
      </>
    );
  }
  return (
    <>
      <span>{look.title}</span>
      <span>{look.subtitle}</span>
    </>
  );
}
