/*
 * Renders one sale as a block: a head with the estate and the total, rows of details, a button to
 * fold them, and the settled amounts. It keeps no state of its own; folding, ticking and editing
 * are callbacks, and the parent passes new props in return. Whether `edit` is given decides
 * between a read-only line and one with a tick box and buttons for the amounts.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tick } from '@/component/records/Tick';
import { SettledAmounts } from '@/component/settlement/AmountRow';
import { SaleBlock } from '@/component/settlement/SaleBlock';
import { Total } from '@/component/settlement/Total';
import { AppImages } from '@/component/zvComponent/images';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { SellOrder } from '@/data/stateMent/sales';
import { Image } from '@/platform/Image';
import { SplitTag } from '@/screens/stateMent/detail/SplitTag';
import { yuan } from '@/utils/format';
import { developersSettleTypeDesc } from '@/utils/orderStatus';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/**
 * Shared with `Head`, which picks `order` and `edit` from it, so both see the same mode.
 */
interface SaleLineProps {
  /**
   * The amounts shown come from here, including those the user has just changed, so the parent
   * must pass its edited copy rather than the sale as loaded.
   */
  order: SellOrder;
  /**
   * When false, the first six rows turn into `false`. Room, area, commission and GMV stay, as do
   * the settled amounts, so a folded sale can still be recognised and checked.
   */
  isExpanded: boolean;
  /**
   * Called for folding and unfolding alike; the parent works out the new state from the current
   * one.
   */
  onFold: () => void;
  /** For deselecting the sale and changing its amounts. Undefined in the statement's preview. */
  edit?: {
    /**
     * Whether the sale will be part of the saved statement. An unticked sale keeps its line and
     * its edit buttons.
     */
    isKept: boolean;
    /**
     * A toggle without an argument, so the parent has to know the current state.
     */
    onKeep: () => void;
    /**
     * Opens the card for commission, company income and deal prize, from the button under the
     * settled amounts.
     */
    onChangeParts: () => void;
    /**
     * Opens the card for the total alone, from the small icon next to it in the head. The two are
     * separate because the total may be higher than the sum of its parts.
     */
    onChangeTotal: () => void;
  };
}

/** A sale of the statement being created or edited. */
export const SaleLine = ({ order, isExpanded, onFold, edit }: SaleLineProps) => (
  <SaleBlock
    head={<Head order={order} edit={edit} />}
    isPlain={!!edit}
    rows={[
      isExpanded && { label: '报备单号', value: order.reportNo },
      isExpanded && { label: '认购编号', value: order.subscribeNum },
      isExpanded && {
        label: '代理商渠道',
        value: order.cooperativeCompanyName,
        color: TEXT_COLOR.TEXT_BLUE_VIII_COLOR,
        grant: 'stateMentShowCompanyName',
      },
      isExpanded && { label: '开发商结算方式', value: developersSettleTypeDesc(order.developersSettleType) },
      isExpanded && { label: '客源姓名', value: order.customName },
      isExpanded && { label: '成销时间', value: order.sellTime },
      { label: '房间', value: order.roomInfo },
      { label: '面积', value: order.areaInfo && `${order.areaInfo}m²` },
      { label: '成交佣金', value: yuan(order.commission) },
      { label: '成交GMV', value: yuan(order.gmv) },
    ]}
  >
    <View style={styles.tools}>
      <SplitTag source={order.businessCustomResource} />
      <Touchable
        onPress={onFold}
        accessibilityRole="button"
        aria-expanded={isExpanded}
        hitSlop={scaleSize(24)}
        style={styles.fold}
      >
        <Text style={styles.foldText}>{isExpanded ? '收起' : '展开'}</Text>
        <Image
          source={isExpanded ? AppImages.stateMentUpDeepImg : AppImages.stateMentDownDeepImg}
          style={styles.icon}
        />
      </Touchable>
    </View>
    <SettledAmounts of={order} />
    {edit && (
      <Touchable onPress={edit.onChangeParts} accessibilityRole="button" style={styles.change}>
        <Image source={AppImages.stateMenteditImg} style={styles.icon} />
        <Text style={styles.changeText}>修改金额</Text>
      </Touchable>
    )}
  </SaleBlock>
);

/**
 * Without `edit`, both the tick box and the icon beside the total disappear. The tick box takes
 * the estate's name as its label for screen readers, with null turned into undefined because the
 * prop doesn't accept null.
 */
const Head = ({ order, edit }: Pick<SaleLineProps, 'order' | 'edit'>) => (
  <>
    <View style={styles.head}>
      {edit && (
        <Touchable
          role="checkbox"
          aria-checked={edit.isKept}
          aria-label={order.houseName ?? undefined}
          onPress={edit.onKeep}
          style={styles.tick}
        >
          <Tick on={edit.isKept} />
        </Touchable>
      )}
      <View style={styles.estate}>
        <Text style={styles.name}>{order.houseName}</Text>
        <Text style={styles.small}>{order.houseAddress}</Text>
        <View style={styles.total}>
          <Text style={[styles.small, styles.totalName]}>本次总计可结</Text>
          <Total amount={order.currentSettlementPrice} />
          {edit && (
            <PressableIcon
              icon={AppImages.stateMenteditImg}
              label="修改本次总计可结"
              size={scaleSize(32)}
              onPress={edit.onChangeTotal}
            />
          )}
        </View>
      </View>
    </View>
    <SeparatorLine />
  </>
);

/**
 * `fold` has an automatic left margin so that it stays on the right even if nothing is rendered
 * before it, where `space-between` would put a lone child on the left. `estate` and `totalName`
 * take up the free width, which pushes the total to the right edge.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), padding: scaleSize(24) },
  /** Enlarges the tick's touch area without taking up space. */
  tick: { padding: scaleSize(24), margin: -scaleSize(24) },
  estate: { flex: 1, gap: scaleSize(8) },
  name: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(40),
    fontWeight: '500',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  small: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  total: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  totalName: { flex: 1 },
  tools: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  fold: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  foldText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  icon: { width: scaleSize(32), height: scaleSize(32) },
  change: {
    height: scaleSize(80),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(8),
    borderWidth: pixelRatio(1),
    borderColor: THEME_COLOR,
    borderRadius: scaleSize(8),
  },
  changeText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
});
