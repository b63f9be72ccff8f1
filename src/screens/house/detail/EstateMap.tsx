import { StyleSheet, View } from 'react-native';
import { MapView } from '@/component/map/MapView';
import type { MapPoint } from '@/component/map/types';
import { estateMarker } from '../around/estateMarker';

/** A map that only shows the estate's position: touches go to the view around it. */
export default function EstateMap(position: MapPoint) {
  return (
    <View style={styles.map} aria-hidden>
      <MapView start={{ ...position, zoom: 16 }} markers={[estateMarker(position)]} />
    </View>
  );
}

const styles = StyleSheet.create({ map: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
