/** What looks right on a page and yet fails under a finger. */
import { allIn, type Box } from './boxes.ts';
import type { Phone } from './phones.ts';

/** The views that Android lets touches through, by the style or the prop `pointerEvents`. */
const PASSING = ['View', 'RCTScrollView'];

export function trapsOf(screen: Box, { os }: Phone): string[] {
  const traps: string[] = [];
  const canType = allIn(screen).some(({ type }) => type === 'TextInput');

  function look(box: Box, scrollers: Box[]) {
    if (box.isHidden || box.style.display === 'none') return;
    const { type, style, scrolls, source } = box;
    const props = box.view?.props ?? {};
    const passes = props.pointerEvents ?? style.pointerEvents ?? 'auto';
    if (os === 'android' && passes !== 'auto' && !PASSING.includes(type))
      traps.push(`${source}: ${type} takes touches in spite of pointerEvents ${passes}`);

    const moves = scrolls && props.scrollEnabled !== false;
    const outer = scrollers.findLast((other) => other.scrolls === scrolls);
    if (os === 'android' && moves && outer && !props.nestedScrollEnabled)
      traps.push(`${source}: leaves its swipes to ${outer.source}, without nestedScrollEnabled`);

    const keepsTaps = ['handled', 'always'].includes(props.keyboardShouldPersistTaps);
    if (scrolls && canType && !keepsTaps && allIn(box).some(({ press }) => press))
      traps.push(`${source}: the first tap only closes the keyboard, without keyboardShouldPersistTaps`);

    for (const child of box.children) look(child, moves ? [...scrollers, box] : scrollers);
  }

  look(screen, []);
  return [...new Set(traps)];
}
