/*
 * Tests the PDF viewer of a finished Android build in a browser page from which newer functions
 * have been removed. The viewer's script and HTML file are found by their content in the build
 * folder. A route then serves them together with a sample PDF, and a fake bridge plays the app's
 * side by sending the props when the viewer asks. The viewer's messages go to the console, where
 * the test waits for `onShown`.
 */
import { globSync, readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { expect, test } from './app.ts';

const FOLDER = 'dist/android/www.bundle';

/** The Android build's PDF viewer is the HTML file `frame`, which loads the file `script`. */
const [script = ''] = globSync('*.js', { cwd: FOLDER }).filter((name) =>
  readFileSync(`${FOLDER}/${name}`, 'utf8').includes('getDocument'),
);
/**
 * Depends on `script` being found first, because the HTML file is recognised by the script's name
 * in it.
 */
const [frame] = globSync('*.html', { cwd: FOLDER }).filter((name) =>
  readFileSync(`${FOLDER}/${name}`, 'utf8').includes(script),
);

test('a PDF shows in the web view that an old phone came with', async ({ page }) => {
  test.skip(!script, 'Needs the Android version: npm run build android');
  // No server runs at this address. The last part of the URL picks the file, such as `/notes.pdf`
  // for the sample document; other names come from the build folder.
  await page.route('http://phone/*', (route) => {
    const name = basename(route.request().url());
    return route.fulfill({ path: name === 'notes.pdf' ? 'backend/files/notes.pdf' : `${FOLDER}/${name}` });
  });
  // Runs before the page's own scripts, so that they find the functions already gone.
  await page.addInitScript(() => {
    // Functions that version 74 of the web view lacks.
    const lacking: [owner: object, names: string[]][] = [
      [
        globalThis,
        ['structuredClone', 'WeakRef', 'AggregateError', 'CompressionStream', 'DecompressionStream'],
      ],
      [Array.prototype, ['at', 'findLast', 'findLastIndex']],
      [Object.getPrototypeOf(Int8Array.prototype), ['at', 'findLast', 'findLastIndex']],
      [String.prototype, ['at', 'replaceAll']],
      [Object, ['hasOwn']],
      [Promise, ['allSettled', 'any']],
      [Crypto.prototype, ['randomUUID']],
      [Element.prototype, ['replaceChildren']],
    ];
    for (const [owner, names] of lacking) for (const name of names) Reflect.deleteProperty(owner, name);
    // The page's props, sent when it reports `$$dom_ready`.
    const data = { names: ['onProgress', 'onShown', 'onFailure'], props: { url: '/notes.pdf' } };
    // Logs each message before looking at its type, so that the test sees `onShown` too. Only
    // `$$dom_ready` gets an answer.
    const postMessage = (message: string) => {
      console.log(message);
      if (JSON.parse(message).type !== '$$dom_ready') return;
      dispatchEvent(new CustomEvent('$$dom_event', { detail: { type: '$$props', data } }));
    };
    Object.assign(globalThis, { ReactNativeWebView: { postMessage } });
  });
  // Starts listening before the page loads, so that the message can't be missed.
  const shown = page.waitForEvent('console', (message) => message.text().includes('onShown'));
  await page.goto(`http://phone/${frame}`);
  await shown;
  await expect(page.getByRole('img', { name: '第1页' })).toBeVisible();
});
