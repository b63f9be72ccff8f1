import { type App, expect, test } from './app.ts';

const heading = ({ page }: App, name: string) => page.getByRole('heading', { name, exact: true });
const openEstate = ({ page }: App, id: string) =>
  page.evaluate((estate) => zvhm.NavigationService.goPage({ id: estate }, 'HouseDetail'), id);

test('a new commission policy stands in the catalogue and in the log', async ({ app, page }) => {
  await app.open('operator');
  const estate = app.backend.records.estates[0];
  if (!estate) throw new Error('no estate');
  await openEstate(app, estate.id);
  await page.getByRole('button', { name: '更多', exact: true }).click();
  await app.text('编辑佣金政策').click();
  const policy = page.getByRole('textbox', { name: '佣金政策' });
  await expect(policy).toHaveValue(estate.commission.text);
  await expect(app.text(estate.commission.effectiveDate.slice(0, 10)).last()).toBeVisible();
  await policy.fill('成交后全额结佣');
  app.backend.disturb('/house/editCommissionPolicy', { delay: 300 });
  await app.text('发布').dblclick();
  await expect(app.toast()).toHaveText('编辑成功');
  await expect(policy).toBeHidden();
  const sent = app.backend.calls.filter(({ path }) => path === '/house/editCommissionPolicy');
  expect(sent.map(({ body }) => body)).toEqual([
    {
      commissionPolicy: '成交后全额结佣',
      commissionPolicyDisclaimers: estate.commission.disclaimer,
      commissionPolicyEffectiveTime: estate.commission.effectiveDate,
      newHouseId: estate.id,
    },
  ]);
  await app.toast().click();
  await expect(app.text('成交后全额结佣')).toBeAttached();

  await page.getByRole('button', { name: '更多', exact: true }).click();
  await app.text('操作日志').click();
  await expect(app.text('【佣金政策】').first()).toHaveCSS('color', 'rgb(51, 125, 224)');
  await expect(app.text('今天')).toHaveCount(1);
});

test('an incentive policy needs a text and a date', async ({ app, page }) => {
  await app.open('operator');
  const id = app.backend.records.estates[0]?.id ?? '';
  const open = (content: string) =>
    page.evaluate(
      ([newHouseId = '', text]) =>
        zvhm.NavigationService.goPage(
          { newHouseId, content: text, isCommissionPolicy: false, callback: () => undefined },
          'HousePolicyEdit',
        ),
      [id, content],
    );
  for (const [content = '', told = ''] of [
    ['', '请填写激励政策'],
    ['每套奖励一千元', '请选择生效日期'],
  ]) {
    await open(content);
    await expect(heading(app, '激励政策 *')).toBeVisible();
    await expect(app.text('免责申明')).toBeHidden();
    await app.text('发布').click();
    await expect(app.toast()).toHaveText(told);
    await app.toast().click();
    await page.goBack();
    await expect(app.text('发布')).toBeHidden();
  }
  expect(app.backend.calls.some(({ path }) => path === '/house/editIncentivePolicy')).toBe(false);
});
