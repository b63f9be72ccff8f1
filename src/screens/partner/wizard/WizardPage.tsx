import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { SubmitBar } from '@/component/SubmitBar';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { NavigationService } from '@/core/NavigationService';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { WizardStepHeader } from './WizardStepHeader';

interface WizardPageProps {
  title: string;
  steps: readonly string[];
  /** This page's step, from 0. */
  step: number;
  /** Whether the step is complete. If not, the user can't go on. */
  isReady?: boolean;
  onNext: () => void;
  children: ReactNode;
}

/** One step of a wizard, on a page of its own. The caller keeps the data entered in all steps. */
export function WizardPage({ title, steps, step, isReady = true, onNext, children }: WizardPageProps) {
  const isLast = step === steps.length - 1;
  const bar = (
    <SubmitBar
      text={isLast ? '提交' : '下一步'}
      disabled={!isReady}
      onPress={onNext}
      before={step > 0 && !isLast ? { text: '上一步', onPress: () => NavigationService.goBack() } : undefined}
    />
  );
  return (
    <View style={styles.page}>
      <PageHeader title={title} />
      <WizardStepHeader titleArr={steps} pross={step} />
      <FormScroll bar={bar}>
        <View style={styles.form}>{children}</View>
      </FormScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  form: { paddingTop: scaleSize(16) },
});
