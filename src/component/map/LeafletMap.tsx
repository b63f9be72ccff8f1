'use dom';
import 'leaflet/dist/leaflet.css';
import './map.css';
import type { DOMProps } from 'expo/dom';
import { Draggable, type Map as Leaflet, type LeafletMouseEvent, map as openMap, polygon } from 'leaflet';
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react';
import { addGround } from './ground';
import { Marker } from './Marker';
import type { DrawnMarker, MapCamera, MapMove, MapPoint, MapPolygon, VisibleArea } from './types';

interface LeafletMapProps {
  dom?: DOMProps;
  /** The length of one design unit, in points. */
  unit: number;
  /** URL template of the map tiles; may be empty. */
  tiles: string;
  /** Whether the map glides on after a swipe. */
  inertia: boolean;
  start: MapCamera;
  move?: MapMove;
  markers: DrawnMarker[];
  polygons: MapPolygon[];
  /** Runs whenever the user or a new `move` starts to move the map. */
  onMove: () => void;
  onIdle: (view: VisibleArea) => void;
  onPress: (point: MapPoint) => void;
  onMarkerPress: (id: string) => void;
}

// Pixels that a hand may slip during a click.
Draggable.mergeOptions({ clickTolerance: 8 });

const MOVE_SECONDS = 0.3;
/** How long an unmounted map is kept, because a running zoom animation still needs it. */
const ZOOM_MS = 500;

function viewOf(map: Leaflet): VisibleArea {
  const { lng: longitude, lat: latitude } = map.getCenter();
  const bounds = map.getBounds();
  return {
    longitude,
    latitude,
    zoom: map.getZoom(),
    longitudeSpan: bounds.getEast() - bounds.getWest(),
    latitudeSpan: bounds.getNorth() - bounds.getSouth(),
  };
}

/** The map itself, as web content: part of the page in browsers, in a web view on phones. */
export default function LeafletMap(props: LeafletMapProps) {
  const { unit, tiles, inertia, start, move, markers, polygons, onMarkerPress } = props;
  const container = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Leaflet>();
  const idle = useEffectEvent((opened: Leaflet) => props.onIdle(viewOf(opened)));
  const leave = useEffectEvent(() => props.onMove());
  const press = useEffectEvent((point: MapPoint) => props.onPress(point));
  const first = useEffectEvent(() => start);

  useEffect(() => {
    const element = container.current;
    if (!element) return;
    const opened = openMap(element, {
      minZoom: 4,
      maxZoom: 19,
      zoomSnap: 0,
      inertia,
      zoomControl: false,
      attributionControl: false,
      bounceAtZoomLimits: false,
    });
    opened.on('moveend', () => idle(opened));
    const pressAt = ({ latlng }: LeafletMouseEvent) => press({ longitude: latlng.lng, latitude: latlng.lat });
    opened.on({ click: pressAt, contextmenu: pressAt });
    let isStarted = false;
    const observer = new ResizeObserver(() => {
      // The map has no size while another page covers it.
      if (element.clientWidth === 0) return;
      if (isStarted) {
        opened.invalidateSize();
        return;
      }
      isStarted = true;
      const { latitude, longitude, zoom } = first();
      opened.setView([latitude, longitude], zoom);
      opened.on('movestart', () => leave());
      addGround(opened, tiles);
      setMap(opened);
    });
    observer.observe(element);
    return () => {
      observer.disconnect();
      opened.off('movestart moveend click contextmenu');
      setTimeout(() => opened.remove(), ZOOM_MS);
    };
  }, [tiles, inertia]);

  const turn = move?.turn;
  const follow = useEffectEvent((opened: Leaflet) => {
    if (!move) return;
    const { latitude, longitude, zoom = opened.getZoom() } = move.target;
    opened.setView([latitude, longitude], zoom, { animate: true, duration: MOVE_SECONDS });
  });
  useEffect(() => {
    if (map && turn) follow(map);
  }, [map, turn]);

  return (
    <div
      ref={container}
      role="application"
      aria-label="地图"
      className="map"
      style={{ '--unit': `${unit}px` } as CSSProperties}
    >
      {map && (
        <>
          {polygons.map((area) => (
            <Polygon key={area.id} map={map} {...area} />
          ))}
          {markers.map((marker) => (
            <Marker key={marker.id} map={map} {...marker} onPress={onMarkerPress} />
          ))}
        </>
      )}
    </div>
  );
}

function Polygon({ map, ring, stroke, strokeWidth, fill }: MapPolygon & { map: Leaflet }) {
  const corners = useEffectEvent(() => ring);
  useEffect(() => {
    const area = polygon(
      corners().map(({ latitude, longitude }) => [latitude, longitude]),
      { color: stroke, weight: strokeWidth, fillColor: fill, fillOpacity: 1, interactive: false },
    ).addTo(map);
    return () => {
      area.remove();
    };
  }, [map, stroke, strokeWidth, fill]);
  return null;
}
