/*
 * Shows one sale as labelled rows, followed by a tile for each amount that a change can touch. The
 * tab index decides how much a tile tells: a return has only the original amount, the other tabs
 * add the new amount and the difference between the two. The edit button appears only if the
 * caller passes `onEdit`, so the rules about who may edit stay outside. Nothing here holds state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { ADDITION, differenceIn, RETURN } from '@/data/sellingChange/changeRules';
import { changedAmounts, type SellingChangeRecord } from '@/data/sellingChange/types';
import { Image } from '@/platform/Image';
import { amountOf } from '@/utils/amounts';
import { yuan } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface ChangedSaleProps {
  /**
   * Holds two fields for each entry of `changedAmounts`: the new amount under `key` and the
   * original under the same name with `From` added. A new entry there needs both fields here.
   * Other gaps are filled while drawing: a missing channel reads 暂无, and an area that `amountOf`
   * finds empty or zero gives an empty text instead of a bare "m²".
   */
  change: SellingChangeRecord;
  /**
   * `RETURN` leaves out the new amount and the difference. `ADDITION` labels the difference 追加,
   * and the remaining tab labels it 扣减; because the label tells the direction, the number is shown
   * without its sign.
   */
  tabIndex: number;
  /** Undefined if the amounts can't be edited. */
  onEdit?: () => void;
}

/**
 * Joins the known parts from the building down to the room: "3", "2", "11" and "1102" give
 * "3幢-2单元-11层-1102". An empty part goes together with its suffix, so without the unit the result
 * is "3幢-11层-1102", with no doubled dash. If nothing is known, the result is an empty string.
 */
const roomOf = ({ block, blockCell, floor, roomNumber }: SellingChangeRecord) =>
  [block && `${block}幢`, blockCell && `${blockCell}单元`, floor && `${floor}层`, roomNumber]
    .filter(Boolean)
    .join('-');

/** A sale with its amounts. For commission changes, also the new amounts and the differences. */
export const ChangedSale = ({ change, tabIndex, onEdit }: ChangedSaleProps) => (
  <Section title="成销信息" action={onEdit && <EditButton onPress={onEdit} />}>
    <RecordRows
      rows={[
        { label: '认购编号', value: change.subscribeNum, copy: true },
        { label: '报备单号', value: change.reportNum, copy: true },
        {
          label: '代理商渠道',
          value: change.cooperativeCompanyName || '暂无',
          grant: 'stateMentShowCompanyName',
        },
        { label: '楼盘名称', value: change.newHouseName },
        { label: '房间', value: roomOf(change) },
        {
          label: '建筑面积',
          value: amountOf(change.buildingArea) ? `${amountOf(change.buildingArea)}m²` : '',
        },
        { label: '成交GMV', value: yuan(change.signAmount) },
      ]}
    />
    <View style={styles.amounts}>
      {changedAmounts.map(({ key, label }) => (
        <View key={key} style={styles.amount}>
          <Text style={styles.name}>{label}</Text>
          <Value label="原金额" value={change[`${key}From`]} />
          {tabIndex !== RETURN && (
            <>
              <Value label="修改后" value={change[key]} />
              <Value
                label={tabIndex === ADDITION ? '追加' : '扣减'}
                value={Math.abs(differenceIn(change, key))}
                isChanged={differenceIn(change, key) !== 0}
              />
            </>
          )}
        </View>
      ))}
    </View>
  </Section>
);

/**
 * `hitSlop` extends the touch area beyond the small icon and text without moving the layout of the
 * heading.
 */
const EditButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable accessibilityRole="button" hitSlop={scaleSize(24)} onPress={onPress} style={styles.edit}>
    <Image source={AppImages.houseEditIcon} style={styles.icon} />
    <Text style={styles.editText}>修改金额</Text>
  </Touchable>
);

interface ValueProps {
  label: string;
  /**
   * Can be missing, since the record's fields are passed on unchecked; `yuan` does the formatting
   * in each case.
   */
  value?: number | string | null;
  /**
   * Set only for the difference, and true only if it isn't zero. The original and the new amount
   * leave it out and keep the normal colour.
   */
  isChanged?: boolean;
}

/**
 * `isChanged && styles.changed` gives false or undefined for an unmarked value, and React Native
 * ignores both as a style.
 */
const Value = ({ label, value, isChanged }: ValueProps) => (
  <FittedText style={styles.value}>
    <Text>{label}: </Text>
    <Text style={isChanged && styles.changed}>{yuan(value)}</Text>
  </FittedText>
);

/**
 * The tiles stand two in a row: two bases of 45% fit beside the gap, a third wraps, and a single
 * last tile grows to the full width.
 */
const styles = StyleSheet.create({
  edit: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  icon: { width: scaleSize(32), height: scaleSize(32) },
  editText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(24),
  },
  amount: {
    flexBasis: '45%',
    flexGrow: 1,
    gap: scaleSize(8),
    padding: scaleSize(20),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: '500', color: TEXT_COLOR.TEXT_VVI_COLOR },
  value: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  changed: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
});
