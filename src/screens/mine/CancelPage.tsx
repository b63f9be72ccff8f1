/*
 * Provides the frame of the account cancellation pages and the box with the user's account.
 * `CancelPage` scrolls its children under the header and keeps the button in a bar below them, so
 * long texts do not push it off the screen. `AccountBox` is passed in as one of these children and
 * reads the user itself, so it needs no props.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { storedUser } from '@/data/mine/userData';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { phoneNumberShield } from '@/utils/format';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * `next` is spread into the `Button` after the fixed props, so a field added to it could override
 * the type, size or style.
 */
interface CancelPageProps {
  /** The button below the text. Undefined: the user can only go back. */
  next?: { text: string; onPress: () => void };
  /**
   * The gap in `content` separates the children, so they need a margin only for extra space.
   */
  children: ReactNode;
}

/** Layout of the first two account cancellation pages. */
export const CancelPage = ({ next, children }: CancelPageProps) => (
  <View style={styles.page}>
    <PageHeader title="账号注销" />
    <ScrollView contentContainerStyle={styles.content}>
      <Image source={AppImages.cancelWarningImage} style={styles.banner} contentFit="contain" />
      {children}
    </ScrollView>
    {next && (
      <View style={styles.bar}>
        <Button type="danger" size="large" style={styles.button} {...next} />
      </View>
    )}
  </View>
);

/**
 * Reads the stored user anew on each render but does not subscribe to it: a later change shows
 * only with the next render. The phone number passes through `phoneNumberShield` first, while
 * `itCode` is shown as it is.
 */
export function AccountBox() {
  const { itCode, cellPhone } = storedUser();
  return (
    <View style={styles.box}>
      <BoxRow caption="当前账号：" value={itCode} />
      <BoxRow caption="当前账号手机：" value={phoneNumberShield(cellPhone)} />
    </View>
  );
}

/**
 * The value takes the width that the caption leaves and is cut after one line. If it is missing,
 * the caption still keeps the row's height.
 */
const BoxRow = ({ caption, value }: { caption: string; value?: string | null }) => (
  <View style={styles.row}>
    <Text style={styles.caption}>{caption}</Text>
    <Text style={styles.value} numberOfLines={1}>
      {value}
    </Text>
  </View>
);

/**
 * The bar's bottom padding is the larger of its own margin and the window's inset, not their sum:
 * with a scaled margin of 8, an inset of 34 gives 34 and an inset of 0 gives 8.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(48), gap: scaleSize(16) },
  banner: { alignSelf: 'center', width: scaleSize(320), height: scaleSize(320) },
  box: {
    marginVertical: scaleSize(8),
    paddingVertical: scaleSize(12),
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(12),
    backgroundColor: '#F5F5F5',
  },
  row: { flexDirection: 'row', paddingVertical: scaleSize(12) },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  value: {
    flex: 1,
    textAlign: 'right',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  bar: {
    paddingTop: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    paddingBottom: Math.max(scaleSize(16), windowInsets.bottom),
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
  },
  button: { width: '100%', borderRadius: scaleSize(48) },
});
