import { NameList } from '@/component/NameList';
import { usePagedList } from '@/core/lists/usePagedList';
import { ChannelStoreApi } from '@/data/channelStore/ChannelStoreApi';
import { readWord } from '@/utils/normalizeInput';

interface StoreNamesProps {
  keyword: string;
  size: number;
  onChoose: (name: string) => void;
}

/** The stores whose names fit what is typed. */
export function StoreNames({ keyword, size, onChoose }: StoreNamesProps) {
  const { list } = usePagedList({
    shows: ['partners', 'orders'],
    query: { keyword: readWord(keyword) },
    word: keyword,
    debounced: true,
    size,
    request: ChannelStoreApi.getChannelStoreStoreList,
    keyOf: ({ id }) => id,
  });
  return <NameList {...list} keyword={keyword} onChoose={({ name }) => onChoose(name)} />;
}
