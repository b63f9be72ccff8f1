import { StyleSheet, Text, View } from 'react-native';
import { StatusColumn, StatusSteps } from '@/component/forms/StatusSteps';
import { scaleSize } from '@/utils/ScreenUtil';
import { statusColors } from '@/utils/statusColors';
import type { ProgressStep } from '@/utils/statusFlow';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

const looksOf = (progress: readonly ProgressStep[]) => ({
  steps: progress.map(({ roleText, tag }) => ({
    roleText,
    statusText: tag?.text ?? '',
    statusStyle: tag?.style ?? statusColors.pending,
  })),
  current: progress.findLastIndex(({ tag }) => tag),
});

interface StatusHeadProps {
  progress: readonly ProgressStep[];
  /** Shown instead of the steps, for example for an invalid record. */
  end?: { text: string; color: string };
  /** Also darkens the line that leads to the first open step. */
  leadsOn?: boolean;
}

/** A record's progress in steps, at the top of its page. */
export const StatusHead = ({ progress, end, leadsOn }: StatusHeadProps) =>
  end ? (
    <View style={styles.end}>
      <Text style={styles.title}>状态</Text>
      <Text style={[styles.text, { color: end.color }]}>{end.text}</Text>
    </View>
  ) : (
    <StatusSteps {...looksOf(progress)} leadsOn={leadsOn} />
  );

interface ProgressColumnProps {
  progress: readonly ProgressStep[];
  onlyCurrent?: boolean;
}

/** A record's steps from top to bottom, for a card's right end. */
export const ProgressColumn = ({ progress, onlyCurrent }: ProgressColumnProps) => (
  <StatusColumn {...looksOf(progress)} onlyCurrent={onlyCurrent} />
);

const styles = StyleSheet.create({
  end: {
    flexDirection: 'row',
    gap: scaleSize(32),
    paddingVertical: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  title: {
    lineHeight: scaleSize(40),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  text: { lineHeight: scaleSize(40), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
