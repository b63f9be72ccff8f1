/*
 * Shows a picture with a text, or with a button for two of the types, where a page or list has no
 * content. `Type` selects the picture and the usual text from `emptyStates`, and the size comes
 * either from the parent or from the window's height less some allowances. Apart from that button
 * it handles no presses itself.
 */
import { type ReactElement, useState } from 'react';
import { type StyleProp, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { AppImages } from '../images';
import { PressableThrottle } from '../PressableThrottle';
import { statusBarHeight } from '../StatusBarSpacer';

/**
 * Each entry holds a key of `AppImages` and the usual text. `satisfies` checks the picture's key,
 * yet keeps the exact names for `EmptyStateType`. In the last two entries the text labels the
 * button.
 */
export const emptyStates = {
  contentDeleted: ['emptyDelete', '该内容已被删除'],
  emptyData: ['emptyData', '空空如也，暂无数据'],
  loadingFailed: ['emptyLoadFailed', '加载失败，暂无获取相关数据'],
  networkAbnormal: ['emptyNetAbnormal', '暂无网络，请稍后重试'],
  noAuthority: ['emptyNoAuthority', '暂无权限访问该页面'],
  noFollowHouse: ['emptyNoHouse', '暂无关注房源'],
  noNews: ['emptyNoNews', '暂无收到消息通知'],
  noSubscribe: ['emptyNoSubscribe', '暂无预约'],
  noUpload: ['emptyNoUpload', '暂无实勘上传信息'],
  searchEmptyData: ['emptySearchNoData', '抱歉，没有找到相关信息'],
  sysAbnormal: ['emptySYSAbnormal', '系统异常，页面暂时无法访问'],
  underDevelopment: ['emptyUnderDevelopment', '功能正在开发中，敬请期待…'],
  companyData: ['emptyData', '新增公司'],
  stateMentData: ['emptyData', '生成对账单'],
} as const satisfies Record<string, [keyof typeof AppImages, string]>;

export type EmptyStateType = keyof typeof emptyStates;

interface EmptyStateProps {
  Type: EmptyStateType;
  /** Shown instead of the usual text for `Type`. */
  StatesText?: string | ReactElement | null;
  /** Fills the parent instead of having its own height. */
  _Flex?: boolean;
  /** In points. */
  _Height?: number;
  /** Leaves room for the tab bar. */
  TabBar?: boolean;
  /** Subtracted from the height, in design units. */
  reduceHeight?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Called only by the button of `companyData` and `stateMentData`.
   */
  addBtnClick?: () => void;
}

/** The window's height without header and footer. */
const pageHeight = (window: number) => window - statusBarHeight - scaleSize(88) - scaleSize(84);
/**
 * The least height, however much is subtracted. It doesn't apply with `_Flex`.
 */
const LOWEST = scaleSize(480);

/** Shown where content is missing. Only `StatesText` and `addBtnClick` can change after mounting. */
export function EmptyState({ StatesText, addBtnClick, ...props }: EmptyStateProps) {
  const window = useWindowDimensions();
  // The state keeps the first props, so another `Type` needs a new `key`. The defaults are applied
  // on every render: without `_Height`, the height still follows the window.
  const [{ Type, _Flex, _Height = pageHeight(window.height), TabBar, reduceHeight = 200, style }] =
    useState(props);
  const [image, ownText] = emptyStates[Type];
  // Null falls back to the usual text, too, but an empty string is kept and shows no text.
  const text = StatesText ?? ownText;
  // `_Height` is in points already and isn't scaled, unlike the other two. If `scaleSize` halved
  // its argument, 900 with a tab bar would give 900 - 33 - 100 = 767.
  const height = Math.max(LOWEST, _Height - (TabBar ? scaleSize(66) : 0) - scaleSize(reduceHeight));
  // `style` comes first, so the centring and the size set here win over it.
  return (
    <View style={[style, styles.page, _Flex ? styles.fill : { width: '100%', height }]}>
      <Image source={AppImages[image]} style={styles.picture} contentFit="contain" />
      {Type === 'companyData' || Type === 'stateMentData' ? (
        <PressableThrottle style={styles.button} onPress={() => addBtnClick?.()}>
          <Image source={AppImages.storeAddWhite} style={styles.icon} />
          <Text style={[styles.text, styles.buttonText]}>{text}</Text>
        </PressableThrottle>
      ) : (
        <Text style={[styles.text, styles.below]}>{text}</Text>
      )}
      {Type === 'loadingFailed' && <Text style={styles.retry}>重新加载</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  // Phones apply `aspectRatio` before `maxWidth`: without `maxHeight`, the picture would be too high.
  picture: { width: '50%', maxWidth: scaleSize(376), maxHeight: scaleSize(376), aspectRatio: 1 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR, textAlign: 'center' },
  below: { marginTop: scaleSize(32), marginHorizontal: scaleSize(24) },
  /** Only looks like a button: the parent makes the whole empty state pressable. */
  retry: {
    marginTop: scaleSize(32),
    paddingHorizontal: scaleSize(40),
    lineHeight: scaleSize(64),
    borderWidth: pixelRatio(1),
    borderColor: THEME_COLOR,
    borderRadius: scaleSize(34),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: THEME_COLOR,
  },
  button: {
    width: scaleSize(388),
    height: scaleSize(88),
    marginTop: scaleSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(8),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_ORANGE_V_COLOR,
  },
  buttonText: { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  icon: { width: scaleSize(48), height: scaleSize(48) },
});
