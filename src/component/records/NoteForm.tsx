import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useLeaveGuard } from '@/component/LeaveGuard';
import { CountedInput } from '@/component/zvComponent/forms/CountedInput';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useHardwareBack } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';

export interface NoteFormProps<Result> {
  title: string;
  placeholder: string;
  /** Message for submitting an empty text; `placeholder` by default. */
  emptyText?: string;
  maxLength?: number;
  /** Colour of the character count, once text is entered. */
  countColor?: string;
  /** The initial text. */
  draft?: string;
  /** Asks before leaving even if the text is empty. */
  alwaysAsks?: boolean;
  /** The hardware back button leaves without asking. */
  hardwareBackLeaves?: boolean;
  submit: (text: string) => Parameters<typeof runAction<Result>>[0];
}

/** A page for entering and submitting one text. */
export function NoteForm<Result>(props: NoteFormProps<Result>) {
  const { title, placeholder, emptyText = placeholder, maxLength = 200, alwaysAsks = false, submit } = props;
  const [text, setText] = useState(props.draft ?? '');
  const { backClick, leaveDialog } = useLeaveGuard(alwaysAsks || text !== '');
  const isFocused = useIsFocused();
  useHardwareBack(
    () => {
      NavigationService.goBack();
      return true;
    },
    props.hardwareBackLeaves === true && isFocused,
  );

  const send = () => {
    Keyboard.dismiss();
    const action = submit(text);
    runAction({
      ...action,
      checks: [[!text, emptyText], ...(action.checks ?? [])],
    });
  };
  return (
    <View style={styles.page}>
      <PageHeader
        title={title}
        backClick={backClick}
        rightTitle="提交"
        rightTitleColor={THEME_COLOR}
        rightClick={send}
      />
      <WatermarkView>
        <View style={styles.field}>
          <CountedInput
            style={styles.input}
            aria-label={title}
            maxLength={maxLength}
            countColor={props.countColor}
            placeholder={placeholder}
            value={text}
            onChange={setText}
          />
        </View>
      </WatermarkView>
      {leaveDialog}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  field: { padding: scaleSize(24) },
  input: { height: scaleSize(376) },
});
