/*
 * Draws the row of main tabs and reports presses to its owner. The bar keeps no selection of its
 * own: `selected` comes in, `onSelect` goes out, and the highlight moves when the owner passes a
 * new name. Each item reads the skin and the unread count from the store, so these can change
 * without new props.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Badge } from '@/component/zvComponent/Badge';
import { AppImages } from '@/component/zvComponent/images';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import type { TabName } from '@/core/events';
import { windowInsets } from '@/platform/windowInsets';
import { useSlice } from '@/store/appStore';
import { pixelRatio, scaleSize, setSpText } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import type { Tab } from './tabs';

interface TabBarProps {
  tabs: Tab[];
  selected: TabName;
  onSelect: (name: TabName) => void;
}

export const TabBar = ({ tabs, selected, onSelect }: TabBarProps) => (
  <View style={styles.bar} role="tablist" aria-label="主导航">
    {tabs.map((tab) => (
      <TabItem
        key={tab.name}
        {...tab}
        isSelected={tab.name === selected}
        onPress={() => onSelect(tab.name)}
      />
    ))}
  </View>
);

function TabItem({
  name,
  caption,
  icons,
  skinIcons,
  isSelected,
  onPress,
}: Tab & { isSelected: boolean; onPress: () => void }) {
  const { skinResource } = useSlice('app');
  const { unreadCount } = useSlice('messageCategory');
  // Index into both `icons` and `skinIcons`, so each pair must hold the normal icon at 0 and the
  // selected one at 1.
  const variant = isSelected ? 1 : 0;
  // The skin's colors win; the theme's apply if the skin leaves them null or undefined.
  const color = isSelected
    ? (skinResource.selectedColor ?? THEME_COLOR)
    : (skinResource.defaultColor ?? TEXT_COLOR.TEXT_VVI_COLOR);
  return (
    <Pressable
      style={styles.item}
      onPress={onPress}
      role="tab"
      aria-selected={isSelected}
      aria-label={caption}
    >
      <View>
        <FallbackImage
          // A `FallbackImage` keeps its fallback after an error, so each icon variant gets its own instance.
          key={variant}
          url={skinResource[skinIcons[variant]]}
          imageSource={AppImages[icons[variant]]}
          imageStyle={styles.icon}
        />
        {name === 'MessagePage' && unreadCount > 0 && (
          <Badge value={unreadCount} containerStyle={styles.badge} />
        )}
      </View>
      <Text style={[styles.caption, { color }]}>{caption}</Text>
    </Pressable>
  );
}

/**
 * The bottom inset is added to the height and again as padding, so the items keep their room above
 * it. With an inset of 34, the bar grows by 34 and the items stay as high as with 0. The badge is
 * positioned absolutely, so it overlaps the icon without shifting the caption.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: scaleSize(98) + windowInsets.bottom,
    paddingBottom: windowInsets.bottom,
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  badge: { position: 'absolute', left: scaleSize(28), top: -scaleSize(12) },
  caption: { marginTop: scaleSize(4), fontSize: setSpText(20) },
});
