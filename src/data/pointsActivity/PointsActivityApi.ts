/*
 * Declares the requests of a city's points activity: its details and products, sign-in, exchanges,
 * the luck wheel, and cash withdrawals to a bound payment account. Nearly all entries are
 * functions that `postTo` builds from a path and, where needed, options about the response or the
 * effect of the request. Two entries call `post` themselves, one to adjust the answer and one
 * because it has no parameters. No state is kept here; `actions.ts` loads three of the answers
 * into the store. When a store hands out a product, the same exchange code serves to look up the
 * exchange and then to mark it.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { post, postTo } from '@/core/api';
import type { Paging } from '@/core/lists/pagedList';
import type { PageResult } from '@/core/types';
import type {
  CashoutRecord,
  LuckWheelDetail,
  LuckWheelRecord,
  PayAccount,
  PayUser,
  PointsActivityDetail,
  PointsExchangeDetail,
  PointsExchangeRecord,
  PointsFlowRecord,
  PointsProduct,
  RegisterReward,
} from './types';

/**
 * Intersected with the other parameters of a request, such as `awardId` or `Paging`, so that the
 * compiler demands a `userId` wherever a request concerns one user's points, cash or account.
 */
interface Owner {
  userId: string;
}

/**
 * The whole page may be null or undefined, not just its rows, so callers must check the result
 * before they read from it.
 */
type Page<Row> = PageResult<Row> | null | undefined;

/**
 * Has no `userId`, unlike the lists of a user's own records, because the city selects the rows.
 * `status` is required and has no value for "both", so one request covers either the waiting
 * products or those handed out.
 */
interface ExchangeQuery extends Paging {
  searchText: string;
  cityCode: string;
  /** 1 not handed out yet, 2 handed out. */
  status: 1 | 2;
}

/** A city's points activity. */
export interface ActivityOption {
  /** Empty if the user can't take part. */
  activityName?: string | null;
  imageUrl?: string | null;
  /** Whether stores can hand out products that were bought with points. */
  chargeOff?: boolean;
}

/**
 * Requests that alter points, cash or the bound account carry `changes: 'points'`, and a new one
 * of that kind needs it too. In `sets`, `award: 'code'` points to the parameter that tells one
 * award from another, while null stands where no parameter is named. `codes` lists response fields
 * that the types declare as numbers.
 */
