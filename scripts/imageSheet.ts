/**
 * Renders all built-in pictures with their names: `node scripts/imageSheet.ts sheet.png [pictures per page]`.
 * Several pages go to sheet-1.png, sheet-2.png and so on.
 */
import { readFileSync } from 'node:fs';
import { registerHooks } from 'node:module';
import { extname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { findChromium } from './chromium.ts';

// Like the app's bundler, resolves imports without extensions, and loads GIFs as image sources.
registerHooks({
  // An import that has an extension passes unchanged. Otherwise a path in `lucide/` gets `.mjs`, a
  // relative one such as `./icons` gets `.ts`, and a package name stays as it is.
  resolve(specifier, context, next) {
    if (extname(specifier) !== '' || specifier.startsWith('node:')) return next(specifier, context);
    const ending = specifier.startsWith('lucide/') ? '.mjs' : specifier.startsWith('.') ? '.ts' : '';
    return next(specifier + ending, context);
  },
  // Turns a GIF into a module whose default export is `{ uri }`, the shape that `cell` reads.
  // `shortCircuit` is required because `next` isn't called.
  load(url, context, next) {
    if (!url.endsWith('.gif')) return next(url, context);
    const uri = `data:image/gif;base64,${readFileSync(fileURLToPath(url), 'base64')}`;
    return { format: 'module', source: `export default ${JSON.stringify({ uri })}`, shortCircuit: true };
  },
});

/**
 * Imported dynamically, because static imports would be loaded before the hooks above are
 * registered.
 */
const { AppImages, KitImages } = await import('../src/component/zvComponent/images/index.ts');
// Must run before the lists are copied below, since a picture added later would be missing from
// the sheet.
await import('../src/component/zvComponent/images/features.ts');

const [target = 'images.png', perPage = '600'] = process.argv.slice(2);
const pictures = [...Object.entries(AppImages), ...Object.entries(KitImages)];

/** Light pictures that the app shows on a dark or coloured background. */
const ON_DARK =
  /^(iconWechat|storeWXIcon|backToTopBg|card(Up|Down|Top)Image|scanImageImage|pointsModalAnimate)$/;

/**
 * Decodes the base64 part and looks for six-digit colours. One other colour, such as #333333,
 * makes the result false, but a picture without any such colour counts as white. GIFs hold binary
 * data, so they are left out.
 */
const isWhite = (uri: string) => {
  const svg = atob(uri.slice(uri.indexOf(',') + 1));
  const colours = svg.match(/#[0-9A-F]{6}/gi) ?? [];
  return !uri.startsWith('data:image/gif') && colours.every((colour) => colour.toUpperCase() === '#FFFFFF');
};

/**
 * A source that is a number has no URI to show, so its cell has only the name.
 */
const cell = ([name, source]: (typeof pictures)[number]) => {
  const uri = typeof source === 'number' ? '' : source.uri;
  return `<figure><div class="${ON_DARK.test(name) || isWhite(uri) ? 'dark' : ''}"><img src="${uri}"></div><figcaption>${name}</figcaption></figure>`;
};

const STYLE = `
  body { margin: 12px; display: flex; flex-wrap: wrap; align-content: start; gap: 10px; font: 11px sans-serif; background: #fff; }
  figure { margin: 0; width: 132px; }
  div { height: 108px; display: flex; align-items: center; justify-content: center; border: 1px solid #eee;
    background: repeating-conic-gradient(#f6f6f6 0 25%, #fff 0 50%) 0 0 / 16px 16px; }
  div.dark { background: repeating-conic-gradient(#555 0 25%, #666 0 50%) 0 0 / 16px 16px; }
  img { max-width: 124px; max-height: 100px; min-width: 48px; }
  figcaption { overflow-wrap: anywhere; text-align: center; height: 28px; color: #333; }`;

const browser = await chromium.launch({ executablePath: findChromium() });
/**
 * Ten cells of 132 points with gaps of 10 take 1410 points, which fits between the margins. The
 * height only sets a minimum, as the screenshot covers the full page.
 */
const page = await browser.newPage({ viewport: { width: 1460, height: 900 }, deviceScaleFactor: 1.5 });
const size = Number(perPage);
for (let start = 0; start < pictures.length; start += size) {
  await page.setContent(
    `<style>${STYLE}</style>${pictures
      .slice(start, start + size)
      .map(cell)
      .join('')}`,
  );
  // With 1300 pictures and 600 per page, `start` is 0, 600 and 1200, which gives the endings -1,
  // -2 and -3. Exactly 600 pictures fit on one page and keep the plain name.
  const file = pictures.length > size ? target.replace('.png', `-${start / size + 1}.png`) : target;
  await page.screenshot({ path: file, fullPage: true });
  console.log(file);
}
await browser.close();
