import type { Amount } from '@/utils/amounts';
import { checkIsEmptyString, yuan } from '@/utils/format';

/** Like `yuan`, but returns '' if the backend has sent no amount. */
export const sentYuan = (amount?: Amount) => (checkIsEmptyString(amount) ? '' : yuan(amount));
