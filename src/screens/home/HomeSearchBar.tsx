/*
 * Draws a rounded bar with two touch areas: the city's name, which opens the city list, and a
 * search field lookalike, which opens the search page. No text is typed here. The home page passes
 * the position as a style and is told when the user leaves for the city list, so that it can close
 * an open filter panel. The icon of the search button comes from the skin, with a bundled picture
 * to fall back on.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { Touchable } from '@/component/zvComponent/Touchable';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import { Image } from '@/platform/Image';
import { useSlice } from '@/store/appStore';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * The bar positions itself absolutely and sets no `top`, so the caller's `style` has to supply it.
 */
interface HomeSearchBarProps {
  style?: StyleProp<ViewStyle>;
  /** Runs when the user leaves to choose another city. */
  onLeave: () => void;
}

/** Opens the city list or the search. */
export function HomeSearchBar({ style, onLeave }: HomeSearchBarProps) {
  // Read from storage once per mount, so a city stored later shows up when the bar mounts again.
  // `||` also replaces an empty name with the default.
  const [cityName] = useState(() => AppStorage.get('cityData')?.name || '苏州');
  const { homeSearchBarBtnIcon } = useSlice('app').skinResource;
  const chooseCity = () => {
    // `onLeave` runs just when `goPage` returns a truthy value, so a refused navigation leaves the
    // caller's panel as it is.
    if (NavigationService.goPage({}, 'CityLocalization')) onLeave();
  };
  return (
    <View style={[styles.bar, style]}>
      <Touchable
        style={styles.city}
        onPress={chooseCity}
        accessibilityRole="button"
        accessibilityLabel={`城市：${cityName}`}
      >
        <Text style={styles.cityName} numberOfLines={1}>
          {cityName}
        </Text>
        <Image source={AppImages.triangleDownGrey} style={styles.arrow} />
      </Touchable>
      <View style={styles.divider} />
      <Touchable
        style={styles.search}
        onPress={() => NavigationService.goPage({}, 'SearchPage')}
        accessibilityRole="button"
        accessibilityLabel="搜索楼盘"
      >
        <Image source={AppImages.searchIcon} style={styles.icon} />
        <Text style={styles.hint}>搜索楼盘</Text>
        <FallbackImage
          url={homeSearchBarBtnIcon && homeSearchBarBtnIcon + config.IMAGE_COMMON}
          imageSource={AppImages.homeSearchBarIcon}
          imageStyle={styles.button}
        />
      </Touchable>
    </View>
  );
}

/**
 * Half of this is the corner radius, which makes the bar's ends semicircles.
 */
const HEIGHT = scaleSize(68);

/**
 * The touch areas are 88 high in a bar of 68. Being centred, they reach (88 - 68) / 2 = 10 beyond
 * it above and below, which makes them easier to hit. A long city name shrinks and is cut to one
 * line, so the arrow stays within the maximum width of 220.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: scaleSize(24),
    right: scaleSize(24),
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: HEIGHT / 2,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  city: {
    maxWidth: scaleSize(220),
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSize(28),
    paddingRight: scaleSize(12),
  },
  cityName: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
  divider: { width: pixelRatio(1), height: scaleSize(28), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  search: {
    flex: 1,
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSize(16),
    paddingRight: scaleSize(4),
  },
  icon: { width: scaleSize(32), height: scaleSize(32), marginRight: scaleSize(8) },
  hint: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  button: { width: scaleSize(130), height: scaleSize(60) },
});
