/*
 * Shows the options as radio buttons that wrap onto further lines when the row is too narrow. The
 * row holds no state: a tap reports the option's value, and the mark moves once the parent passes
 * it back as `value`. `FormRow` gets no `onPress` here, so each option handles its own touches.
 */
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { Icon } from '../Icon';
import { AppImages } from '../images';
import { Touchable } from '../Touchable';
import { type Choice, choiceText, choiceValue } from './choice';
import { FormRow, formText, type RowProps } from './FormRow';

interface ChooseCellProps<Value extends string | number> extends RowProps {
  options: readonly Choice<Value>[];
  /**
   * Empty, null or undefined marks no option, unless an option has that very value.
   */
  value: Value | '' | null | undefined;
  onChange: (value: Value) => void;
}

/** A row with a few options side by side, of which the user chooses one. */
export function ChooseCell<Value extends string | number>(props: ChooseCellProps<Value>) {
  const { options, value, onChange, ...row } = props;
  return (
    <FormRow {...row}>
      <View style={styles.choices} role="radiogroup" aria-label={row.title}>
        {options.map((choice) => {
          // Compared without conversion: the number 1 doesn't mark an option whose value is "1".
          const isChosen = choiceValue(choice) === value;
          return (
            <Touchable
              key={choiceValue(choice)}
              style={styles.choice}
              role="radio"
              aria-checked={isChosen}
              disabled={row.isReadOnly}
              onPress={() => {
                // Closes a keyboard that a text field elsewhere may have left open.
                Keyboard.dismiss();
                // Also runs for the option already chosen, with the same value; a tap never takes
                // the choice back.
                onChange(choiceValue(choice));
              }}
            >
              <Icon
                source={isChosen ? AppImages.storeChooseSelected : AppImages.storeChooseNormal}
                size={scaleSize(48)}
              />
              <Text style={formText.value}>{choiceText(choice)}</Text>
            </Touchable>
          );
        })}
      </View>
    </FormRow>
  );
}

const styles = StyleSheet.create({
  choices: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: scaleSize(48) },
  choice: { height: scaleSize(94), flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
});
