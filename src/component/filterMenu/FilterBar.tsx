import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import { cellOf, isCalendar } from '@/core/lists/filters/choices';
import type { FilterPanel } from '@/core/lists/filters/definition';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages } from '../zvComponent/images';
import { LoadingAnimation } from '../zvComponent/LoadingAnimation';
import { shieldTaps } from '../zvComponent/overlays/Overlay';
import type { FilterMenu } from './useFilterMenu';

interface FilterBarProps<State> {
  menu: FilterMenu<State>;
  /** Shown on the left, after any date ranges. */
  children?: ReactNode;
}

/**
 * The buttons that open and close the filter panels. Date ranges are on the left, unless `atEnd` is set;
 * other filters are on the right. If the left is empty, two or more filters share the whole width.
 */
export function FilterBar<State>({ menu, children }: FilterBarProps<State>) {
  const { panels } = menu.definition;
  const isLeft = (panel: FilterPanel<State>) => !panel.atEnd && panel.groups.some(isCalendar);
  const days = panels.filter(isLeft).map((panel) => <Cell key={panel.name} menu={menu} panel={panel} />);
  const hasLeft = !!children || days.length > 0 || panels.length === 1;
  return (
    <View role="toolbar" style={[styles.bar, hasLeft && styles.spread]}>
      {hasLeft && (
        <View style={styles.left}>
          {days}
          {children}
        </View>
      )}
      {panels
        .filter((panel) => !isLeft(panel))
        .map((panel) => (
          <Cell key={panel.name} menu={menu} panel={panel} wide={!hasLeft} />
        ))}
    </View>
  );
}

interface CellProps<State> extends FilterBarProps<State> {
  panel: FilterPanel<State>;
  wide?: boolean;
}

function Cell<State>({ menu, panel, wide }: CellProps<State>) {
  const { text, icon, isHighlighted } = cellOf(panel, menu.state);
  const isAsked = menu.open === panel.name;
  const isOpen = isAsked && !menu.isLoading;
  const [plain, highlighted] =
    icon === 'filter'
      ? [AppImages.filter, AppImages.filterSelected]
      : [AppImages.triangleDownGrey, AppImages.triangleDownTheme];
  return (
    <Touchable
      onPress={() => {
        // A double tap must not close the panel again.
        shieldTaps();
        menu.toggle(panel);
      }}
      accessibilityRole="button"
      aria-expanded={isOpen}
      aria-busy={isAsked && menu.isLoading}
      style={[
        styles.cell,
        wide && styles.wide,
        panel.groups.some(isCalendar) && styles.unbound,
        text === panel.caption && styles.whole,
      ]}
    >
      <Text
        style={[
          styles.text,
          !!panel.captionColor && { color: panel.captionColor },
          isHighlighted && styles.highlighted,
        ]}
        numberOfLines={1}
        ellipsizeMode={panel.ellipsizeMode}
      >
        {text}
      </Text>
      {isAsked && menu.isLoading ? (
        <LoadingAnimation style={styles.icon} />
      ) : (
        <Image
          source={isHighlighted ? highlighted : plain}
          style={[styles.icon, isOpen && icon === 'triangle' && styles.turned]}
        />
      )}
    </Touchable>
  );
}

const HEIGHT = scaleSize(84);

const styles = StyleSheet.create({
  bar: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(4),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    // Above the panels, which slide in from behind the bar.
    zIndex: 3,
  },
  /** Makes the right margin as wide as the left one. */
  spread: { paddingRight: scaleSize(16) },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSize(12) },
  cell: {
    height: HEIGHT,
    maxWidth: scaleSize(247),
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaleSize(8),
  },
  wide: { flexGrow: 1 },
  unbound: { maxWidth: '100%' },
  /** A filter's own name is never cut, unlike the text of the choice that replaces it. */
  whole: { flexShrink: 0 },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  highlighted: { color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  icon: { width: scaleSize(32), height: scaleSize(32), marginLeft: scaleSize(4) },
  turned: { transform: [{ rotate: '180deg' }] },
});
