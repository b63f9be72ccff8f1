/*
 * Checks that turning the phone keeps a PDF at the same spot and redraws its pages for the new
 * width.
 */
import { type App, expect, test } from './app.ts';

/** The page at the top edge, and how much of it has scrolled past. */
const placeIn = ({ page }: App) =>
  page.getByRole('img', { name: /^第\d页$/ }).evaluateAll((pages) => {
    const edge = pages[0]?.parentElement?.parentElement?.getBoundingClientRect().top ?? 0;
    const top = pages.find((drawn) => drawn.getBoundingClientRect().bottom > edge);
    const { top: start = 0, height = 1 } = top?.getBoundingClientRect() ?? {};
    // The place is a fraction of the page's height, so it can be compared across widths: a page
    // 500 high that starts 125 above the edge gives 0.25.
    return `${top?.getAttribute('aria-label')} ${((edge - start) / height).toFixed(2)}`;
  });

test('a contract keeps its place and its sharpness when the phone is turned', async ({ app, page }) => {
  await app.open('operator');
  await app.goTo('CommonPdfPreview', {
    httpPath: `${app.backend.url}/img/files/estate-notes`,
    title: '合同',
  });
  const second = page.getByRole('img', { name: '第2页' });
  await expect(second).toBeVisible();
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 800);
  await app.waitForScrollEnd();
  const place = await placeIn(app);
  expect(place).toMatch(/^第2页/);

  for (const [width, height] of [
    [812, 375],
    [375, 812],
  ] as const) {
    await page.setViewportSize({ width, height });
    // Two canvas pixels per CSS pixel keep the text sharp, so a width of 812 needs 1624.
    await expect.poll(() => second.evaluate((canvas: HTMLCanvasElement) => canvas.width)).toBe(2 * width);
    expect(await placeIn(app)).toBe(place);
  }
});
