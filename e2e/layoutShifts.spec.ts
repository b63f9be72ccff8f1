/*
 * Checks that the parts of a page stay in place while they load one by one, and that the logout
 * button doesn't depend on the menu. Inside the browser, fetch is wrapped to spread out the
 * requests, while an observer collects vertical moves in an array. The test reads that array
 * through its handle once loading has ended.
 */
import { type App, expect, test } from './app.ts';

/** Pages that load several parts. */
const openings: [account: string, page: string, open: (app: App) => Promise<unknown>][] = [
  ['agent', '我的', (app) => app.tab('我的').click()],
  ['agent', '意见反馈', (app) => app.goTo('Feedback')],
];

interface LayoutShift extends PerformanceEntry {
  sources: { node: Node | null; previousRect: DOMRect; currentRect: DOMRect }[];
}

for (const [account, name, open] of openings)
  test(`nothing moves for ${account} while the page ${name} loads`, async ({ app, page }) => {
    await app.open(account);
    // Returns a handle to the live array, so that jsonValue at the end also contains the moves
    // added later.
    const moves = await page.evaluateHandle(() => {
      const { fetch } = globalThis;
      let last: Promise<unknown> = Promise.resolve();
      // Sends one request after the other, so that the responses arrive one by one.
      globalThis.fetch = async (...request) => {
        // Adds 150 ms to a shared queue. Three requests made at once are sent after about 150, 300
        // and 450 ms.
        last = last.then(() => new Promise((done) => setTimeout(done, 150)));
        await last;
        return fetch(...request);
      };
      const found: string[] = [];
      new PerformanceObserver((list) => {
        for (const { sources } of list.getEntries() as LayoutShift[])
          for (const { node, previousRect, currentRect } of sources) {
            const by = Math.round(currentRect.top - previousRect.top);
            // Moves that round to 0, such as 0.4 px, and purely horizontal ones are not recorded.
            if (by) found.push(`${node?.textContent}: ${by} px`);
          }
      }).observe({ type: 'layout-shift' });
      return found;
    });
    await open(app);
    // Some parts send their requests only after others have loaded.
    for (let turn = 0; turn < 3; turn += 1) await app.settle();
    expect(await moves.jsonValue()).toEqual([]);
  });

test('the logout doesn’t wait for a menu that fails to come', async ({ app, backend }) => {
  await app.open('agent');
  // This response is not released, so the button has to appear without it.
  backend.intercept('/my/getMenu', { isHeld: true });
  await app.tab('我的').click();
  await expect(app.button('退出登录')).toBeVisible({ timeout: 6000 });
});
