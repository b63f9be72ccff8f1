/*
 * Draws a message as a tappable card with a title, one line of text and a foot that invites the
 * user to open it. Unread messages are marked twice, by a word before the text and a dot in the
 * foot. The card changes nothing itself: it follows message.isRead, so the parent must pass a
 * changed message to remove the marks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { HighlightedText } from '@/component/HighlightedText';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { MessageItem } from '@/data/message/MessageApi';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface MessageCardProps {
  message: MessageItem;
  /** Highlighted in the message's title and text. */
  keyword?: string;
  /**
   * Opening the message, and marking it as read, is up to the caller.
   */
  onPress: () => void;
}

/**
 * Without a keyword the highlighter gets '', as in a plain list. The unread mark is nested in
 * front of the content within the same one-line Text, so a long message is cut at its end and the
 * mark stays visible.
 */
export const MessageCard = ({ message, keyword = '', onPress }: MessageCardProps) => (
  <Touchable style={styles.card} accessibilityRole="button" onPress={onPress}>
    <Text style={styles.title} numberOfLines={1}>
      <HighlightedText text={message.title} keyword={keyword} look="link" everywhere />
    </Text>
    <Text style={styles.content} numberOfLines={1}>
      {!message.isRead && <Text style={styles.unread}>[未读] </Text>}
      <HighlightedText text={message.content} keyword={keyword} look="link" everywhere />
    </Text>
    <View style={styles.foot}>
      <Text style={styles.more}>查看详情</Text>
      {!message.isRead && <View style={styles.dot} />}
      <Image source={AppImages.arrowRightIcon} style={styles.arrow} />
    </View>
  </Touchable>
);

/**
 * The card has no bottom padding because the foot brings its own height of 80. The growing label
 * pushes the dot and arrow to the right edge.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: scaleSize(24),
    marginTop: scaleSize(24),
    paddingTop: scaleSize(24),
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  title: {
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '500',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  content: {
    margin: scaleSize(24),
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  unread: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
  foot: {
    height: scaleSize(80),
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
  },
  more: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  dot: {
    width: scaleSize(12),
    height: scaleSize(12),
    marginRight: scaleSize(8),
    borderRadius: scaleSize(6),
    backgroundColor: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
