import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { useLeaveGuard } from '@/component/LeaveGuard';
import { TextField } from '@/component/zvComponent/forms/TextField';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useHardwareBack } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

export interface NoteFormProps<Result> {
  title: string;
  placeholder: string;
  /** Told when nothing was typed; the placeholder if missing. */
  emptyText?: string;
  maxLength?: number;
  /** The question before leaving comes with an empty text too. */
  alwaysAsks?: boolean;
  /** The hardware back button leaves without the question. */
  hardwareBackLeaves?: boolean;
  /** What happens with the text. */
  submit: (text: string) => Parameters<typeof runAction<Result>>[0];
}

/** A page that asks for one text and sends it. */
export function NoteForm<Result>(props: NoteFormProps<Result>) {
  const { title, placeholder, emptyText = placeholder, maxLength = 200, alwaysAsks = false, submit } = props;
  const [text, setText] = useState('');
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
          <TextField
            style={styles.input}
            aria-label={title}
            multiline
            maxLength={maxLength}
            placeholder={placeholder}
            placeholderTextColor={TEXT_COLOR.TEXT_X_COLOR}
            value={text}
            onChangeText={setText}
          />
          <Text style={styles.count}>
            <Text style={!!text && styles.typed}>{text.length}</Text>/{maxLength}
          </Text>
        </View>
      </WatermarkView>
      {leaveDialog}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  field: { padding: scaleSize(24) },
  input: {
    height: scaleSize(376),
    padding: 0,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
    textAlignVertical: 'top',
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  count: { textAlign: 'right', fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_X_COLOR },
  typed: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
});
