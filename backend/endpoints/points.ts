/*
 * Runs the points activity: daily sign-in, the prize wheel, exchanging points for products and
 * verifying the exchange codes. Actions append entries to `signIns`, `draws` and `exchanges`; no
 * handler writes a balance, they read it through `pointsOf`. Whatever earns or spends points
 * passes `requirePlayer` first, while the views of a user's own points need only `requireOwner`.
 * An exchange starts without a verification and gets one later from an account that holds the
 * grant and has a store.
 */
import { randomInt } from 'node:crypto';
import type { PointsExchangeRecord } from '../../src/data/pointsActivity/types.ts';
import { roleMap } from '../../src/utils/authority.ts';
import { storesOf } from '../access.ts';
import type { Account } from '../accounts.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { picture } from '../pictures.ts';
import {
  centsOf,
  type Exchange,
  exchangeCode,
  hasEnvelope,
  orderPoints,
  pointsFlow,
  pointsOf,
  signedDays,
  signInPoints,
  userAction,
  wheel,
} from '../records/points.ts';
import type { Records } from '../records.ts';
import { dateTime, day } from '../time.ts';
import { requireOwner } from './cashOut.ts';

/**
 * The last reward is read from `signInPoints`, but the seventh day is fixed in the text. The two
 * agree only while the array has seven entries.
 */
const SIGN_IN_RULE = `1. 每日可签到一次，签到即得积分。
2. 连续签到，奖励逐日增加；自第七天起，每天可得${signInPoints.at(-1)}积分。
3. 中断签到后，连续天数重新计算。
4. 积分可用于兑换商品和参与大转盘抽奖。`;

const WHEEL_RULE = `1. 每人每天可抽奖一次，每次消耗${wheel.price}积分。
2. 中奖积分即时到账，可在“积分明细”中查看。
3. 抽奖消耗的积分不予退还。`;

const takesPart = ({ role }: Account) => role === roleMap.agent || role === roleMap.superManager;

/** Throws if the user can't take part in the points activity. */
function requirePlayer(call: Call) {
  requireOwner(call);
  if (!takesPart(call.account)) throw new ApiError('您暂时无法参与该活动');
  if (call.records.banned.has(call.account)) throw new ApiError('您已被管理员封禁，暂时无法参与门店活动');
}

function findProduct({ records, body }: Call) {
  const product = records.products.find(({ id }) => id === body.awardId);
  if (!product) throw new ApiError('商品不存在或已下架');
  return product;
}

/**
 * True as soon as the limit is reached: with a limit of 2, the second exchange passes and the
 * third is refused. Exchanges count whether or not they have been verified.
 */
const isOverLimit = (
  { exchanges }: Records,
  account: Account,
  { id, limit }: { id: string; limit: number },
) =>
  exchanges.filter((exchange) => exchange.account === account && exchange.product.id === id).length >= limit;

/**
 * Compares text, so a draw's `time` must begin with the date in the format that `day` returns.
 */
const drewToday = ({ draws }: Records, account: Account) =>
  draws.some((draw) => draw.account === account && draw.time.startsWith(day(Date.now())));

/**
 * Takes the records first and returns a function for one exchange, so that it fits `paginate` and
 * `map`. Status 2 means verified and 1 still open. The store is looked up through the account at
 * the time of the request, so the name follows a user who changes stores.
 */
const exchangeReply =
  ({ stores }: Records) =>
  ({ id, account, time, product, code, verification }: Exchange): PointsExchangeRecord => ({
    id,
    awardImgUrl: product.imageUrl,
    awardName: product.name,
    exchangeCode: code,
    operateTime: time,
    userName: account.name,
    userPhone: account.phone,
    storeName: stores.find((store) => store.id === account.storeId)?.name,
    status: verification ? 2 : 1,
    verifyUserName: verification?.account.name,
    verifyTime: verification?.time,
  });

/**
 * Compares times as text, which is right only while all of them share one format that runs from
 * the year down.
 */
