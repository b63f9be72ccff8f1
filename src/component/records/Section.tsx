/*
 * Draws a white block of a page: a heading line with an optional icon and action, a separator, and
 * below it the children.
 */
import type { ComponentRef, ReactNode, Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '@/component/zvComponent/images';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface SectionProps {
  /**
   * Refers to the outer view, so it covers the heading as well as the children.
   */
  ref?: Ref<ComponentRef<typeof View>>;
  icon?: ImageSource;
  title: string;
  /** Shown at the end of the title's line. */
  action?: ReactNode;
  children: ReactNode;
}

/**
 * `collapsable={false}` keeps React Native from flattening the outer view out of the native tree,
 * where a `ref` could then find nothing to measure. The title takes the free width of its line,
 * which pushes `action` to the end.
 */
export const Section = ({ ref, icon, title, action, children }: SectionProps) => (
  <View ref={ref} style={styles.section} collapsable={false}>
    <View style={styles.head}>
      {icon && <Image source={icon} style={styles.icon} />}
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      {action}
    </View>
    <SeparatorLine />
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  head: {
    minHeight: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(20),
    paddingHorizontal: scaleSize(24),
  },
  icon: { width: scaleSize(44), height: scaleSize(44), marginRight: scaleSize(12) },
  title: {
    flexGrow: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
