/*
 * Draws a vertical bar over the map with one option per school type and highlights the option
 * equal to `type`. It keeps no state: a tap hands the option's number to `onChange`, and the
 * highlight moves only once the parent passes a new `type` back. Names and colours come from
 * `schoolTypes`, so the names match those on the school markers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { SchoolType } from '@/data/house/HouseApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { schoolTypes } from './markers';

interface SchoolTypeSwitchProps {
  type: SchoolType;
  onChange: (type: SchoolType) => void;
}

/** Switches the map between primary and junior high schools. */
export const SchoolTypeSwitch = ({ type, onChange }: SchoolTypeSwitchProps) => (
  <View style={styles.switch} role="radiogroup">
    {([1, 2] as const).map((option) => {
      // `as const` above narrows `option` to 1 or 2, which lets it index `schoolTypes`.
      const { name, colour } = schoolTypes[option];
      const isChosen = option === type;
      return (
        <Touchable
          key={option}
          onPress={() => onChange(option)}
          role="radio"
          aria-checked={isChosen}
          aria-label={name}
          style={[styles.option, isChosen && { backgroundColor: colour }]}
        >
          <Text style={[styles.text, isChosen && styles.chosen]}>{[...name].join('\n')}</Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  switch: {
    position: 'absolute',
    top: scaleSize(540),
    right: scaleSize(28),
    width: scaleSize(84),
    padding: scaleSize(6),
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    boxShadow: '0 2px 8px rgba(0,0,0,0.12)',
  },
  option: {
    height: scaleSize(100),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(8),
  },
  text: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(36),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  chosen: { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
});
