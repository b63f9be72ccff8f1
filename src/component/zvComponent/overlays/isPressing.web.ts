let isDown = false;
const note = ({ type }: PointerEvent) => {
  isDown = type === 'pointerdown';
};
for (const type of ['pointerdown', 'pointerup', 'pointercancel'] as const) addEventListener(type, note, true);

/** Whether a finger or mouse button is down. Browsers cancel a press if something covers its target. */
export const isPressing = () => isDown;
