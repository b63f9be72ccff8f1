import type { ServerRecord } from '@/core/types';

export interface PointsActivityDetail {
  /** The user's cash, in yuan. */
  account?: number | null;
  point?: number | null;
  isAbleSignIn?: boolean;
  /** Whether orders earn points. */
  isAbleWrorkFlow?: boolean;
  isAbleExChange?: boolean;
  isAbleTurnPlate?: boolean;
  /** Whether the activity includes a red envelope for new users. */
  isAbleRegister?: boolean;
  /** Whether the red envelope can be claimed. */
  isCollarMoney?: boolean;
  isUserBanned?: boolean;
  signInVO?: SignIn | null;
  flowVO?: { reportPoint?: number; takeLookPoint?: number; subscribePoint?: number } | null;
  turnPlateVO?: { imageUrl?: string | null } | null;
}

export interface SignIn {
  isTodaySignIn?: boolean;
  /** How many days in a row the user has signed in. */
  signInContinueDay?: number | null;
  signInRule?: string | null;
  signInDayList?: { day?: number | string | null; point?: number | null }[] | null;
}

export interface PointsProduct {
  awardId: string;
  awardName?: string | null;
  awardImgUrl?: string | null;
  /** The price in points. */
  integral?: number | null;
}

export interface PointsExchangeDetail {
  imageUrl?: string | null;
  prizeName?: string | null;
  prizePoint?: number | string | null;
  remark?: string | null;
  /** Whether the user has reached the limit per person. */
  isOverLimit?: boolean;
  stock?: number | string | null;
  /** The user's points. */
  restPoint?: number | string | null;
}

export interface LuckWheelDetail {
  /** The wheel's prizes clockwise, in points. */
  list?: { integral: number | string }[] | null;
  /** The points that a draw costs. */
  lotteryIntegral?: number | string | null;
  restPoint?: number | string | null;
  isTodayTurn?: boolean;
  remark?: string | null;
}

export interface RegisterReward {
  /** In yuan. */
  money?: number | null;
  integral?: number | null;
}

export interface PointsFlowRecord {
  id: string;
  typeName?: string | null;
  operateTime?: string | null;
  point?: number | null;
  /** 1 points earned, 2 points spent. */
  useType?: number;
}

export interface PointsExchangeRecord {
  id: string;
  awardImgUrl?: string | null;
  awardName?: string | null;
  exchangeCode?: string | null;
  operateTime?: string | null;
  /** The name of the user who exchanged points for the product. */
  userName?: string | null;
  userPhone?: string | null;
  storeName?: string | null;
  /** 1 not handed out yet, 2 handed out. */
  status?: number;
  verifyUserName?: string | null;
  verifyTime?: string | null;
}

export interface LuckWheelRecord {
  id: string;
  activityName?: string | null;
  operateTime?: string | null;
  point?: number | null;
}

export interface CashoutRecord {
  id: string;
  withdrawalTypeDes?: string | null;
  /** In yuan. */
  balance?: number | null;
  withdrawalTime?: string | null;
  /** 0 refused, 1 paid, otherwise pending. */
  withdrawalStatus?: number;
  withdrawalStatusDes?: string | null;
}

/** The bound payment account. It is sent back to the backend unchanged. */
export interface PayAccount extends ServerRecord {
  accountName?: string | null;
}

/** The user's data from the payment service. */
export interface PayUser extends ServerRecord {
  externalUserId?: string | null;
  nickName?: string | null;
}
