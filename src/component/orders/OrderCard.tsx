/*
 * Turns an order into the rows, tag and stamp of a `RecordCard`. Grants decide first how much of
 * the customer's phone number may appear, then the order's state decides whether the card is
 * greyed, and its kind which labels and numbers it gets. Rows whose condition fails are passed as
 * `false`, so the list keeps a fixed order whatever is left out.
 */
import { RecordCard } from '@/component/records/RecordCard';
import { useGrants } from '@/core/grants';
import { OrderKind } from '@/data/estateOperation/codes';
import { amountOf } from '@/utils/amounts';
import { yuan } from '@/utils/format';
import type { OrderState } from '@/utils/orderStatus';
import { maskPhones } from '@/utils/RegularUtil';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { OrderPeople } from './OrderPeople';

type Text = string | null;

/** The fields of an order that its card shows. */
interface OrderFacts {
  estateName?: Text;
  estateAddress?: Text;
  customName?: Text;
  customPhone?: Text;
  userName?: Text;
  userPhone?: Text;
  storeName?: Text;
  cooperativeCompanyName?: Text;
  reportNum?: Text;
  subscribeNum?: Text;
  expectArriveTime?: Text;
  takeLookTime?: Text;
  subscribeTime?: Text;
  draftTime?: Text;
  finishedSaleTime?: Text;
  commission?: number | null;
  money?: number | null;
  checkRemark?: Text;
}

/**
 * The picked props go to `RecordCard` unchanged, through `others`.
 */
interface OrderCardProps extends Pick<Parameters<typeof RecordCard>[0], 'actions' | 'onPress' | 'children'> {
  order: OrderFacts;
  kind: OrderKind;
  /** Undefined for an unknown status. */
  state?: OrderState;
  /** Shows the customer and the agent in separate boxes, for users who check orders. */
  isCheck?: boolean;
  /**
   * Matters only for rejected orders, as no other order passes a reason to the card.
   */
  hidesReason?: boolean;
  /** Colour of the customer's name and phone number. Halted orders don't use it. */
  customerColor?: string;
}

/**
 * Both lists are indexed by `OrderKind`, so their order must follow the enum's values. Index 1,
 * for example, gives '带看门店' here and '带看人' below.
 */
const storeLabels = ['报备门店', '带看门店', '成交门店', '成交门店', '成交门店'];
const agentLabels = ['报备人', '带看人', '成交人', '经纪人', '经纪人'];

/** Stamps on the cards of halted orders, by `end`. */
export const stamps = {
  rejected: '驳回',
  invalid: '无效',
  withdrawing: '退单中',
  withdrawn: '已退单',
} as const;

/**
 * Gives `false` instead of a row if `amountOf` finds no amount, so the card doesn't show an empty
 * one.
 */
const amountRow = (label: string, amount?: number | null) =>
  !!amountOf(amount) && { label, value: yuan(amount) };

/** An order in a list. Halted orders are greyed and stamped. */
export function OrderCard(props: OrderCardProps) {
  const { order, kind, state, isCheck, hidesReason, customerColor, ...others } = props;
  const granted = useGrants();
  // Masking comes before the check for showing: a user with both grants sees the masked number.
  const phone = granted('desensitizationCustomerPhoneList')
    ? maskPhones(order.customPhone)
    : order.customPhone;
  // Undefined means that the user may not see the number, and '' that there is none. `OrderPeople`
  // treats the two differently, so they must not be merged. The '客源' row drops both and shows the
  // name alone.
  const shownPhone = granted('showCustomerPhoneList') ? (phone ?? '') : undefined;
  // Unset for an unknown status and for an order that isn't halted. If set, it greys the card,
  // selects the stamp and turns off the coloured texts. Only 'invalid' also passes 'struck'.
  const end = state?.end;
  return (
    <RecordCard
      title={order.estateName}
      tag={state}
      muted={end === 'invalid' ? 'struck' : !!end}
      stamp={end && stamps[end]}
      rejectReason={end === 'rejected' && !hidesReason ? (order.checkRemark ?? '') : undefined}
      rows={[
        isCheck && (
          <OrderPeople
            customer={{ name: order.customName, phone: shownPhone }}
            agent={{ name: order.userName, phone: order.userPhone, label: agentLabels[kind] }}
            muted={!!end}
          />
        ),
        { label: '报备单号', value: order.reportNum, copy: true },
        kind >= OrderKind.subscribe && { label: '认购编号', value: order.subscribeNum, copy: true },
        !isCheck && {
          label: '客源',
          value: [order.customName, shownPhone].filter(Boolean).join(' '),
          lines: 2,
          color: end ? undefined : customerColor,
        },
        !!order.expectArriveTime && { label: '预计到访时间', value: order.expectArriveTime },
        !!order.takeLookTime && { label: '带看时间', value: order.takeLookTime },
        !!order.subscribeTime && { label: '认购时间', value: order.subscribeTime },
        !!order.draftTime && { label: '草网签时间', value: order.draftTime },
        !!order.finishedSaleTime && { label: '成销时间', value: order.finishedSaleTime },
        amountRow('成交佣金', order.commission),
        amountRow('成交GMV', order.money),
        { label: '楼盘地址', value: order.estateAddress, lines: 2 },
        { label: storeLabels[kind] ?? '', value: order.storeName, lines: 3 },
        {
          label: '代理商渠道',
          value: order.cooperativeCompanyName,
          lines: 3,
          color: end ? undefined : TEXT_COLOR.TEXT_BLUE_VII_COLOR,
          grant: 'stateMentShowCompanyName',
        },
      ]}
      {...others}
    />
  );
}
