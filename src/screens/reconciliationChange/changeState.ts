/*
 * Translates the status codes of changes into the audit states shared with orders, so labels and
 * colours are defined in one place.
 */
import { changeCodes } from '@/data/reconciliationChange/lists';
import { auditCodes, auditStates, type OrderState } from '@/utils/orderStatus';

const pending = auditStates[auditCodes.pending];

/**
 * A missing status is looked up as 0; any code without an entry falls back to `pending`.
 */
const states: Record<number, OrderState | undefined> = {
  [changeCodes.pending]: pending,
  [changeCodes.passed]: auditStates[auditCodes.passed],
  [changeCodes.rejected]: auditStates[auditCodes.rejected],
  [changeCodes.invalid]: auditStates[auditCodes.invalid],
};

/** Returns the label and colours of a change's status. */
export const changeState = (status?: number) => states[status ?? 0] ?? pending;
