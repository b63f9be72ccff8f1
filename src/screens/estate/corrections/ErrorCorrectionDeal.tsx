/*
 * Collects a text and photos as the result of a correction and submits them. The header's
 * right-hand button calls `finish`, which gives `runAction` the check, the request and the way
 * back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { unconditionally } from '@/core/ifUnchanged';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { ErrorCorrectionApi } from '@/data/estate/corrections/ErrorCorrectionApi';
import { BACKGROUND_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { attachmentsOf, type Finding, FindingInput } from './FindingInput';

/** Closes a correction by submitting its result. */
export default function ErrorCorrectionDeal() {
  // The detail page passes a wrapper made from the correction it has loaded. If there is none,
  // `unconditionally` takes its place, so `finish` needs no branch.
  const { correctId, ifUnchanged = unconditionally } = useParams('ErrorCorrectionDeal');
  const [result, setResult] = useState<Finding>({ inputText: '', imageArray: [] });

  // Only the text is required; photos may be left out. The API call is handed over inside a
  // function, so nothing is sent while these arguments are being built.
  const finish = () =>
    runAction({
      checks: [[!result.inputText, '请输入处理结果']],
      request: ifUnchanged(() =>
        ErrorCorrectionApi.errorCorrectDeal({
          correctResult: result.inputText,
          correctAttachmentList: attachmentsOf(result),
          correctId,
        }),
      ),
      next: NavigationService.goBack,
    });

  return (
    <View style={styles.page}>
      <PageHeader title="处理纠错" rightTitle="完成" rightTitleColor={THEME_COLOR} rightClick={finish} />
      <WatermarkView>
        <FindingInput
          finding={result}
          onChange={(changes) => setResult((former) => ({ ...former, ...changes }))}
          label="处理结果"
          placeholder="请输入处理结果（必填）"
        />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
