/*
 * Derives display texts and the handed-out state from exchange records.
 */
import type { PointsExchangeRecord } from '@/data/pointsActivity/types';

export const known = (text: string | null | undefined) => text || '暂无数据';

export const isHandedOut = ({ status }: PointsExchangeRecord) => status === 2;

/**
 * Without a name, phone 123 gives "暂无数据-123"; without a phone, the dash is dropped too.
 */
export const agentOf = ({ userName, userPhone }: PointsExchangeRecord) =>
  known(userName) + (userPhone ? `-${userPhone}` : '');
