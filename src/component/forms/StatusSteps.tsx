/*
 * Draws the progress of a status flow in two layouts: a row joined by dashed lines, and a column
 * of circles joined by a solid line. Both compare each step's index with `current`, so `steps`
 * must be in the order in which they are reached. Neither holds state: what is lit follows from
 * the props alone. Only lit steps show their status text.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Tag } from '@/component/records/Tag';
import { scaleSize } from '@/utils/ScreenUtil';
import type { StatusFlowStep } from '@/utils/statusFlow';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * Just the fields drawn here. `statusStyle` is spread into `Tag` as props.
 */
type Step = Pick<StatusFlowStep, 'roleText' | 'statusText' | 'statusStyle'>;

interface StatusStepsProps {
  steps: readonly Step[];
  /** Index of the last lit step; null lights none. */
  current: number | null;
}

interface StatusRowProps extends StatusStepsProps {
  /** Also darkens the line that leads to the first open step. */
  leadsOn?: boolean;
}

/** Status steps from left to right. Those reached so far are lit and tagged. */
export const StatusSteps = ({ steps, current, leadsOn }: StatusRowProps) => (
  <View style={styles.row}>
    <Text style={styles.title}>状态</Text>
    <View style={styles.steps}>
      {steps.map((step, index) => {
        // `??` keeps 0 as a valid index, which lights the first step. Null becomes -1, which no
        // index reaches.
        const isLit = index <= (current ?? -1);
        // Each line belongs to the step on its right. With `current` 1, the line before step 1 is
        // dark, and `leadsOn` also darkens the one before step 2, whose text stays unlit.
        const isLedTo = isLit || (leadsOn && index - 1 === current);
        // The fragment makes lines and steps siblings in one row, so the lines' `flex: 1` shares
        // out the width that the steps leave.
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: two steps may have the same name
          <Fragment key={index}>
            {index > 0 && <View style={[styles.dashes, isLedTo && styles.litDashes]} />}
            <View style={styles.step}>
              <Text style={[styles.role, isLit && styles.lit]}>{step.roleText}</Text>
              <View style={styles.tag}>{isLit && <Tag text={step.statusText} {...step.statusStyle} />}</View>
            </View>
          </Fragment>
        );
      })}
    </View>
  </View>
);

/**
 * With `onlyCurrent` and a null `current`, no step is visible, though the column keeps its space.
 */
interface StatusColumnProps extends StatusStepsProps {
  /** Hides all steps except the current one, but keeps their space. */
  onlyCurrent?: boolean;
}

/** Status steps from top to bottom, for a card's right end. Successive steps of one role share its circle. */
export const StatusColumn = ({ steps, current, onlyCurrent }: StatusColumnProps) => (
  <View style={styles.column}>
    {steps.map((step, index) => {
      const isLit = index <= (current ?? -1);
      // The line comes first, so that the white circle and tag box are drawn over it. A circle
      // appears only where the role differs from the step before: roles A, A, B give circles at 0
      // and 2, and the shared one lights with the first of its steps. An unlit step keeps an empty
      // tag box for spacing, except the last, where nothing follows.
      return (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: two steps may have the same name
          key={index}
          style={[styles.stop, onlyCurrent && index !== current && styles.unseen]}
        >
          {!onlyCurrent && index < steps.length - 1 && <View style={styles.line} />}
          {step.roleText !== steps[index - 1]?.roleText && (
            <View style={[styles.circle, isLit && styles.litCircle]}>
              <Text style={[styles.circleText, isLit && styles.litCircleText]} maxFontSizeMultiplier={1.1}>
                {step.roleText}
              </Text>
            </View>
          )}
          {(isLit || index < steps.length - 1) && (
            <View style={styles.columnTag}>
              {isLit && <Tag text={step.statusText} {...step.statusStyle} />}
            </View>
          )}
        </View>
      );
    })}
  </View>
);

/**
 * Half of it is both the corner radius, which makes the shape round, and the top of the line,
 * which so starts at the circle's centre.
 */
const CIRCLE = scaleSize(76);

/**
 * The dashes' top margin of 20 is half the role text's line height of 40, so they run level with
 * its middle. `minHeight` on the tag boxes reserves their space while they are empty.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingVertical: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  title: {
    marginRight: scaleSize(32),
    lineHeight: scaleSize(40),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  steps: { flex: 1, flexDirection: 'row' },
  step: { alignItems: 'center' },
  role: {
    lineHeight: scaleSize(40),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_X_COLOR,
  },
  lit: { color: TEXT_COLOR.TEXT_VVI_COLOR },
  tag: { minHeight: scaleSize(36), marginTop: scaleSize(12) },
  dashes: {
    flex: 1,
    height: 0,
    marginTop: scaleSize(20),
    marginHorizontal: scaleSize(8),
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
  litDashes: { borderColor: TEXT_COLOR.TEXT_VVV_COLOR },
  column: { minWidth: scaleSize(140), alignItems: 'center', paddingHorizontal: scaleSize(8) },
  line: {
    position: 'absolute',
    top: CIRCLE / 2,
    bottom: 0,
    width: 1,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_III_COLOR,
  },
  stop: { alignItems: 'center', paddingBottom: scaleSize(12) },
  unseen: { opacity: 0 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    padding: scaleSize(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    borderWidth: 1,
    borderColor: LINE_COLOR.LINE_DDDDDD,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  litCircle: { borderColor: TEXT_COLOR.TEXT_ORANGE_COLOR },
  circleText: {
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  litCircleText: { color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  columnTag: {
    minHeight: scaleSize(36),
    marginTop: scaleSize(4),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
