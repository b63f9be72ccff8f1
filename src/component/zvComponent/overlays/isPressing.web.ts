let isDown = false;
const note = ({ type }: PointerEvent) => {
  isDown = type === 'pointerdown';
};
for (const type of ['pointerdown', 'pointerup', 'pointercancel'] as const) addEventListener(type, note, true);

/** A finger is on the screen. A browser drops its press as soon as something lies over what it touches. */
export const isPressing = () => isDown;
