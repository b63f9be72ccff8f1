import { type App, expect, test } from './app.ts';

const ROWS = '/gallery/rows';
const skeleton = (app: App) => app.page.getByRole('progressbar', { name: '加载中' });
const scrollDown = async (app: App) => {
  await app.page.mouse.move(180, 600);
  await app.page.mouse.wheel(0, 20_000);
};

/** Scrolls through the whole list and notes every row in its place, so that a row that comes twice counts twice. */
async function readRows(app: App) {
  const places = new Map<number, string>();
  await app.page.mouse.move(180, 600);
  await app.page.mouse.wheel(0, -20_000);
  for (let isEnd = false; !isEnd; ) {
    await app.page.waitForTimeout(100);
    const { rows, end } = await app.page.evaluate(() => {
      const titles = [...document.querySelectorAll('[dir=auto]')].filter(({ textContent }) =>
        /^(住宅|公寓|别墅)\d+号$/.test(textContent ?? ''),
      );
      let list = titles[0] as Element;
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement as Element;
      return {
        rows: titles.map((title) => ({
          place: Math.round(title.getBoundingClientRect().top + list.scrollTop),
          title: title.textContent ?? '',
        })),
        end: list.scrollTop + list.clientHeight >= list.scrollHeight - 1,
      };
    });
    for (const { place, title } of rows) places.set(place, title);
    isEnd = end;
    await app.page.mouse.wheel(0, 500);
  }
  return [...places].sort(([a], [b]) => a - b).map(([, title]) => title);
}

const firstRows = (count: number) =>
  Array.from({ length: count }, (_, i) => `${['住宅', '公寓', '别墅'][i % 3]}${Math.floor(i / 3) + 1}号`);

test('a list loads page by page to its end', async ({ app }) => {
  app.backend.disturb(ROWS, { delay: 1000 });
  await app.openGallery('lists');
  await expect(skeleton(app)).toBeVisible();
  await expect(app.text('住宅1号')).toBeVisible();
  await expect(skeleton(app)).toBeHidden();

  app.backend.disturb(ROWS, { delay: 1000 });
  await scrollDown(app);
  await expect(app.text('数据加载中…')).toBeVisible();
  await expect(async () => {
    await scrollDown(app);
    await expect(app.text('已加载全部数据')).toBeInViewport({ timeout: 500 });
  }).toPass();
  expect(await readRows(app)).toEqual(firstRows(75));
});

test('a failed page is asked for again by a tap', async ({ app }) => {
  app.backend.disturb(ROWS, { status: 500 });
  await app.openGallery('lists');
  await app.text('加载失败，暂无获取相关数据').click();
  await expect(app.text('住宅1号')).toBeVisible();

  app.backend.disturb(ROWS, { status: 500 });
  await scrollDown(app);
  await expect(app.text('点击重新加载')).toBeInViewport();
  await expect(app.text('住宅4号')).toBeInViewport();
  await app.text('点击重新加载').click();
  await expect(app.text('公寓4号')).toBeVisible();
  // Reading to the end loads the other pages.
  expect((await readRows(app)).slice(0, 20)).toEqual(firstRows(20));
});

test('a late answer to the old filter leaves the new list alone', async ({ app, page }) => {
  await app.openGallery('lists');
  await expect(app.text('住宅1号')).toBeVisible();
  const late = page.waitForResponse((response) => response.request().postData()?.includes('公寓') ?? false);
  app.backend.disturb(ROWS, { delay: 1000 });
  await page.getByRole('button', { name: '公寓' }).click();
  await page.getByRole('button', { name: '别墅' }).click();
  await expect(app.text('别墅1号')).toBeVisible();
  await late;
  await page.waitForTimeout(200);
  await expect(app.text('别墅1号')).toBeVisible();
  await expect(app.text('公寓1号')).toBeHidden();

  await page.getByRole('button', { name: '商铺' }).click();
  await expect(app.text('空空如也，暂无数据')).toBeVisible();
});

test('pulling a list down reloads it, also with a mouse', async ({ app, page }) => {
  await app.openGallery('lists');
  await expect(app.text('住宅1号')).toBeVisible();
  const calls = () => app.backend.calls.filter(({ path }) => path === ROWS).length;

  const touch = await page.context().newCDPSession(page);
  const drag = async (from: number, to: number) => {
    const touchAt = (type: 'touchStart' | 'touchMove', y: number) =>
      touch.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 180, y }] });
    await touchAt('touchStart', from);
    for (let step = 1; step <= 10; step += 1) await touchAt('touchMove', from + ((to - from) * step) / 10);
  };
  await drag(300, 560);
  await expect(app.text('松开刷新数据')).toBeVisible();
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect.poll(calls).toBe(2);
  await expect(app.text('住宅1号')).toBeVisible();

  await page.mouse.move(180, 300);
  await page.mouse.down();
  await page.mouse.move(180, 360, { steps: 5 });
  await expect(app.text('下拉刷新数据')).toBeVisible();
  await page.mouse.move(180, 560, { steps: 5 });
  await page.mouse.move(180, 340, { steps: 5 });
  await expect(app.text('松开取消刷新')).toBeVisible();
  await page.mouse.up();
  expect(calls()).toBe(2);
  await app.drag([180, 300], [180, 560]);
  await expect.poll(calls).toBe(3);
});

test('a pull while the list loads does nothing', async ({ app, page }) => {
  app.backend.disturb(ROWS, { delay: 1000 });
  await app.openGallery('lists');
  await expect(skeleton(app)).toBeVisible();
  await page.mouse.move(180, 300);
  await page.mouse.down();
  await page.mouse.move(180, 560, { steps: 5 });
  await expect(app.text('住宅1号')).toBeVisible();
  await page.mouse.up();
  await page.waitForTimeout(400);
  expect(app.backend.calls.filter(({ path }) => path === ROWS)).toHaveLength(1);
  const { y } = (await app.text('住宅1号').boundingBox()) ?? { y: 0 };
  await app.drag([180, 300], [180, 560]);
  await expect.poll(() => app.backend.calls.filter(({ path }) => path === ROWS).length).toBe(2);
  await expect.poll(async () => (await app.text('住宅1号').boundingBox())?.y).toBe(y);
});

test('the bar below a header stays in sight while the rows scroll', async ({ app }) => {
  await app.openGallery('lists');
  await app.text('弹性列表').click();
  await expect(app.text('别墅1号')).toBeVisible();
  await scrollDown(app);
  await expect(app.text('别墅1号')).not.toBeInViewport();
  await expect(app.text(/^区域.*排序$/)).toBeInViewport();
});
