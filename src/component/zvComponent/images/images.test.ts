/*
 * Checks the encoded drawings of both picture sets for broken markup. Each source is searched for
 * base64 SVG, which is decoded and passed to `fault`, and the errors are gathered by key so that
 * one run reports them all. The import of `features` has to stay, since it adds pictures to
 * AppImages.
 */
import './features';
import { AppImages, KitImages } from './index';

const TAG = /<(\/?)(\w+)((?: +[\w-]+="[^"<]*")*) *(\/?)>/g;

/** Returns a drawing's first error. Browsers tolerate some errors that make phones show no picture. */
function fault(svg: string): string | undefined {
  const open: string[] = [];
  for (const [tag, closing, name = '', attributes = '', empty] of svg.matchAll(TAG)) {
    const names = [...attributes.matchAll(/ ([\w-]+)=/g)].map(([, attribute]) => attribute);
    if (new Set(names).size < names.length) return `attribute given twice: ${tag}`;
    if (closing && open.pop() !== name) return `closes nothing: ${tag}`;
    if (!closing && !empty) open.push(name);
  }
  if (open.length > 0) return `never closed: ${open}`;
  if (/[<>]/.test(svg.replace(TAG, ''))) return `no tag: ${svg.replace(TAG, '')}`;
  // TAG accepts ">" inside a value, so a colour pair left unresolved, such as "#FFAE5E>#FF6A1A",
  // is caught only here.
  return /NaN|undefined|"#[^"]*>|<text/.exec(svg)?.[0];
}

test('every picture is a whole, well-formed drawing', () => {
  const faults: Record<string, string> = {};
  let drawings = 0;
  for (const [key, source] of Object.entries({ ...AppImages, ...KitImages })) {
    const [, base64] = /svg\+xml;base64,([^"]+)/.exec(JSON.stringify(source)) ?? [];
    if (!base64) continue;
    drawings++;
    const found = fault(atob(base64));
    if (found) faults[key] = found;
  }
  expect(faults).toEqual({});
  // Without a minimum, a search pattern that matched nothing would let the test pass.
  expect(drawings).toBeGreaterThan(480);
});

test('a picture keeps its source, so that an image view does not load it again', () => {
  expect(AppImages.defaultAvatar).toBe(AppImages.defaultAvatar);
});
