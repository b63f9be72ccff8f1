/*
 * Shows a store's coordinates and the name of the chosen place, and opens a map page to pick them.
 * The present position is passed to the map, which reports a new one through a callback.
 */
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { AppImages } from '@/component/zvComponent/images';
import { NavigationService } from '@/core/NavigationService';
import type { StorePosition } from '@/data/partner/store/types';
import { coordinateText } from '@/utils/format';

/**
 * Without a position the result is undefined, so the cell has no value to show beside its
 * placeholder.
 */
export const positionText = (position: StorePosition | undefined) =>
  position && `经度：${coordinateText(position.longitude)}\n纬度：${coordinateText(position.latitude)}`;

interface StorePositionViewProps {
  position: StorePosition | undefined;
  onChange: (position: StorePosition | undefined) => void;
}

export function StorePositionView({ position, onChange }: StorePositionViewProps) {
  const open = () =>
    NavigationService.goPage(
      {
        longitude: position?.longitude,
        latitude: position?.latitude,
        addressName: position?.locationAddress,
        // The position holds its coordinates as texts, so they are converted here. A place without
        // a name gets '', which hides the second cell.
        callBack: ({ longitude, latitude, addressName = '' }) =>
          onChange({
            longitude: String(longitude),
            latitude: String(latitude),
            locationAddress: addressName,
          }),
      },
      'GetPositionOnMap',
    );
  // Clearing removes the whole position, so the place's name disappears with the coordinates.
  return (
    <>
      <ValueCell
        title="门店经纬度"
        isRequired
        value={positionText(position)}
        placeholder="请选择"
        icon={AppImages.storeInfoLocation}
        onPress={open}
        onClear={() => onChange(undefined)}
      />
      {!!position?.locationAddress && <ValueCell title="选中地址名称" value={position.locationAddress} />}
    </>
  );
}
