/*
 * Draws one role as a radio button in a grid and reports a tap to the store as the selected role.
 * The chip keeps no state: the parent passes in which role is in use and which is picked, and a
 * tap comes back as a new isSelected.
 */
import { StyleSheet, Text } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { Role } from '@/data/login/role/reducer';
import { Image } from '@/platform/Image';
import { actions } from '@/store/Actions';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface RoleChipProps {
  role: Role;
  /**
   * The role in use now, which can differ from the one picked. It affects nothing but the tag.
   */
  isCurrent: boolean;
  /**
   * Sets the colours, the tick and the radio state for screen readers.
   */
  isSelected: boolean;
}

export const RoleChip = ({ role, isCurrent, isSelected }: RoleChipProps) => {
  // A role without the flag counts as enabled.
  const { roleCode, roleName, disbales: isDisabled = false } = role;
  // Disabled wins over current, as there is room for one tag. With neither, the value is false and
  // no tag is drawn.
  const tag = isDisabled ? '开发中' : isCurrent && '当前';
  return (
    <Touchable
      style={[styles.chip, isSelected && styles.selected]}
      role="radio"
      aria-checked={isSelected}
      disabled={isDisabled}
      onPress={() => actions.updateSelectedRole(roleCode)}
    >
      <Text
        style={[styles.name, isDisabled && styles.disabledName, isSelected && styles.selectedName]}
        numberOfLines={2}
        // Larger text wouldn't fit: all chips have the same height.
        allowFontScaling={false}
      >
        {roleName}
      </Text>
      {tag && (
        <Text style={[styles.tag, isDisabled && styles.disabledTag]} allowFontScaling={false}>
          {tag}
        </Text>
      )}
      {isSelected && <Image source={AppImages.selectedIcon} style={styles.tick} />}
    </Touchable>
  );
};

/**
 * Exported for layouts that need the height of a row. It must stay above the styles, which use it
 * as soon as the module loads.
 */
export const CHIP_HEIGHT = scaleSize(103);
const RADIUS = scaleSize(8);

/**
 * Two chips take 2 × 47.4 = 94.8% of a row, which leaves 5.2% for the gap. The unselected border
 * has the background's colour, so selecting a chip doesn't shift its content. Clipping the
 * overflow rounds the tag's outer corner.
 */
const styles = StyleSheet.create({
  chip: {
    width: '47.4%',
    height: CHIP_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaleSize(16),
    borderWidth: 1,
    borderColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    borderRadius: RADIUS,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
    overflow: 'hidden',
  },
  selected: { borderColor: THEME_COLOR, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR, textAlign: 'center' },
  disabledName: { color: TEXT_COLOR.TEXT_X_COLOR },
  selectedName: { color: THEME_COLOR },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: scaleSize(8),
    borderBottomLeftRadius: RADIUS,
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    lineHeight: scaleSize(32),
    color: TEXT_COLOR.TEXT_WHITE_VII_COLOR,
    backgroundColor: THEME_COLOR,
  },
  disabledTag: { backgroundColor: TEXT_COLOR.TEXT_X_COLOR },
  tick: { position: 'absolute', right: 0, bottom: 0, width: scaleSize(36), height: scaleSize(36) },
});
