/*
 * Shows why a change was made, who submitted it and the photos that prove it. The submitter's row
 * carries the phone number for calling. The proof appears either as photos or as a row saying 无,
 * never as both, because the two places test `changeVoucher` in opposite ways.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PhotoGroup } from '@/component/records/PhotoGroup';
import { RecordRows } from '@/component/records/RecordRows';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import type { ReconciliationChangeStatement } from '@/data/reconciliationChange/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** A change's reason, submitter and proof (变更凭证). */
export function ChangeReason({ change }: { change: ReconciliationChangeStatement }) {
  // `changeVoucher` is one string with the photos separated by commas, so `a.jpg,b.jpg` gives two
  // photos. It must be tested before splitting: an empty string would split into one empty entry
  // instead of none.
  const { changeReason, submitTime, submitBy, submitCellPhone, changeVoucher } = change;
  // A reason of spaces alone is trimmed to nothing and shown as `NO_VALUE_TEXT`, like a missing
  // one.
  return (
    <View style={styles.block}>
      <Text style={styles.label}>变更理由：{submitTime}</Text>
      <Text style={styles.reason}>{changeReason?.trim() || NO_VALUE_TEXT}</Text>
      <RecordRows
        rows={[
          { label: '提交人', value: submitBy, call: submitCellPhone },
          !changeVoucher && { label: '变更凭证', value: '无' },
        ]}
      />
      {!!changeVoucher && <PhotoGroup title="变更凭证" photos={changeVoucher.split(',')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: scaleSize(24), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  label: {
    paddingHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  reason: {
    paddingTop: scaleSize(12),
    paddingHorizontal: scaleSize(24),
    lineHeight: scaleSize(42),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
