/*
 * Draws the message categories as a list, one row each, with an unread badge, the time and the
 * newest text. `load` does the fetching, and one answer sets both the rows and the refresh state.
 * It is started on mount, when the stored unread total changes, on the `ChangeUnreadNum` event,
 * and when the user pulls or retries. The first three go through `requestFor('background', ...)`;
 * the user's `restart` first shows the header as refreshing and also asks for the unread total
 * again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Badge } from '@/component/zvComponent/Badge';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useAppEvent } from '@/core/hooks';
import { requestFor } from '@/core/httpRequest';
import { NavigationService } from '@/core/NavigationService';
import { useLatestRequest } from '@/core/useLatestRequest';
import { MessageApi } from '@/data/message/MessageApi';
import { Image } from '@/platform/Image';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { RefreshState } from '@/utils/RefreshState';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { categoryRows } from './categories';

/**
 * Taken from what `categoryRows` returns, so a field changed there shows up here as a type error.
 */
type Category = ReturnType<typeof categoryRows>[number];

/** The kinds of messages, each with its newest message. */
export function MessageNotice() {
  const [messageList, setMessageList] = useState<Category[]>([]);
  // Begins as refreshing because the effect below loads on mount. The empty first list therefore
  // counts as loading, not as a list without messages.
  const [isLoading, setLoading] = useState<RefreshState>(RefreshState.HeaderRefreshing);
  const { ask } = useLatestRequest();

  const load = () =>
    ask(MessageApi.getMessageCategoryAndUnreadCount, (answer) => {
      // Without an answer only the state changes, so rows from an earlier load stay. An empty
      // array is truthy and passes this check: it gives `EmptyData` and clears the rows.
      if (!answer) return setLoading(RefreshState.Failure);
      setLoading(answer.length > 0 ? RefreshState.Idle : RefreshState.EmptyData);
      setMessageList(categoryRows(answer));
    });
  const restart = () => {
    setLoading(RefreshState.HeaderRefreshing);
    // A failure here is dropped because the list reports its own state. If the stored total then
    // changes, the effect on `unreadCount` loads the list once more.
    actions.getMessageNoticeUnreadNum().catch(() => undefined);
    load();
  };
  const { unreadCount } = useSlice('messageCategory');
  const follow = () => requestFor('background', load);
  // `follow` is a new function on each render. As a dependency it would rerun the effect after
  // each render, and each load causes another render. The effect event calls the latest `follow`
  // without being a dependency.
  const start = useEffectEvent(follow);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new total means new counts per category
  useEffect(() => {
    start();
  }, [unreadCount]);
  // Reloads only the list: `useMainSession` reloads the unread total.
  useAppEvent('ChangeUnreadNum', follow);

  return (
    <WatermarkView>
      <RefreshListView
        data={messageList}
        refreshState={isLoading}
        keyExtractor={({ typeId }) => String(typeId)}
        renderItem={({ item }) => <CategoryRow category={item} />}
        loaderSkeletonType="messageNotice"
        footerFailureText="加载失败，点击重新加载"
        onHeaderRefresh={restart}
        // A tap on `footerFailureText` reloads the whole list, which has only one page.
        onFooterRefresh={isLoading === RefreshState.Failure ? restart : undefined}
      />
    </WatermarkView>
  );
}

const CategoryRow = ({ category }: { category: Category }) => {
  // A kind without a look may have no icon; the outer box has a fixed size, so the texts and the
  // badge keep their places. `count > 0` gives a boolean, whereas a bare `count &&` would hand a 0
  // to the `View`, and React Native accepts numbers only inside a `Text`.
  const { title, typeId, icon, count, createTime, content } = category;
  return (
    <Touchable
      style={styles.row}
      accessibilityRole="button"
      onPress={() => NavigationService.goPage({ title, typeId }, 'MessageList')}
    >
      <View style={styles.icon}>
        {icon && <Image source={icon} style={styles.icon} />}
        {count > 0 && <Badge value={count} containerStyle={styles.badge} />}
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
          <Text style={styles.time}>{createTime}</Text>
        </View>
        <Text style={styles.content} numberOfLines={1}>
          {content || '暂无消息'}
        </Text>
      </View>
    </Touchable>
  );
};

const ICON = scaleSize(88);

/**
 * The badge is placed against the icon's box, and its negative offsets push it over the top right
 * corner. The bottom border belongs to `texts`, so the line between rows starts beside the icon,
 * not under it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSize(24), gap: scaleSize(24) },
  icon: { width: ICON, height: ICON },
  badge: { position: 'absolute', top: -scaleSize(10), right: -scaleSize(10) },
  texts: {
    flex: 1,
    height: scaleSize(144),
    justifyContent: 'center',
    gap: scaleSize(12),
    paddingRight: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  content: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
