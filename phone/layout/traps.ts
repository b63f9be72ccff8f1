/** What looks right on a page and yet fails under a finger. */
import { allIn, type Box } from './boxes.ts';
import type { Phone } from './phones.ts';

/** The views that let touches through on Android, where the others don't know `pointerEvents`. */
const PASSING = ['View', 'RCTScrollView'];
/** How many points of a view are touched in each direction. */
const TOUCHES = 5;

const meantFor = ({ view, style }: Box) => view?.props.pointerEvents ?? style.pointerEvents ?? 'auto';
const passesOnAndroid = (box: Box) => (PASSING.includes(box.type) ? meantFor(box) : 'auto');

/** The views below a finger, the innermost first, if `passes` tells how each lets touches through. */
function touched(box: Box, x: number, y: number, passes: (box: Box) => string): Box[] {
  const { style, isHidden, scrolls, children } = box;
  const isInside = x >= box.x && x < box.x + box.width && y >= box.y && y < box.y + box.height;
  const isClipped = style.overflow === 'hidden' || !!scrolls;
  if (isHidden || style.display === 'none' || passes(box) === 'none' || (isClipped && !isInside)) return [];
  if (passes(box) !== 'box-only')
    for (const child of [...children].reverse()) {
      const inner = touched(child, x, y, passes);
      if (inner.length > 0) return [...inner, box];
    }
  return isInside && passes(box) !== 'box-none' ? [box] : [];
}

const answers = ({ press, scrolls, type }: Box) =>
  !!press || !!scrolls || type === 'TextInput' || type === 'WebView';

/** What a view takes touches from that are meant to go through it. */
function robbedBy({ x, y, width, height }: Box, screen: Box) {
  for (let row = 0.5; row < TOUCHES; row++)
    for (let column = 0.5; column < TOUCHES; column++) {
      const at = [x + (width * column) / TOUCHES, y + (height * row) / TOUCHES] as const;
      const meant = touched(screen, ...at, meantFor).find(answers);
      if (meant && meant !== touched(screen, ...at, passesOnAndroid).find(answers)) return meant;
    }
  return undefined;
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

    const holdsButtons = () => allIn(box).some((inner) => inner.press && canBeTouched(inner));
    if (scrolls && canType && keyboardShouldPersistTaps === 'never' && holdsButtons())
      traps.push(`${source}: the first tap only closes the keyboard, without keyboardShouldPersistTaps`);

    for (const child of box.children) look(child, [...parents, box]);
  }

  look(screen, []);
  return [...new Set(traps)];
}
