/*
 * Searches the messages of one category and shows the hits as cards. `useSearchedList` supplies
 * the field's text, the keyword and the paged list; its data passes through `useReadMarks` before
 * it is drawn. As long as there is no keyword, the area under the search bar stays empty.
 */
import { StyleSheet, View } from 'react-native';
import { useSearchedList } from '@/component/lists/useSearchedList';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { StatusBarSpacer } from '@/component/zvComponent/StatusBarSpacer';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { recordKinds } from '@/core/events';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { MessageApi } from '@/data/message/MessageApi';
import { openMessage, useReadMarks } from '@/data/message/reading';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { MessageCard } from './MessageCard';

/** Finds messages of one kind by keyword. */
export default function MessageSearch() {
  const { typeId } = useParams('MessageSearch');
  const { keyword, search, list } = useSearchedList({
    reloadOn: recordKinds,
    // The hook says `keyword` where the API expects `queryString`, hence the renaming. The paging
    // fields pass through unchanged.
    request: ({ keyword: queryString, ...paging }) =>
      MessageApi.userAllMessageList({ ...paging, queryString, typeId }),
    size: 10,
    awaits: 'keyword',
    // The plus sign keeps pairs apart: ids 1 and 23 give `1+23`, ids 12 and 3 give `12+3`. Simply
    // joined, both would be `123`.
    keyOf: ({ id, messageUserId }) => `${id}+${messageUserId}`,
  });
  // These rows replace `list.data`. In the JSX `data` must therefore stay after `{...list}`, or
  // the spread would put the unmarked rows back.
  const messages = useReadMarks(list.data);
  // `!!keyword` turns an empty string into false, so the list is not mounted and no bare string
  // lands in a `View`.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <StatusBarSpacer />
        <SearchBar
          autoFocus
          text={search.text}
          placeholder="搜索消息"
          onChangeText={search.onChangeText}
          onClear={search.onClear}
          onSubmit={search.onSearch}
          onCancel={NavigationService.goBack}
        />
        <SeparatorLine />
      </View>
      <WatermarkView>
        {!!keyword && (
          <RefreshListView
            {...list}
            data={messages}
            searchedFor={keyword}
            renderItem={({ item }) => (
              <MessageCard
                message={item}
                keyword={search.text.trim()}
                onPress={() => openMessage(item, item.title ?? '')}
              />
            )}
            loaderSkeletonType="messageList"
            isShowProView
          />
        )}
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  bar: { backgroundColor: '#FFFFFF' },
});
