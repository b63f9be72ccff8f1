/*
 * Checks that `companyFormOf` merges a company with its papers and lets the company's own fields
 * win.
 */
import { companyFormOf } from './form';

test('a company is handed in again under its own id, whatever its papers carry', () => {
  // `id` and `name` clash with the company's; `businessLicense` occurs only here.
  const certificateInfo = { id: 'papers-1', businessLicense: '/licence.png', name: '营业执照' };
  const form = companyFormOf({
    companyInfo: { id: 'company-1', name: '晴川置业' } as never,
    certificateInfo,
  });
  expect(form).toMatchObject({ id: 'company-1', name: '晴川置业', businessLicense: '/licence.png' });
});
