/*
 * Finds the centre of the chosen city and hands it to `children`, which render the map. A stored
 * position is used at once; otherwise a skeleton or a retry shows until the city is loaded.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import type { MapPoint } from '@/component/map/types';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { AppApi } from '@/core/AppApi';
import { AppStorage, type CityData, defaultCity } from '@/core/AppStorage';
import { useRecord } from '@/core/useRecord';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/**
 * A missing or unreadable coordinate becomes `NaN` and an empty one 0, so each falls back to its
 * fixed number.
 */
const centreOf = ({ gcjLongitude, gcjLatitude }: CityData): MapPoint => ({
  longitude: Number(gcjLongitude) || 120.59,
  latitude: Number(gcjLatitude) || 31.3,
});

/** Renders the map search. First loads the chosen city's position if the storage lacks it. */
export function CityMap({ children }: { children: (centre: MapPoint) => ReactNode }) {
  // Read once, so the centre stays put while the map is open.
  const [stored] = useState(() => AppStorage.get('cityData') ?? defaultCity);
  const isPlaced = !!stored.gcjLongitude && !!stored.gcjLatitude;
  const { record, hasFailed, reload } = useRecord({
    id: isPlaced ? undefined : stored.cityCode,
    once: true,
    // An empty answer yields the stored city, whose missing coordinates `centreOf` then replaces.
    request: async (code) => (await AppApi.getAppCity({ code }))?.[0] ?? stored,
  });
  const city = isPlaced ? stored : record;
  if (city) return children(centreOf(city));
  return (
    <View style={styles.page}>
      <PageHeader title="地图找房" />
      {hasFailed ? <LoadingFailed onRetry={reload} /> : <SkeletonLoader _Type="list" />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
