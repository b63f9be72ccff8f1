/*
 * Tests the completeness checks of the company form as plain functions, without rendering a page.
 * Each table starts from complete data and changes little, so a failing row points to one rule.
 */
import { isFilled } from '@/component/forms/validation';
import { emptyCompanyForm } from '@/data/partner/company/form';
import type { CompanyAccount } from '@/data/partner/company/types';
import { areAccountsFilled } from './accountsSchema';
import { areFactsFilled } from './factsSchema';
import { papersSchema } from './papersSchema';

/**
 * Complete texts, but no region: the test below adds it.
 */
const facts = {
  ...emptyCompanyForm,
  name: '禾邻',
  legalPersonName: '钱学文',
  invoiceHead: '禾邻',
  taxpayersNo: '91320500MA1X00017K',
  legalPersonMobile: '13900000001',
  idCardSn: '32050219850101123X',
  address: '平江路66号',
};

// The columns after the name are the changed texts, the region's additions, isShowArea,
// isShowTradeArea and the expected result. The flags matter: with only a city, the form is
// complete if both are false, but not if the trade area is shown.
test.each([
  ['no rows below the city', {}, {}, false, false, true],
  ['the trade area is missing', {}, {}, false, true, false],
  ['an area is all there is', {}, { areaName: '姑苏区' }, true, false, true],
  ['the area is missing', {}, { tradeAreaName: '观前' }, true, true, false],
  ['a text is empty', { taxpayersNo: '' }, {}, false, false, false],
  ['a text of blanks', { address: '  ' }, {}, false, false, false],
])('basic data of a company: %s', (_, changes, region, isShowArea, isShowTradeArea, expected) => {
  // The region always has its city, so a row needs to give only the lower levels.
  const form = { ...facts, ...changes, region: { cityName: '苏州市', ...region } };
  expect(areFactsFilled(form, { isShowArea, isShowTradeArea })).toBe(expected);
});

const account = { account: '6228', accountName: '禾邻' };

// A type of '3' is a text on purpose in these rows, which covers the conversion to a number. The
// two bank accounts differ only in cityCode, so the missing city alone explains the first one's
// result.
test.each<[string, CompanyAccount[], boolean]>([
  ['Alipay needs no bank', [{ ...account, type: 1 }], true],
  ['a number of blanks', [{ ...account, account: '  ', type: 1 }], false],
  ['a kind that is not chosen', [{ ...account, type: 0 }], false],
  ['a bank account without its city', [{ ...account, type: '3', bank: '苏州银行', isDefault: 0 }], false],
  ['a bank account', [{ ...account, type: '3', bank: '苏州银行', cityCode: '320500', isDefault: 0 }], true],
  [
    'one of two without a number',
    [
      { ...account, type: 1 },
      { type: 2, accountName: '王' },
    ],
    false,
  ],
])('accounts: %s', (_, accounts, expected) => {
  expect(areAccountsFilled(accounts)).toBe(expected);
});

test('the business licence and the bank account certificate are required', () => {
  // The two checks below differ only in corporateAccountImg, so it must be what completes the
  // form. The contract is left as it is in the empty form and doesn't prevent completion.
  const form = { ...emptyCompanyForm, businessLicense: '/1.png', idCardImg: '/2.png' };
  expect(isFilled(papersSchema, form)).toBe(false);
  expect(isFilled(papersSchema, { ...form, corporateAccountImg: '/3.png' })).toBe(true);
});
