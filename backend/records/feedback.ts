/*
 * Defines the feedback record and a fixed list of types.
 */
import type { Account } from '../accounts.ts';

export interface Feedback {
  account: Account;
  time: string;
  typeList: string[];
  description: string;
  pictureList: string[];
}

/**
 * Ids come from position, starting at `feedback-type-1`, so inserting or reordering entries shifts
 * them.
 */
export const feedbackTypes = [
  '功能异常',
  '页面卡顿',
  '数据有误',
  '登录问题',
  '体验建议',
  '新增功能',
  '其他问题',
].map((type, index) => ({ id: `feedback-type-${index + 1}`, type }));
