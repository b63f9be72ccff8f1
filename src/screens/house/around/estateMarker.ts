import type { MapMarker } from '@/component/map/MapView';
import type { MapPoint } from '@/component/map/types';
import { AppImages } from '@/component/zvComponent/images';
import { scaleSize } from '@/utils/ScreenUtil';

/** Marks the estate, above all other markers. */
export const estateMarker = (position: MapPoint): MapMarker => ({
  id: 'estate',
  position,
  layer: 2,
  look: {
    shape: 'picture',
    uri: (AppImages.estateMapMarker as { uri: string }).uri,
    width: scaleSize(32),
    height: scaleSize(52),
  },
});
