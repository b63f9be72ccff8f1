import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { config } from '@/core/config';
import { endBrowserZoom } from '@/platform/browserZoom';
import { scaleSize } from '@/utils/ScreenUtil';
import { useWebViewKey } from '../useWebViewKey';
import LeafletMap from './LeafletMap';
import type {
  DrawnMarker,
  MapCamera,
  MapMove,
  MapPoint,
  MapPolygon,
  UserPosition,
  VisibleArea,
} from './types';

export interface MapMarker extends Omit<DrawnMarker, 'isPressable'> {
  onPress?: () => void;
}

export interface MapHandle {
  /** Moves the map, animated. Without a zoom, the current one is kept. */
  moveTo(target: MapMove['target']): void;
  /**
   * Marks the user's position. Moves the map there and returns true, unless the map has moved since the
   * position was requested.
   */
  showUser(position: UserPosition): boolean;
}

interface MapViewProps {
  ref?: Ref<MapHandle>;
  start: MapCamera;
  /** Whether the map glides on after a swipe. True by default. */
  inertia?: boolean;
  markers?: MapMarker[];
  polygons?: MapPolygon[];
  /** Runs after the map has opened, moved or changed its size. */
  onIdle?: (view: VisibleArea) => void;
  /** Runs on a long press anywhere, and on a tap outside the pressable markers. */
  onPress?: (point: MapPoint) => void;
}

/** A map that fills its parent. */
export function MapView(props: MapViewProps) {
  const { ref, start, inertia = true, markers = [], polygons = [], onIdle, onPress } = props;
  const [move, setMove] = useState<MapMove>();
  const [user, setUser] = useState<MapPoint>();
  const [viewKey, onRenderProcessGone] = useWebViewKey();
  const takesTouches = !!onPress;
  useEffect(() => {
    if (takesTouches) endBrowserZoom();
  }, [takesTouches]);
  const movedAt = useRef(0);
  const noteMove = () => {
    movedAt.current = Date.now();
  };
  const moveTo = (target: MapMove['target']) => {
    noteMove();
    setMove((former) => ({ turn: (former?.turn ?? 0) + 1, target }));
  };
  useImperativeHandle(ref, () => ({
    moveTo,
    showUser({ askedAt, ...position }) {
      setUser(position);
      if (movedAt.current > askedAt) return false;
      moveTo(position);
      return true;
    },
  }));

  const drawn = markers.map(({ onPress: press, ...marker }) => ({ ...marker, isPressable: !!press }));
  return (
    <View style={styles.map}>
      <LeafletMap
        key={viewKey}
        // Keeps iOS from shrinking the map near the window's edges, which would move its centre.
        dom={{ scrollEnabled: false, contentInsetAdjustmentBehavior: 'never', onRenderProcessGone }}
        unit={scaleSize(1000) / 1000}
        tiles={config.MAP_TILES}
        inertia={inertia}
        start={start}
        move={move}
        markers={user ? [...drawn, userMarker(user)] : drawn}
        polygons={polygons}
        onMove={noteMove}
        onIdle={(view) => onIdle?.(view)}
        onPress={(point) => onPress?.(point)}
        onMarkerPress={(id) => markers.find((marker) => marker.id === id)?.onPress?.()}
      />
    </View>
  );
}

const userMarker = (position: MapPoint): DrawnMarker => ({
  id: 'user',
  position,
  look: {
    shape: 'picture',
    uri: (AppImages.estateMapMarker as { uri: string }).uri,
    width: scaleSize(36),
    height: scaleSize(50),
  },
  layer: 1,
  isPressable: false,
});

const styles = StyleSheet.create({ map: StyleSheet.absoluteFill });
