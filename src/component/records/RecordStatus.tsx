import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { OrderState } from '@/utils/orderStatus';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Tag, type TagLook } from './Tag';

interface RecordStatusProps {
  /** Undefined for an unknown status, or if `children` shows the status. */
  state?: OrderState;
  /** Shown instead of `state.text`. */
  children?: ReactNode;
  /** A second status. On a viewing's page, this is the status of the subscription. */
  tag?: TagLook;
}

/** A record's status, at the top of its page. */
export const RecordStatus = ({ state, tag, children }: RecordStatusProps) => (
  <View style={styles.line}>
    <Text style={styles.label}>状态</Text>
    {tag && <Tag {...tag} />}
    <Text style={[styles.state, { color: state?.color }]}>
      {children ?? state?.text}
      {!!state?.aside && <Text style={styles.aside}>{state.aside}</Text>}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: {
    minHeight: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  label: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  state: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT },
  aside: { color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
