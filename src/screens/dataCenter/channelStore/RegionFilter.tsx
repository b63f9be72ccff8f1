import { useEffect, useEffectEvent } from 'react';
import { RegionPicker, type RegionPickerProps } from '@/component/RegionPicker';
import { useRecord } from '@/core/useRecord';
import { RegionDataCache } from '@/data/city/RegionDataCache';

/** Filters stores by region. If the regions failed to load, opening the filter retries. */
export function RegionFilter(props: Omit<RegionPickerProps, 'cities'>) {
  const { record, hasFailed, reload } = useRecord({
    id: 'all',
    once: true,
    request: RegionDataCache.getChannelStoreCityData,
  });
  const retry = useEffectEvent(() => {
    if (hasFailed) reload();
  });
  useEffect(() => {
    if (props.isOpen) retry();
  }, [props.isOpen]);
  return <RegionPicker {...props} cities={record ?? []} />;
}
