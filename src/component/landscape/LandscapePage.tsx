/*
 * Lays out a full page for landscape viewing: a bar with close button, optional title and
 * controls, and below it the children in all the remaining space. Opening the page requests
 * landscape through an effect, and the layout itself relies only on flexible sizes and the current
 * insets.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppImages } from '@/component/zvComponent/images';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { NavigationService } from '@/core/NavigationService';
import { screenOrientation } from '@/platform/screenOrientation';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface LandscapePageProps {
  /**
   * Without a title, or with an empty one, no heading is rendered.
   */
  title?: string;
  /** Controls beside the close button. They wrap in narrow windows. */
  bar?: ReactNode;
  children: ReactNode;
}

/** A page that turns the phone to landscape while open. It also fits a portrait window. */
export function LandscapePage({ title, bar, children }: LandscapePageProps) {
  // All four sides matter, since a notch lies at the left or right in landscape. As they become
  // padding, the page's background still reaches the screen's edges.
  const { top, bottom, left, right } = useSafeAreaInsets();
  // Passed directly as the effect, so it runs once after the first render, and React calls
  // whatever function it returns when the page closes. A wrapper that discards the result would
  // lose that cleanup.
  useEffect(screenOrientation.toLandscape, []);
  return (
    <View
      style={[
        styles.page,
        { paddingTop: top, paddingBottom: bottom, paddingLeft: left, paddingRight: right },
      ]}
    >
      <View style={styles.bar}>
        {!!title && (
          <Text style={styles.title} numberOfLines={1} role="heading">
            {title}
          </Text>
        )}
        <PressableIcon
          icon={AppImages.commonCancelImg}
          label="关闭"
          size={scaleSize(48)}
          onPress={NavigationService.goBack}
        />
        <View style={styles.controls}>{bar}</View>
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

/**
 * The title is positioned absolutely to be centred in the whole bar, not in the space beside the
 * button. Its inset of 96 is the bar's padding, the button and the gap: 24 + 48 + 24. The same
 * inset on the right keeps it centred. `bar` has only a minimum height, so wrapped controls can
 * make it taller.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  bar: {
    minHeight: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
  },
  title: {
    position: 'absolute',
    left: scaleSize(96),
    right: scaleSize(96),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  controls: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: scaleSize(32),
  },
  content: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
