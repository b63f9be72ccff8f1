/*
 * Merges the exports of five modules and one further function into a single object; equal names
 * would overwrite silently.
 */
import * as codeTexts from './codeTexts';
import * as format from './format';
import * as orderStatus from './orderStatus';
import { getPageNumFromName } from './pageCodes';
import * as statusFlow from './statusFlow';
import * as timing from './timing';

export const Utils = {
  ...format,
  ...codeTexts,
  ...orderStatus,
  ...statusFlow,
  ...timing,
  getPageNumFromName,
};
