/*
 * Joins the shared search page to the store search types and name suggestions; the page's params
 * supply the applied search and its callback.
 */
import { useParams } from '@/core/hooks';
import { channelStoreTypeData } from '@/data/dataCenter/channelStore/filters';
import { SearchTypePage } from '../SearchTypePage';
import { StoreNames } from './StoreNames';

/** Searches stores by name or by channel specialist. */
export default function ChannelStoreSearch() {
  return (
    <SearchTypePage
      {...useParams('ChannelStoreSearch')}
      types={channelStoreTypeData}
      placeholderOf={(type) => `请输入${channelStoreTypeData[type]?.label}`}
      chosen={{
        type: 0,
        // A chosen name goes to `choose`, which applies it and leaves the page.
        suggestions: (text, choose) => <StoreNames keyword={text} size={10} onChoose={choose} />,
      }}
    />
  );
}
