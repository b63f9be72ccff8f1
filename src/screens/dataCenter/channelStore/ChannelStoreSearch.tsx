import { useParams } from '@/core/hooks';
import { channelStoreTypeData } from '@/data/channelStore/filters';
import { SearchTypePage } from '../SearchTypePage';
import { StoreNames } from './StoreNames';

/** Finds a store, or the stores of a specialist. A store is chosen from those that there are. */
export default function ChannelStoreSearch() {
  return (
    <SearchTypePage
      {...useParams('ChannelStoreSearch')}
      types={channelStoreTypeData}
      placeholderOf={(type) => `请输入${channelStoreTypeData[type]?.label}`}
      chosen={{
        type: 0,
        suggestions: (text, choose) => <StoreNames keyword={text} size={10} onChoose={choose} />,
      }}
    />
  );
}
