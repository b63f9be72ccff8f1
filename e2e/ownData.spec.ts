/*
 * Checks what the home page shows when answers are late or fail: figures and homes of an earlier
 * choice must disappear, and one failed request for the rights must not log the user out.
 */
import { expect, test } from './app.ts';

test('the home page shows no figures and no homes of another choice', async ({ app, page, backend }) => {
  await app.open('agent');
  const commission = page.getByText('认购业绩').locator('..');
  await expect(commission).toContainText('¥');
  // The delay leaves time to see the "--" that replaces the old figures before the new ones
  // arrive.
  backend.disturb('/dataBoard/store/agent/kanban', { delay: 2000 });
  await page.getByRole('tab', { name: '本月' }).click();
  await expect(commission).toContainText('--');
  await expect(commission).toContainText('¥');

  const homes = page.getByText(/^\d+ 元\/m²$/);
  await expect(homes.first()).toBeAttached();
  backend.disturb('/newHouse/houseList/es', { status: 500 });
  await page.getByRole('button', { name: '价格', exact: true }).click();
  await page.getByRole('radio', { name: '100万以下' }).click();
  await app.text('确定').click();
  await expect(app.text('加载失败，暂无获取相关数据')).toBeInViewport();
  await expect(homes).toHaveCount(0);
});

test('one lost answer about the rights ends no session', async ({ app, page, backend }) => {
  backend.disturb('/login/authority', { status: 500 });
  await app.open('agent');
  await expect(app.text('我的作业')).toBeVisible();
  // Leaves time for a late logout to happen; an immediate check could pass too early.
  await page.waitForTimeout(1500);
  await expect(app.tab('我的')).toBeVisible();
});
