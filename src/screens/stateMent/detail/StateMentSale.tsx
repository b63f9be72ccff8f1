/*
 * Supplies the two building blocks of a statement page: a head with the estate, number and total,
 * and a block for a single sale. The caller passes the records in and keeps control of what
 * varies, namely the total in the head and the extra rows in the sale. In the sale block the same
 * `line` feeds the fixed rows, the split tag and the settled amounts, so these agree with each
 * other.
 */
import { StyleSheet, View } from 'react-native';
import { RecordRows, type RecordRowsProps } from '@/component/records/RecordRows';
import { SettledAmounts, type SettledSale } from '@/component/settlement/AmountRow';
import { SaleBlock } from '@/component/settlement/SaleBlock';
import { Total } from '@/component/settlement/Total';
import { AppImages } from '@/component/zvComponent/images';
import { CallPhoneDialog } from '@/component/zvComponent/overlays/CallPhoneDialog';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import type { Amount } from '@/utils/amounts';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/utils/ThemeTokens';
import { SplitTag } from './SplitTag';

/**
 * The call button next to the rows appears only if there is a `settlementPhone` and the current
 * user is not a settlement contact, so that contacts are not offered a call to their own side. A
 * missing `currentUserOrder` counts as not being one.
 */
interface StateMentHeadProps {
  of: {
    houseName?: string;
    houseAddress?: string;
    /** When the statement was booked. */
    reconciliationTime?: string;
    /** Phone number of the settlement contact. */
    settlementPhone?: string;
    /** Whether the current user is a settlement contact. */
    currentUserOrder?: boolean;
  };
  /**
   * Kept apart from `of` because the caller picks the number to show; users can copy it from its
   * row.
   */
  number?: string;
  /**
   * Also separate from `of`, so a head can show the total of one sale instead of that of the whole
   * statement.
   */
  total?: Amount;
}

/** The head of a statement: estate, total and settlement contact. */
export const StateMentHead = ({ of: settled, number, total }: StateMentHeadProps) => (
  <View style={styles.head}>
    <View style={styles.rows}>
      <RecordRows
        rows={[
          { label: '楼盘名称', value: settled.houseName },
          { label: '楼盘地址', value: settled.houseAddress, lines: 2 },
          { label: '结佣单号', value: number, copy: true },
          { label: '本次总计可结', value: <Total amount={total} /> },
          { label: '入账时间', value: settled.reconciliationTime },
        ]}
      />
    </View>
    {!settled.currentUserOrder && !!settled.settlementPhone && (
      <PressableIcon
        icon={AppImages.phoneIcon}
        label="拨打结佣联系人"
        size={scaleSize(40)}
        style={styles.phone}
        onPress={() => CallPhoneDialog.callPhoneClick(settled.settlementPhone)}
      />
    )}
  </View>
);

interface StateMentSaleProps {
  /**
   * Must satisfy both children that receive it. The intersection with object types removes the
   * undefined that `SplitTag` allows for its `line`, so a tag shown from here can be tapped.
   */
  line: SettledSale &
    Parameters<typeof SplitTag>[0]['line'] & {
      reportNo?: string;
      subscribeNum?: string;
      cooperativeCompanyName?: string;
    };
  /** Shown below the order numbers and the agency. */
  rows: RecordRowsProps['rows'];
  /**
   * Passed on to `SplitTag` alone; without a text for this code, the sale has no tag.
   */
  source?: number;
}

/** One of a statement's sales, with the sale's amounts. */
export const StateMentSale = ({ rows, line, source }: StateMentSaleProps) => (
  <SaleBlock
    rows={[
      { label: '报备单号', value: line.reportNo },
      { label: '认购编号', value: line.subscribeNum },
      {
        label: '代理商渠道',
        value: line.cooperativeCompanyName,
        lines: 10,
        color: TEXT_COLOR.TEXT_BLUE_VIII_COLOR,
        grant: 'stateMentShowCompanyName',
      },
      ...rows,
    ]}
  >
    <SplitTag source={source} line={line} />
    <SettledAmounts of={line} />
  </SaleBlock>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  rows: { flex: 1 },
  phone: { marginTop: scaleSize(25), marginRight: scaleSize(24) },
});
