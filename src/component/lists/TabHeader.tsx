/*
 * Lays out a bar below the status bar spacer: a back button, then a title or a tab strip, then an
 * optional search button and an optional action. It keeps no state: the selected tab and the
 * applied keyword come from the parent, and taps go to its callbacks, except for the back button,
 * which calls `NavigationService`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NavigationService } from '@/core/NavigationService';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { searchIcon } from '../SearchLayer';
import { TabStrip } from '../TabStrip';
import { AppImages, type ImageSource } from '../zvComponent/images';
import { PressableIcon } from '../zvComponent/PressableIcon';
import { StatusBarSpacer } from '../zvComponent/StatusBarSpacer';

/**
 * Spread as a whole onto `PressableIcon`, so the field names must match that component's props.
 */
export interface HeaderAction {
  icon: ImageSource;
  label: string;
  onPress: () => void;
}

interface TabHeaderProps {
  /**
   * Takes the place of the tabs, which then ignore `selected` and `onSelect`. An empty string
   * counts as no title.
   */
  title?: string;
  underlined?: boolean;
  tabs: readonly { title: string }[];
  selected: number;
  onSelect: (index: number) => void;
  onSearch?: () => void;
  /**
   * Only chooses the search icon, so it has no effect without `onSearch`.
   */
  appliedKeyword?: string;
  action?: HeaderAction;
}

/** A page's header: its tabs, or one title, between the back and search buttons. */
export const TabHeader = ({
  title,
  underlined,
  tabs,
  selected,
  onSelect,
  onSearch,
  appliedKeyword,
  action,
}: TabHeaderProps) => (
  <View>
    <StatusBarSpacer />
    <View style={styles.bar}>
      <PressableIcon icon={AppImages.leftArrow} label="返回" size={ICON} onPress={NavigationService.goBack} />
      {title ? (
        <Text style={[styles.title, action && styles.balanced]} numberOfLines={1} role="heading">
          {title}
        </Text>
      ) : (
        <View style={styles.tabs}>
          <TabStrip
            items={tabs}
            selected={selected}
            onSelect={onSelect}
            variant={underlined ? 'underline' : 'text'}
            scrollable
          />
        </View>
      )}
      {onSearch && (
        <PressableIcon icon={searchIcon(appliedKeyword)} label="搜索" size={ICON} onPress={onSearch} />
      )}
      {action && <PressableIcon {...action} size={ICON} />}
    </View>
  </View>
);

const ICON = scaleSize(48);
/**
 * Also part of the title's margin in `balanced`. Before scaling, search and action take 2 × (48 +
 * 24) = 144 on the right; the back button takes 72 on the left, and the margin adds the other 72.
 */
const GAP = scaleSize(24);

const styles = StyleSheet.create({
  bar: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: '500',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  /** Keeps the title centred when there are two icons on its right. */
  balanced: { marginLeft: ICON + GAP },
  tabs: { flex: 1 },
});
