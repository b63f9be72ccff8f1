/*
 * Edits an agency in the app while the test changes the same record directly in the backend, in
 * place of a second person. First the two change different fields and both changes stay; then they
 * change the same field and the user has to decide.
 */
import { type App, expect, test } from './app.ts';
import { tapFor } from './people.ts';

const button = ({ page }: App, name: string) => page.getByRole('button', { name, exact: true });
const field = ({ page }: App, name: string) => page.getByRole('textbox', { name, exact: true });

test('two people change an agency: each saves only what he changed, and sees what the other did', async ({
  app,
  backend,
}) => {
  const agency = backend.records.agencies.find(({ isValid }) => isValid);
  if (!agency) throw new Error('no agency');
  await app.open('operator');
  await app.page.evaluate(
    (id) => zvhm.NavigationService.goPage({ id }, 'CooperativeCompanyDetail'),
    agency.id,
  );
  await button(app, '编辑').click();
  await field(app, '备注').fill('年底前结清');

  const accounts = [{ bankCode: '农业银行', bankName: '晴川', bankNumber: '6228', isDefault: true }];
  // Happens while the form is open, so the form still holds the former accounts and contact.
  Object.assign(agency, { accounts, contactName: '周静' });
  await button(app, '保存').click();
  await expect(app.text('年底前结清')).toBeVisible();
  expect(agency).toMatchObject({ remarks: '年底前结清', contactName: '周静', accounts });

  await tapFor(button(app, '编辑'), field(app, '备注'));
  await field(app, '备注').fill('已结清');
  agency.remarks = '尚欠一期';
  await button(app, '保存').click();
  await expect(app.text('数据已更新，请确认后再提交')).toBeVisible();
  await expect(app.text('他人已改为：尚欠一期')).toBeVisible();
  await app.text('确定').click();
  // The first attempt only showed the conflict and stored nothing. Saving again after the message
  // overwrites the other's remark.
  expect(agency.remarks).toBe('尚欠一期');
  await button(app, '保存').click();
  await expect(app.text('已结清')).toBeVisible();
});
