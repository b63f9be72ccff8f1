/*
 * Puts a switch at the right end of a form row. The parent holds the state: a press only calls
 * `onChange`, and the new position comes back as `value`, where null and undefined count as off.
 */
import { StyleSheet, Switch, View } from 'react-native';
import { LINE_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { FormRow, type RowProps } from './FormRow';

interface SwitchCellProps extends RowProps {
  value: boolean | null | undefined;
  onChange: (isOn: boolean) => void;
}

export const SwitchCell = ({ value, onChange, ...row }: SwitchCellProps) => (
  <FormRow {...row}>
    <View style={styles.content}>
      <Switch
        aria-label={row.title}
        value={!!value}
        disabled={row.isReadOnly}
        trackColor={{ true: THEME_COLOR, false: LINE_COLOR.LINE_DDDDDD }}
        onValueChange={onChange}
      />
    </View>
  </FormRow>
);

const styles = StyleSheet.create({ content: { flex: 1, alignItems: 'flex-end' } });
