/*
 * Searches for estates, stores, orders and people, and checks what is found, suggested, remembered
 * or dropped. The estate tests mostly rename two records in the backend first and then open the
 * search page, so that a short text matches a known pair. Where the order of responses matters, a
 * test holds one back with `intercept`, lets the app go on, and releases it later. The last tests
 * walk through other pages' search fields, with blanks or differently written phone numbers.
 */
import type { Page } from '@playwright/test';
import { type App, expect, test } from './app.ts';

const ESTATES = '/newHouse/houseList/es';

const searchField = (page: Page) => page.getByPlaceholder('搜索楼盘');
const house = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openSearch(app: App, page: Page) {
  await app.open('agent');
  await page.getByRole('button', { name: '搜索楼盘' }).click();
}

/** Gives two estates similar names. Of these, only 天空Tower二期 has homes with three rooms. */
function nameEstates({ backend }: App) {
  // The records are changed in place, so this has to run before the app searches for the names.
  const estates = backend.records.estates.filter(({ cityCode, isShown }) => cityCode === '320500' && isShown);
  // `every` and `some` with opposite conditions divide the estates, so the two can't be the same
  // one. An estate without any house types counts as small.
  const [small, large] = [
    estates.find(({ houseTypes }) => houseTypes.every(({ rooms }) => rooms !== 3)),
    estates.find(({ houseTypes }) => houseTypes.some(({ rooms }) => rooms === 3)),
  ];
  if (!small || !large) throw new Error('no such estates');
  small.name = '天空Tower(一期)';
  large.name = '天空Tower二期';
}

test('names that match are found while typing, and the chosen one is remembered', async ({ app, page }) => {
  nameEstates(app);
  await openSearch(app, page);
  await searchField(page).fill('tower');
  const found = house(page, '天空Tower(一期)');
  // Only the matching part has its own colour, so it must be an element with exactly this text.
  // The search was for "tower", which shows that case doesn't matter.
  await expect(found.getByText('Tower', { exact: true })).toHaveCSS('color', 'rgb(255, 96, 16)');
  await found.click();
  await page.goBack();
  await app.text('取消').click();

  await page.getByRole('button', { name: '搜索楼盘' }).click();
  await expect(searchField(page)).toHaveValue('');
  await expect(app.text('搜索历史')).toBeVisible();
  // Users can't type ASCII punctuation, but can edit a former search that contains some.
  await house(page, '天空Tower(一期)').click();
  await page.getByRole('search').last().click();
  await searchField(page).press('End');
  await searchField(page).press('Backspace');
  await expect(searchField(page)).toHaveValue('天空Tower(一期');
  await searchField(page).fill('');
  await page.getByRole('button', { name: '清空搜索历史' }).click();
  await expect(app.text('搜索历史')).toBeHidden();
});

test('where nothing is found, other estates are recommended', async ({ app, page }) => {
  await openSearch(app, page);
  await searchField(page).fill('没有');
  await searchField(page).press('End');
  // Types key by key, unlike `fill`. The full-width comma stays and the ASCII bracket is dropped.
  await page.keyboard.type('，(');
  await expect(searchField(page)).toHaveValue('没有，');
  await searchField(page).press('Enter');
  await expect(app.text('抱歉，没有找到“没有，”相关信息')).toBeVisible();
  await expect(app.text('为您推荐新房房源')).toBeVisible();
  await expect(page.getByRole('button', { name: '元/m²' }).first()).toBeVisible();
});

test('a text that is still being composed stays in the field', async ({ app, page }) => {
  await openSearch(app, page);
  await searchField(page).click();
  const keyboard = await page.context().newCDPSession(page);
  // The second text contains an ASCII apostrophe. It must survive while the composition is open,
  // although such characters are dropped when typed directly.
  for (const text of ['tian', "tian'kong"]) {
    const selectionStart = text.length;
    await keyboard.send('Input.imeSetComposition', { text, selectionStart, selectionEnd: selectionStart });
  }
  await expect(searchField(page)).toHaveValue("tian'kong");
  await keyboard.send('Input.insertText', { text: '天空' });
  await expect(searchField(page)).toHaveValue('天空');
});

test('filters narrow the results until the list is left', async ({ app, page }) => {
  nameEstates(app);
  await openSearch(app, page);
  await searchField(page).fill('Tower');
  await expect(house(page, '天空Tower(一期)')).toBeVisible();
  await searchField(page).press('Enter');
  // The pattern wants m² after the name, so buttons that show just a name aren't counted.
  await expect(house(page, /天空Tower.*m²/)).toHaveCount(2);

  await page.getByRole('button', { name: '户型' }).last().click();
  await page.getByRole('radio', { name: '3室' }).click();
  await app.text('确定').click();
  await expect(house(page, /天空Tower.*m²/)).toHaveCount(1);

  // Back on the search page, the suggestions ignore the filters.
  await app.back();
  for (const name of ['天空Tower(一期)', '天空Tower二期']) {
    await expect(app.button(name)).toBeVisible();
  }
  await searchField(page).press('Enter');
  await expect(house(page, /天空Tower.*m²/)).toHaveCount(2);
  await expect(page.getByRole('button', { name: '户型' }).last()).toBeVisible();
});