const latestFirst = (a: { time: string }, b: { time: string }) => b.time.localeCompare(a.time);

/**
 * Serves both the preview and the verification itself. It doesn't look at an existing
 * verification: the preview shows such an exchange with status 2, and the handler that verifies
 * has to refuse it.
 */
function findExchange(call: Call) {
  requireGrant(call, 'pointsAwardConfirmEntrance');
  if (storesOf(call.records, call.account).length === 0) throw new ApiError('您还没有绑定门店');
  const exchange = call.records.exchanges.find(({ code }) => code === call.body.code);
  if (!exchange) throw new ApiError('兑换码不存在，请核对后重试');
  return exchange;
}

export const pointsEndpoints: EndpointTable = {
  'POST /activity/getActivityMain': ({ account }) => ({
    activityName: takesPart(account) ? '注册领红包 积分兑黄金' : null,
    imageUrl: picture('festival', 'banner'),
    chargeOff: true,
  }),

  'POST /activity/point/app/detail': (call) => {
    requireOwner(call);
    const { records, account } = call;
    const isPlaying = takesPart(account);
    const { isTodaySignIn, count } = signedDays(records, account);
    // The `isAble` flags depend on the role alone. A ban is reported separately in `isUserBanned`,
    // and `requirePlayer` enforces it on each action. Money is kept in cents, so 150 goes out as
    // 1.5.
    return {
      account: centsOf(records, account) / 100,
      point: pointsOf(records, account),
      isAbleSignIn: isPlaying,
      isAbleWrorkFlow: isPlaying,
      isAbleExChange: isPlaying,
      isAbleTurnPlate: isPlaying,
      isAbleRegister: isPlaying,
      isCollarMoney: !hasEnvelope(records, account),
      isUserBanned: records.banned.has(account),
      signInVO: {
        isTodaySignIn,
        signInContinueDay: count,
        signInRule: SIGN_IN_RULE,
        signInDayList: signInPoints.map((point, index) => ({ day: index + 1, point })),
      },
      flowVO: {
        reportPoint: orderPoints.report,
        takeLookPoint: orderPoints.takeLook,
        subscribePoint: orderPoints.subscription,
      },
      turnPlateVO: { imageUrl: picture('festival', 'wheel') },
    };
  },

  'POST /activity/point/sign/in': (call) => {
    requirePlayer(call);
    const { records, account } = call;
    const { isTodaySignIn, count } = signedDays(records, account);
    if (isTodaySignIn) throw new ApiError('今日已签到，请明天再来');
    // `count` serves as the index, capped at the last entry. With seven entries, a count of 0
    // takes the first reward, and a count of 9 takes index 6, as does every longer streak.
    const point = signInPoints[Math.min(count, signInPoints.length - 1)] as number;
    records.signIns.push({ ...userAction(account), point });
    return { point };
  },

  'POST /activity/point/app/flow': (call) => {
    requireOwner(call);
    return paginate(pointsFlow(call.records, call.account), call.body, ({ isSpent, ...flow }) => ({
      ...flow,
      useType: isSpent ? 2 : 1,
    }));
  },

  'POST /activity/point/app/award/page': ({ records, body }) =>
    paginate(records.products, body, ({ id, name, imageUrl, price }) => ({
      awardId: id,
      awardName: name,
      awardImgUrl: imageUrl,
      integral: price,
    })),
  'POST /activity/point/app/exchange/Detail': (call) => {
    requireOwner(call);
    const { records, account } = call;
    const product = findProduct(call);
    return {
      imageUrl: product.imageUrl,
      prizeName: product.name,
      prizePoint: product.price,
      remark: product.remark,
      isOverLimit: isOverLimit(records, account, product),
      stock: product.stock,
      restPoint: pointsOf(records, account),
    };
  },
  'POST /activity/point/app/exchange': (call) => {
    requirePlayer(call);
    const { records, account, body } = call;
    const product = findProduct(call);
    // All checks come before the first change, so a refused exchange leaves stock and points as
    // they were. The handler has no `await`, so no other request can run between the stock check
    // and the decrement.
    if (isOverLimit(records, account, product)) throw new ApiError('您已达到该商品的兑换上限');
    if (product.stock === 0) throw new ApiError('该商品已兑完');
    if (product.price > pointsOf(records, account)) throw new ApiError('积分不足');
    product.stock -= 1;
    const code = exchangeCode(records.exchanges);
    // The price is copied, so a later change of the product's price doesn't alter this entry. The
    // product itself is a reference, so its name and picture in `exchangeReply` stay current.
    records.exchanges.push({
      ...userAction(account),
      product,
      price: product.price,
      cityCode: body.cityCode,
      code,
      verification: null,
    });
    return { code };
  },
  'POST /activity/point/app/exchange/list': (call) => {
    requireOwner(call);
    const own = call.records.exchanges.filter(({ account }) => account === call.account).sort(latestFirst);
    return paginate(own, call.body, exchangeReply(call.records));
  },

  'POST /activity/point/app/turnPlate/detail': (call) => {
    requireOwner(call);
    const { records, account } = call;
    return {
      list: wheel.prizes.map((integral) => ({ integral })),
      lotteryIntegral: wheel.price,
      restPoint: pointsOf(records, account),
      isTodayTurn: drewToday(records, account),
      remark: WHEEL_RULE,
    };
  },
  'POST /activity/point/app/turnPlate': (call) => {
    requirePlayer(call);
    const { records, account } = call;
    if (drewToday(records, account)) throw new ApiError('今天抽奖机会已用完，请明天再来');
    // The balance must cover the price before the draw; a prize can't be used to pay for it.
    if (wheel.price > pointsOf(records, account)) throw new ApiError('积分不足');
    // `randomInt(n)` gives 0 to n - 1 with equal chance, so a prize that is listed twice in
    // `wheel.prizes` is twice as likely.
    const point = wheel.prizes[randomInt(wheel.prizes.length)] as number;
    records.draws.push({ ...userAction(account), price: wheel.price, point });
    return { point };
  },
  'POST /activity/point/app/turnPlate/record': (call) => {
    requireOwner(call);
    const own = call.records.draws.filter(({ account }) => account === call.account).sort(latestFirst);
    return paginate(own, call.body, ({ id, time, point }) => ({
      id,
      activityName: '幸运大转盘',
      operateTime: time,
      point,
    }));
  },

  'POST /activity/point/app/award/verify/page': (call) => {
    requireGrant(call, 'pointsAwardConfirmEntrance');
    const { records, account, body } = call;
    const word = body.searchText?.trim() ?? '';
    const replyOf = exchangeReply(records);
    // A user without stores gets an empty page here, not the error of `findExchange`. Status 2
    // selects verified exchanges and any other value the open ones. The search runs after the
    // mapping because the store name exists only in the reply; an empty word matches everything.
    const found = records.exchanges
      .filter(
        ({ cityCode, verification }) =>
          storesOf(records, account).length > 0 &&
          cityCode === body.cityCode &&
          !!verification === (body.status === 2),
      )
      .sort(latestFirst)
      .map(replyOf)
      .filter(({ userName, userPhone, storeName, exchangeCode }) =>
        [userName, userPhone, storeName, exchangeCode].some((text) => text?.includes(word)),
      );
    return paginate(found, body);
  },
  'POST /activity/point/app/exchange/verify/confirm': (call) =>
    exchangeReply(call.records)(findExchange(call)),
  'POST /activity/point/app/award/verify': (call) => {
    const exchange = findExchange(call);
    // Keeps the first verification: a second attempt would otherwise overwrite who handed out the
    // product and when.
    if (exchange.verification) throw new ApiError('该兑换码已核销，请勿重复操作');
    exchange.verification = { account: call.account, time: dateTime(Date.now()) };
  },
};
