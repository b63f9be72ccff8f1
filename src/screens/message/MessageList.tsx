/*
 * Lists the messages of one type page by page, with buttons to search them and to mark them all as
 * read. Rows come from usePagedList, and useReadMarks is applied to them before they are drawn.
 * Marking all as read changes the loaded rows in place and raises a counter, by which a request
 * already under way recognises that its answer is out of date.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { recordKinds } from '@/core/events';
import { useParams } from '@/core/hooks';
import { mapRows } from '@/core/lists/pagedList';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { MessageApi, type MessageItem } from '@/data/message/MessageApi';
import { openMessage, useReadAll, useReadMarks } from '@/data/message/reading';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { MessageCard } from './MessageCard';

/**
 * Returns a copy, so the row held by the list isn't mutated.
 */
const asRead = (row: MessageItem) => ({ ...row, isRead: true });

/** The messages of one kind. */
export default function MessageList() {
  usePageViewWhileMounted({ pageName: 'MessageList', pageUrl: './message/messageList' });
  const { title, typeId } = useParams('MessageList');
  /** Counts how often the user has marked all messages as read. */
  const readings = useRef(0);
  const { list, changeRows, reload } = usePagedList({
    // Any change may create messages.
    reloadOn: recordKinds,
    query: { typeId },
    // Example: a request starts at count 0, the user marks everything as read and the count
    // becomes 1. The answer then finds 0 ≠ 1, and its rows are marked as read before they reach
    // the list.
    request: async (query) => {
      // Must be taken before the await; read afterwards, it would equal the current count every
      // time.
      const before = readings.current;
      const page = await MessageApi.userAllMessageList(query);
      // A response requested before all messages were marked as read may still show them as unread.
      return before === readings.current ? page : mapRows(page, asRead);
    },
    // Both ids form the key, and the separator keeps pairs apart: 1 and 23 give "1+23", 12 and 3
    // give "12+3".
    keyOf: ({ id, messageUserId }) => `${id}+${messageUserId}`,
  });
  // Drawn instead of list.data, which is why data is set after the spread of list below.
  const messages = useReadMarks(list.data);
  // Takes the request for this type, the change to the loaded rows, and reload as a way to fetch
  // the true state again.
  const readAll = useReadAll(
    () => MessageApi.setTypeMessageRead({ typeId }),
    () => {
      // A ref rather than state: requests under way must see the new count at once, and nothing
      // drawn depends on it.
      readings.current += 1;
      changeRows((rows) => rows.map(asRead));
    },
    reload,
  );
  return (
    <View style={styles.page}>
      <PageHeader
        title={title}
        rightItem={
          <>
            <PressableIcon
              icon={AppImages.blackSearchIcon}
              label="搜索"
              size={scaleSize(44)}
              onPress={() => NavigationService.goPage({ typeId }, 'MessageSearch')}
            />
            <Touchable style={styles.readAll} accessibilityRole="button" onPress={readAll}>
              <Text style={styles.readAllText}>全部已读</Text>
            </Touchable>
          </>
        }
      />
      <WatermarkView>
        <RefreshListView
          {...list}
          data={messages}
          renderItem={({ item }) => (
            <>
              <Text style={styles.time}>{item.createTime}</Text>
              <MessageCard message={item} onPress={() => openMessage(item, title)} />
            </>
          )}
          loaderSkeletonType="messageList"
          footerEmptyDataComponent={<EmptyState Type="noNews" />}
          isShowProView
        />
      </WatermarkView>
    </View>
  );
}

/**
 * The mark-all button fills the header's height, which gives its small text a larger touch area.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  readAll: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(20) },
  readAllText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  time: {
    marginTop: scaleSize(32),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