test('a filter finds homes without any text', async ({ app, page }) => {
  nameEstates(app);
  await openSearch(app, page);
  await searchField(page).press('Enter');
  await expect(app.text('为您推荐新房房源')).toBeVisible();
  await page.getByRole('button', { name: '户型' }).last().click();
  await page.getByRole('radio', { name: '3室' }).click();
  await app.text('确定').click();
  await expect(app.text('为您推荐新房房源')).toBeHidden();
  await expect(house(page, /m²/).last()).toBeVisible();
  // The request carries an empty text along with the room filter, so the filter alone has found
  // these homes.
  expect(app.requestsTo(ESTATES).at(-1)).toMatchObject({ searchText: '', room: 3 });

  // Once the user types a text, the homes found by the filter alone disappear.
  await app.back();
  // With the response held, nothing new can replace the old homes. If they are gone, it is because
  // the text was typed.
  const late = app.backend.intercept(ESTATES, { isHeld: true });
  await searchField(page).fill('二期');
  // Waits until the search has left the app, so that the next check sees the state between request
  // and response.
  await expect.poll(() => app.requestsTo(ESTATES).at(-1)?.searchText).toBe('二期');
  await expect(house(page, /期$/)).toHaveCount(0);
  await app.releaseResponse(late);
  await expect(house(page, '天空Tower二期')).toBeVisible();
});

test('a late response to another text is dropped', async ({ app, page }) => {
  nameEstates(app);
  await openSearch(app, page);
  const late = app.backend.intercept(ESTATES, {
    isHeld: true,
    // Only the search for the first text is held. The one for the second is answered at once and
    // overtakes it.
    when: ({ searchText }) => searchText === '一期',
  });
  await searchField(page).fill('一期');
  // Without this wait, the second text could replace the first before any request for it was sent,
  // and there would be no late response.
  await expect.poll(() => app.backend.calls.at(-1)?.path).toBe(ESTATES);
  await searchField(page).fill('二期');
  await expect(house(page, '天空Tower二期')).toBeVisible();
  await app.releaseResponse(late);
  await expect(house(page, '天空Tower二期')).toBeVisible();
  await expect(house(page, '天空Tower(一期)')).toBeHidden();
});

test('a keyword without results is shown in every picker, without the blanks around it', async ({
  app,
  page,
}) => {
  await app.open('manager');
  const nobody = () => undefined;
  for (const [route, params] of [
    ['SellingChangeSelectList', { tabIndex: 0, tabText: '佣金追加' }],
    ['StateMentSelectList', {}],
    ['CreateStateMent', {}],
    ['ReportEstateList', { selectEstateList: nobody }],
    ['ReportCustomerList', { selectCustomer: nobody }],
    ['ChooseNewHouseList', { title: '楼盘' }],
    ['CustomerAgent', {}],
    ['ChannelSpecialist', {}],
  ] as const) {
    // The round trip through JSON leaves out functions, so `{ selectCustomer: nobody }` becomes
    // `{}`.
    await app.goTo(route, JSON.parse(JSON.stringify(params)));
    const search = page.getByRole('textbox').locator('visible=true').last();
    // The blanks at both ends must go, but the one in the middle belongs to the keyword: the
    // message quotes "火 星".
    await search.fill(' 火 星 ');
    await search.press('Enter');
    await expect(app.text('抱歉，没有找到“火 星”相关信息'), route).toBeVisible();
    await page.goBack();
    // The message has to disappear before the next round, or it could pass for the next picker's
    // own.
    await expect(app.text('抱歉，没有找到“火 星”相关信息')).toBeHidden();
  }
});

test('blanks around a keyword are ignored', async ({ app, page }) => {
  await app.open('manager');
  const [order] = app.backend.records.corrections;
  await app.goTo('StoreMain');
  const store = app.backend.records.companies[0]?.name ?? '';
  await page.getByRole('button', { name: '搜索' }).click();
  await page.getByRole('textbox').last().fill(` ${store} `);
  await page.keyboard.press('Enter');
  await expect(app.text(store).first()).toBeVisible();
  await expect(app.text('已加载全部数据').locator('visible=true')).toBeVisible();

  await app.goTo('ErrorCorrectionList', { title: '项目纠错' });
  await page.getByRole('button', { name: '搜索' }).last().click();
  await page.getByPlaceholder('楼盘名称、楼盘地址、纠错编号').fill(` ${order?.number} `);
  await page.keyboard.press('Enter');
  // The order's number is unique enough to leave a single entry, although it was typed with blanks
  // around it.
  await expect(app.text(/^JC/)).toHaveCount(1);
});

test('people are found by their number, however it was typed or copied', async ({ app, page }) => {
  await app.open('manager');
  for (const [route, login, tab] of [
    ['ContactList', 'auditor', '姓名'],
    ['ChannelSpecialist', 'outer', undefined],
  ] as const) {
    const { name = '', phone = '' } = app.backend.records.accounts.find((one) => one.login === login) ?? {};
    await app.goTo(route, {});
    if (tab) await app.pageTab(tab).click();
    const field = page.getByRole('textbox').locator('visible=true').last();
    // Splits the number after three and seven digits: 12345678901 becomes "123 4567 8901" and "+86
    // 123-4567-8901".
    for (const typed of [
      phone.replace(/^(...)(....)/, '$1 $2 '),
      phone.replace(/^(...)(....)/, '+86 $1-$2-'),
    ]) {
      // First searches for something that matches nobody, so that the name disappears. Otherwise a
      // result from the round before could satisfy the last check.
      await field.fill('没有这个人');
      await field.press('Enter');
      await expect(app.text(name)).toBeHidden();
      await field.fill(typed);
      await field.press('Enter');
      await expect(app.text(name), `${route} ${typed}`).toBeVisible();
    }
  }
});
