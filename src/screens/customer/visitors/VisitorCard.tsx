/*
 * Draws one visitor as a card with two parts: the person with their buttons, and a bar that opens
 * the visitor's detail page. The card keeps no state and makes no request; calling and entering
 * are left to the parent's callbacks. Whether onEnter is given also selects the variant of the
 * card, with or without the enter button and the call count.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tag, tagColors } from '@/component/records/Tag';
import { Button } from '@/component/zvComponent/Button';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages } from '@/component/zvComponent/images';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import type { VisitorRecord } from '@/data/customer/VisitorApi';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface VisitorCardProps {
  visitor: VisitorRecord;
  /**
   * Reached only for a visitor with a phone, because the call button is not drawn without one.
   */
  onCall: () => void;
  /** Adds the visitor as a customer. Undefined in the tab 已录入. */
  onEnter?: () => void;
}

export function VisitorCard({ visitor, onCall, onEnter }: VisitorCardProps) {
  const { id, nickname, nickPhoto, phone, callNum } = visitor;
  // nickPhoto is used only if it contains http, so a bare path such as 'a.png' gives undefined and
  // leaves the default avatar. The tests on phone use !! because an empty string would otherwise
  // become a direct child of a View, where React Native expects no bare text. A missing callNum
  // reads 0.
  return (
    <View style={styles.card}>
      <View style={styles.person}>
        <FallbackImage
          url={nickPhoto?.includes('http') ? nickPhoto : undefined}
          imageSource={AppImages.defaultAvatar}
          imageStyle={styles.avatar}
        />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {nickname}
          </Text>
          {!!phone && <FittedText style={styles.phone}>{phone}</FittedText>}
        </View>
        {!!phone && (
          <Button
            type="primary"
            line
            size="small"
            text="打电话"
            icon={AppImages.customerOrangePhoneImg}
            style={styles.call}
            textStyle={styles.buttonText}
            onPress={onCall}
          />
        )}
        {onEnter && (
          <Button
            type="primary"
            size="small"
            text="录入"
            icon={AppImages.visitorManagerAdd}
            iconStyle={styles.enterIcon}
            style={styles.enter}
            textStyle={styles.buttonText}
            onPress={onEnter}
          />
        )}
      </View>
      <Touchable
        onPress={() => NavigationService.goPage({ id }, 'VisitorManagerDetail')}
        accessibilityRole="button"
        style={styles.bar}
      >
        {onEnter && (
          <>
            <Tag text="拨打" {...tagColors.role} />
            <Text style={styles.calls}>{callNum ?? 0}次</Text>
          </>
        )}
        <Text style={styles.more}>查看更多</Text>
        <Image source={AppImages.visitorManagerArrow} style={styles.arrow} />
      </Touchable>
    </View>
  );
}

/**
 * overflow clips the tinted bar to the card's rounded corners. The avatar's radius of 44 is half
 * its size of 88, which makes it a circle. In the bar, the margin of -12 on more cancels the gap
 * of 12, so the text and the arrow stand directly side by side. texts takes the free width, so a
 * long name is cut before it can push the buttons out.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(16),
    marginHorizontal: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    overflow: 'hidden',
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), padding: scaleSize(24) },
  avatar: { width: scaleSize(88), height: scaleSize(88), borderRadius: scaleSize(44) },
  texts: { flex: 1, gap: scaleSize(4) },
  name: {
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    lineHeight: scaleSize(42),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  call: {
    width: 'auto',
    minWidth: scaleSize(156),
    paddingHorizontal: scaleSize(16),
    borderRadius: scaleSize(30),
  },
  enter: { borderRadius: scaleSize(30) },
  enterIcon: { width: scaleSize(32), height: scaleSize(32), marginRight: scaleSize(4) },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  bar: {
    minHeight: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingLeft: scaleSize(24),
    paddingRight: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VIII_COLOR,
  },
  calls: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  more: {
    flex: 1,
    marginRight: -scaleSize(12),
    textAlign: 'right',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_ORANGE_COLOR,
  },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
