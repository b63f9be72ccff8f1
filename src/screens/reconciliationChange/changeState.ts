import { auditStates, type OrderState } from '@/utils/orderStatus';

/** The statuses of a change are those of a report, counted from 1. */
export const changeState = (status?: number): OrderState | undefined =>
  auditStates[Number(status) - 1] ?? auditStates[0];

export const REJECTED = 3;
