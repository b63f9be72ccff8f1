import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import type { DealSubscribeEntry } from '@/state/customerPool/types';
import { numberWithComma } from '@/utils/format';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface RecordedSubscriptionsProps {
  entries: DealSubscribeEntry[];
  /** The user wants to see the whole subscription. */
  onOpen: (entry: DealSubscribeEntry) => void;
}

/** The subscriptions that came out of a viewing, each in a box of its own. */
export const RecordedSubscriptions = ({ entries, onOpen }: RecordedSubscriptionsProps) =>
  entries.map((entry) => (
    <View key={entry.subscribeId} style={styles.box}>
      <View style={styles.row}>
        <Cell title="认购编号" value={entry.subscribeNo} />
        <Cell title="认购金额" value={`¥${numberWithComma(entry.money ?? 0)}`} />
      </View>
      <View style={[styles.row, styles.secondRow]}>
        <Cell title="认购日期" value={entry.subscribeTime} />
        <Pressable
          style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
          onPress={() => onOpen(entry)}
          accessibilityRole="button"
        >
          <Text style={styles.title}>认购状态</Text>
          <View style={styles.status}>
            <Text style={[styles.value, styles.link]} numberOfLines={1}>
              {entry.statusDec || NO_VALUE_TEXT}
            </Text>
            <Image source={AppImages.innerCanalBlueArrow} style={styles.arrow} />
          </View>
        </Pressable>
      </View>
    </View>
  ));

const Cell = ({ title, value }: { title: string; value?: string | null }) => (
  <View style={styles.cell}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.value} numberOfLines={1}>
      {value || NO_VALUE_TEXT}
    </Text>
  </View>
);

const line = { borderColor: LINE_COLOR.LINE_EEEEEE };

const styles = StyleSheet.create({
  box: {
    ...line,
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(24),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(8),
    overflow: 'hidden',
  },
  row: { flexDirection: 'row' },
  secondRow: { ...line, borderTopWidth: pixelRatio(1) },
  cell: { flex: 1, minWidth: 0, padding: scaleSize(20), gap: scaleSize(8) },
  pressed: { backgroundColor: '#F5F5F5' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  value: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  status: { flexDirection: 'row', alignItems: 'center' },
  link: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  arrow: { width: scaleSize(28), height: scaleSize(28) },
});
