/*
 * Draws a form row whose right end reads like "2/9", with the files under it in the same white
 * cell. `control` becomes the content of the `FormRow`; without it the title takes the free width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { FormRow, formText, type RowProps } from './FormRow';

interface AttachedCellProps extends RowProps {
  count: number;
  /**
   * Only displayed: a count above it is neither refused nor cut here.
   */
  limit: number;
  /** Shown beside the title. */
  control?: ReactNode;
  children?: ReactNode;
}

/** A row for files: their count at its right end, and the files below. */
export const AttachedCell = ({ count, limit, control, children, ...row }: AttachedCellProps) => (
  <View style={styles.cell}>
    <FormRow
      {...row}
      style={styles.title}
      end={
        <Text style={[formText.value, formText.hint, styles.count]}>
          <Text style={count > 0 && styles.some}>{count}</Text>/{limit}
        </Text>
      }
    >
      {control}
    </FormRow>
    {children}
  </View>
);

/**
 * `cell` draws the line below the files, so `title` removes the one `FormRow` would draw above
 * them.
 */
const styles = StyleSheet.create({
  cell: {
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: { borderBottomWidth: 0 },
  count: { alignSelf: 'center' },
  some: { color: THEME_COLOR },
});
