/*
 * Loads a paged list of store names matching the keyword and reports the chosen one by name, not
 * by id.
 */
import { NameList } from '@/component/NameList';
import { usePagedList } from '@/core/lists/usePagedList';
import { ChannelStoreApi } from '@/data/dataCenter/channelStore/ChannelStoreApi';
import { normalizeKeyword } from '@/utils/normalizeInput';

interface StoreNamesProps {
  keyword: string;
  size: number;
  onChoose: (name: string) => void;
}

export function StoreNames({ keyword, size, onChoose }: StoreNamesProps) {
  const { list } = usePagedList({
    reloadOn: ['partners', 'orders'],
    query: { keyword: normalizeKeyword(keyword) },
    keyword,
    debounced: true,
    size,
    request: ChannelStoreApi.getChannelStoreStoreList,
    // Stores may share a name, so the key starts with the id.
    keyOf: ({ id, name }) => `${id} ${name}`,
  });
  return <NameList {...list} keyword={keyword} onChoose={({ name }) => onChoose(name)} />;
}
