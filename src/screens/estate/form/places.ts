import { useState } from 'react';
import type { FormField } from '@/component/forms/fields';
import { AppImages } from '@/component/zvComponent/images';
import { NavigationService } from '@/core/NavigationService';
import { useLatestRequest } from '@/core/useLatestRequest';
import { EstateApi } from '@/data/estate/EstateApi';
import type { CityArea, TradeArea } from '@/data/estate/types';
import { coordinateText } from '@/utils/format';

/** A district's trade areas. No `list` while it loads or after a failure. */
export interface TradeAreas {
  list?: TradeArea[];
  retry?: () => void;
}

/** Omits places without a name: they can't be chosen. */
const named = <Place extends TradeArea>(places: Place[] | null | undefined) =>
  (places ?? []).filter(({ name }) => name);

/** The districts of the user's city. Undefined for an account without login right. */
export async function cityAreas() {
  const city = await EstateApi.getCityArea();
  return city === undefined ? undefined : named(city?.cityAreaList);
}

/** Undefined for an account without login right. */
export async function tradeAreasOf({ areaCode, id }: CityArea): Promise<TradeArea[] | undefined> {
  const list = await EstateApi.getTradeArea({ cityAreaCode: areaCode, cityAreaId: id });
  return list && named(list);
}

/** The trade areas of the chosen district. */
export function useTradeAreas(loaded: TradeArea[]) {
  const [tradeAreas, setTradeAreas] = useState<TradeAreas>({ list: loaded });
  const requests = useLatestRequest();
  const loadTradeAreas = (area: CityArea) => {
    setTradeAreas({});
    requests.ask(
      () => tradeAreasOf(area),
      (list) => setTradeAreas(list ? { list } : { retry: () => loadTradeAreas(area) }),
    );
  };
  return { tradeAreas, loadTradeAreas };
}

/** Replaces the trade area field until its list has loaded. */
export const missingTradeAreas = ({ retry }: TradeAreas) => ({
  kind: 'link' as const,
  title: '行政商圈',
  text: () => '',
  placeholder: retry ? '加载失败，点击重新加载' : '加载中…',
  open: retry,
});

interface Place {
  longitude?: string;
  latitude?: string;
  locationAddress?: string;
}

/** The fields for a point on the map and the name of that place. */
export const pointFields = (missing: string) =>
  [
    {
      kind: 'link',
      key: 'longitude',
      dependsOn: ['latitude', 'locationAddress'],
      title: '楼盘经纬度',
      isRequired: missing,
      text: ({ longitude, latitude }) =>
        longitude ? `经度: ${coordinateText(longitude)}\n纬度: ${coordinateText(latitude)}` : '',
      placeholder: '',
      icon: AppImages.estatePosition,
      open: ({ longitude, latitude, locationAddress }, change) =>
        NavigationService.goPage(
          {
            longitude: longitude ?? undefined,
            latitude: latitude ?? undefined,
            addressName: String(locationAddress ?? ''),
            callBack: (point) =>
              change({
                longitude: String(point.longitude),
                latitude: String(point.latitude),
                locationAddress: point.addressName,
              }),
          },
          'GetPositionOnMap',
        ),
    },
    {
      kind: 'link',
      key: 'locationAddress',
      title: '经纬度地址',
      isShown: ({ locationAddress }) => !!locationAddress,
    },
  ] satisfies FormField<Place>[];
