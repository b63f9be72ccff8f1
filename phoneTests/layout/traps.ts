/** Finds what looks right on a page but fails when touched. */
import { allIn, type Box } from './boxes.ts';
import { textOf } from './faults.ts';
import type { Phone } from './phones.ts';

/** The only views that support `pointerEvents` on Android. */
const PASSING = ['View', 'RCTScrollView'];
/** How many points are tested along a view's width, and along its height. */
const TOUCHES = 5;

/** Whether a view is a `DoubleTapGuard`, which disappears after a moment. */
const isShield = ({ source }: Box) => source.includes('/DoubleTapGuard.tsx');

const meantFor = (box: Box) =>
  isShield(box) ? 'none' : (box.view?.props.pointerEvents ?? box.style.pointerEvents ?? 'auto');
const passesOnAndroid = (box: Box) => (PASSING.includes(box.type) ? meantFor(box) : 'auto');

/** A view's `zIndex`. A modal counts as above everything. */
const layerOf = ({ type, style }: Box) =>
  type === 'Modal' ? Number.POSITIVE_INFINITY : Number(style.zIndex) || 0;

/** The views below a finger, innermost first. `passes` returns a view's `pointerEvents`. */
function touched(box: Box, x: number, y: number, passes: (box: Box) => string): Box[] {
  const { style, scrolls, scrolled, children } = box;
  const isInside = x >= box.x && x < box.x + box.width && y >= box.y && y < box.y + box.height;
  const isClipped = style.overflow === 'hidden' || !!scrolls;
  if (style.display === 'none' || passes(box) === 'none' || (isClipped && !isInside)) return [];
  const above = [...children].reverse();
  if (above.some(layerOf)) above.sort((one, other) => layerOf(other) - layerOf(one));
  if (passes(box) !== 'box-only')
    for (const child of above) {
      const inner = touched(child, x + scrolled[0], y + scrolled[1], passes);
      if (inner.length > 0) return [...inner, box];
    }
  return isInside && passes(box) !== 'box-none' ? [box] : [];
}

const answers = ({ press, scrolls, type }: Box) =>
  !!press || !!scrolls || type === 'TextInput' || type === 'WebView';

/** Returns a control whose touches this view wrongly takes. */
function robbedBy({ x, y, width, height }: Box, screen: Box) {
  for (let row = 0.5; row < TOUCHES; row++)
    for (let column = 0.5; column < TOUCHES; column++) {
      const at = [x + (width * column) / TOUCHES, y + (height * row) / TOUCHES] as const;
      const meant = touched(screen, ...at, meantFor).find(answers);
      if (meant && meant !== touched(screen, ...at, passesOnAndroid).find(answers)) return meant;
    }
  return undefined;
}

/** Scrolls a view's parents until the view is in their middle, or as near as possible. */
function scrollIntoView(box: Box, parents: Box[]) {
  for (const parent of parents) {
    const [content] = parent.children;
    if (!parent.scrolls || !content) continue;
    const offset = (side: 'x' | 'y', size: 'width' | 'height') => {
      const wanted = box[side] + box[size] / 2 - parent[side] - parent[size] / 2;
      const least = Math.min(0, content[side] - parent[side]);
      const most = least + Math.max(0, content[size] - parent[size]);
      return parent.scrolls === side ? Math.max(least, Math.min(wanted, most)) : 0;
    };
    parent.scrolled = [offset('x', 'width'), offset('y', 'height')];
  }
}

/** Whether a view contains a dialog, sheet or toast, which cover the rest on purpose. */
const isLayer = (box: Box) => allIn(box).some(({ view }) => /dialog|alert/.test(view?.props.role));

/** The view that keeps a control from being touched, even after scrolling to the control. */
function coverOf(box: Box, parents: Box[], screen: Box) {
  const own = new Set([...parents, box]);
  const hit = (passes: (other: Box) => string) => {
    let [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
    for (const { scrolled } of parents) [x, y] = [x - scrolled[0], y - scrolled[1]];
    return touched(screen, x, y, passes);
  };
  if (hit(meantFor).includes(box)) return undefined;
  scrollIntoView(box, parents);
  const isVisible = hit((other) => (own.has(other) ? meantFor(other) : 'none')).includes(box);
  const found = hit(meantFor);
  for (const parent of parents) parent.scrolled = [0, 0];
  const above = found.findLast((other) => !own.has(other));
  return isVisible && above && !found.includes(box) && !isLayer(above) ? found[0] : undefined;
}

export function trapsOf(screen: Box, { os }: Phone): string[] {
  const traps: string[] = [];
  const canBeTouched = (box: Box) =>
    touched(screen, box.x + box.width / 2, box.y + box.height / 2, meantFor).includes(box);
  const canType = allIn(screen).some((box) => box.type === 'TextInput' && canBeTouched(box));

  function look(box: Box, parents: Box[]) {
    if (box.isHidden || box.style.display === 'none') return;
    const { type, scrolls, source } = box;
    if (os === 'android' && meantFor(box) !== passesOnAndroid(box)) {
      const robbed = robbedBy(box, screen);
      if (robbed)
        traps.push(`${source}: takes the touches of ${robbed.source}: ${type} has no pointerEvents`);
    }

    const moves = (other: Box) => other.scrolls === scrolls && other.view?.props.scrollEnabled !== false;
    const outer = parents.findLast(moves);
    const { nestedScrollEnabled, keyboardShouldPersistTaps = 'never' } = box.view?.props ?? {};
    if (os === 'android' && scrolls && moves(box) && outer && !nestedScrollEnabled)
      traps.push(`${source}: leaves its swipes to ${outer.source}, without nestedScrollEnabled`);

    // An iPhone decodes a picture at its scaled size if the picture itself is scaled, but not if a parent is.
    if (os === 'ios' && type.endsWith('ExpoImage') && /"scale"/.test(JSON.stringify(box.style.transform)))
      traps.push(`${source}: keeps no more pixels than it shows when scaled by its own transform`);

    const holdsButtons = () => allIn(box).some((inner) => inner.press && canBeTouched(inner));
    if (scrolls && canType && keyboardShouldPersistTaps === 'never' && holdsButtons())
      traps.push(`${source}: the first tap only closes the keyboard, without keyboardShouldPersistTaps`);

    const isField = type === 'TextInput' && box.view?.props.editable !== false;
    // Skips buttons without content, such as backdrops: they lie behind other views on purpose.
    if ((box.press && box.children.length > 0) || isField) {
      const cover = coverOf(box, parents, screen);
      if (cover) traps.push(`${source}: "${box.press?.label ?? textOf(box)}" lies under ${cover.source}`);
    }

    for (const child of box.children) look(child, [...parents, box]);
  }

  look(screen, []);
  return [...new Set(traps)];
}
