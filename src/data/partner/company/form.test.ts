/*
 * Pins down what companyFormOf and companyBody must preserve when a stored company passes through
 * the form.
 */
import { companyBody, companyFormOf } from './form';

test('a company is resubmitted under its own id, not that of its certificates', () => {
  // `id` and `name` clash with the company's on purpose: spreading this whole record into the form
  // would overwrite both.
  const certificateInfo = { id: 'papers-1', businessLicense: '/licence.png', name: '营业执照' };
  const form = companyFormOf({
    companyInfo: { id: 'company-1', name: '晴川置业' } as never,
    certificateInfo,
  });
  expect(form).toMatchObject({ id: 'company-1', name: '晴川置业', businessLicense: '/licence.png' });
});

test('an account is sent back with all fields it came with', () => {
  // `entryId` isn't declared in CompanyAccount, so picking known fields would lose it.
  const accountInfo = [{ account: '62280001', isDefault: 1, entryId: 7 }];
  expect(companyBody(companyFormOf({ accountInfo } as never)).accountList).toEqual(accountInfo);
});
