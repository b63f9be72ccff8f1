/*
 * Shows a store's coordinates and opens the map to choose them. The current position travels to
 * the map page with a callback, and the point chosen there comes back through it to `onChange`.
 * The view keeps no state: the parent stores the position and passes it in again.
 */
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { AppImages } from '@/component/zvComponent/images';
import { NavigationService } from '@/core/NavigationService';
import type { StoreForm } from '@/state/partnerStore/types';
import { coordinateText } from '@/utils/format';

interface StorePositionViewProps {
  store: StoreForm;
  /**
   * Gets all three fields at once, so that an address name never stays with the coordinates of
   * another place.
   */
  onChange: (position: Pick<StoreForm, 'longitude' | 'latitude' | 'locationAddress'>) => void;
}

/** The place of a store on the map. */
export function StorePositionView({ store, onChange }: StorePositionViewProps) {
  const { longitude, latitude, locationAddress } = store;
  const open = () =>
    NavigationService.goPage(
      {
        longitude,
        latitude,
        addressName: locationAddress,
        // The form keeps coordinates as text, so the point's values are converted. A point without
        // a name clears the previous one.
        callBack: (point) =>
          onChange({
            longitude: String(point.longitude),
            latitude: String(point.latitude),
            locationAddress: point.addressName ?? '',
          }),
      },
      'GetPositionOnMap',
    );
  // The longitude alone decides whether a position is shown, which works because choosing and
  // clearing set both coordinates together.
  return (
    <>
      <ValueCell
        title="门店经纬度"
        isRequired
        value={longitude && `经度：${coordinateText(longitude)}\n纬度：${coordinateText(latitude)}`}
        placeholder="请选择"
        icon={AppImages.storeInfoLocation}
        onPress={open}
        onClear={() => onChange({ longitude: '', latitude: '', locationAddress: '' })}
      />
      {!!locationAddress && <ValueCell title="选中地址名称" value={locationAddress} />}
    </>
  );
}