export const PointsActivityApi = {
  /** Silent, since the page `MinePage` works without the activity. */
  pointActivityMain: async (params: { cityCode: string; roleCode: string }) => {
    const activity = await post<ActivityOption | null>(ApiPaths.POINT_ACTIVITY_MAIN, params, {
      silent: true,
    });
    // A null answer passes through, as there is nothing to copy. Otherwise `chargeOff` comes after
    // the spread, so that the boolean replaces the optional value: an answer without the field
    // gets `chargeOff: false`.
    return activity && { ...activity, chargeOff: !!activity.chargeOff };
  },
  pointActivityDetail: postTo<Owner & { cityCode: string }, PointsActivityDetail | null | undefined>(
    ApiPaths.POINT_ACTIVITY_DETAIL,
  ),
  pointActivityProductList: postTo<Paging, Page<PointsProduct>>(ApiPaths.POINT_ACTIVITY_PRODUCT_LIST),
  // Wrapped in a function so that the request is sent at each call and not once when the module
  // loads. Both the answer and its `point` may be missing, so callers can't count on a number.
  pointActivitySignIn: () =>
    post<{ point?: number } | null | undefined>(ApiPaths.POINT_ACTIVITY_SIGN_IN, null, {
      changes: 'points',
      sets: { signIn: null },
    }),

  pointActivityExchangeDetail: postTo<Owner & { awardId: string }, PointsExchangeDetail | null | undefined>(
    ApiPaths.POINT_ACTIVITY_EXCHANGE_DETAIL,
  ),
  pointActivityExchange: postTo<
    Owner & { awardId: string; cityCode: string },
    { code?: string } | null | undefined
  >(ApiPaths.POINT_ACTIVITY_EXCHANGE, { changes: 'points', creates: '兑换', identifiedBy: 'awardId' }),

  pointActivityTurnPlateDetail: postTo<Owner, LuckWheelDetail | null | undefined>(
    ApiPaths.POINT_ACTIVITY_TURN_PLATE_DETAIL,
  ),
  pointActivityTurnPlate: postTo<Owner, { point?: number } | null | undefined>(
    ApiPaths.POINT_ACTIVITY_TURN_PLATE,
    { codes: ['point'], changes: 'points', sets: { wheel: null } },
  ),

  pointActivityFlowList: postTo<Owner & Paging, Page<PointsFlowRecord>>(ApiPaths.POINT_ACTIVITY_FLOW_LIST, {
    codes: ['useType'],
  }),
  pointActivityExchangeList: postTo<Owner & Paging, Page<PointsExchangeRecord>>(
    ApiPaths.POINT_ACTIVITY_EXCHANGE_LIST,
  ),
  pointActivityTurnPlateList: postTo<Owner & Paging, Page<LuckWheelRecord>>(
    ApiPaths.POINT_ACTIVITY_TURN_PLATE_LIST,
  ),

  /** Products that users in a city bought with points, for stores to hand out. */
  pointActivityAwardList: postTo<ExchangeQuery, Page<PointsExchangeRecord>>(
    ApiPaths.POINT_ACTIVITY_AWARD_LIST,
  ),
  /** Looks up an exchange by its code, without handing out the product. */
  pointActivityAwardConfirm: postTo<{ code: string }, PointsExchangeRecord | null | undefined>(
    ApiPaths.POINT_ACTIVITY_AWARD_CONFIRM,
  ),
  /** Marks the product as handed out. */
  pointActivityAwardVerify: postTo<{ code: string }>(ApiPaths.POINT_ACTIVITY_AWARD_VERIFY, {
    changes: 'points',
    sets: { award: 'code' },
  }),

  pointActivityEnvelopesRegisterTrans: postTo<Owner, RegisterReward | null | undefined>(
    ApiPaths.POINT_ACTIVITY_ENVELOPES_REGISTER_TRANS,
    { changes: 'points', sets: { reward: null } },
  ),
  pointActivityEnvelopesAccountDetail: postTo<Owner & { accountType: 1 }, PayAccount | null | undefined>(
    ApiPaths.POINT_ACTIVITY_ENVELOPES_ACCOUNT_DETAIL,
  ),
  /** Resolves with the user's cash, in yuan. */
  pointActivityEnvelopesBalance: postTo<Owner, number | null | undefined>(
    ApiPaths.POINT_ACTIVITY_ENVELOPES_BALANCE,
  ),
  pointActivityEnvelopesWithdrawal: postTo<
    PayAccount & Owner & { title: string; payeeName: string; transAmount: string }
  >(ApiPaths.POINT_ACTIVITY_ENVELOPES_WITHDRAWAL, { changes: 'points', creates: '提现申请' }),
  pointActivityEnvelopesWithdrawalList: postTo<Owner & Paging, Page<CashoutRecord>>(
    ApiPaths.POINT_ACTIVITY_ENVELOPES_WITHDRAWAL_LIST,
  ),
  getAlipayAccountInfo: postTo<{ authCode: string }, PayUser | null | undefined>(
    ApiPaths.GET_ALIPAY_ACCOUNT_INFO,
  ),
  pointActivityEnvelopesBindAgentAccount: postTo<
    PayUser & Owner & { accountName: string; accountId: string; accountType: 1 }
  >(ApiPaths.POINT_ACTIVITY_ENVELOPES_BIND_AGENT_ACCOUNT, { changes: 'points', sets: { account: null } }),
  pointActivityEnvelopesUnboundAgentAccount: postTo<PayAccount & Owner>(
    ApiPaths.POINT_ACTIVITY_ENVELOPES_UNBOUND_AGENT_ACCOUNT,
    { changes: 'points', sets: { account: null } },
  ),
};
