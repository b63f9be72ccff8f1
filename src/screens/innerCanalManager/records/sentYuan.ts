import type { Amount } from '@/state/estateOperation/types';
import { checkIsEmptyString } from '@/utils/format';

/** An amount just as the backend has sent it. Empty without one. */
export const sentYuan = (amount?: Amount) => (checkIsEmptyString(amount) ? '' : `¥${amount}`);
