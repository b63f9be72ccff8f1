/*
 * Logs the scrolls and clicks that follow a tap on the button beside 复访信息(1), each with the
 * milliseconds since the listeners were added. They capture, because scroll events of elements
 * don't bubble, and the console handler forwards only SCROLL and CLICK lines. Nothing is asserted.
 */
import { test } from './app.ts';
test('guard', async ({ app, page, backend }) => {
  await app.open('auditor');
  const revisit = backend.records.revisits.find(({ status }) => status === 'pending')!;
  await page.evaluate(() => {
    const from = Date.now();
    document.addEventListener('scroll', (e) => { const t = e.target as HTMLElement; console.log('SCROLL', Date.now()-from, t.className?.slice?.(0,50), t.scrollTop, t.scrollLeft, t.scrollHeight, (t.textContent??'').slice(0,30)); }, true);
    document.addEventListener('click', () => console.log('CLICK', Date.now()-from), true);
  });
  page.on('console', (m) => /SCROLL|CLICK/.test(m.text()) && console.log(m.text()));
  await page.evaluate((p) => zvhm.NavigationService.goPage(p as never, 'EstateTakeLookPage'), { id: revisit.takeLook.id, reportId: revisit.takeLook.report.id });
  await app.text('复访信息(1)').locator('xpath=../..').getByRole('button').click();
  await page.waitForTimeout(1500);
});
