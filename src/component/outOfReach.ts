/** Does nothing on phones, whose screen readers scroll to hidden views by themselves. */
export const outOfReach = (_isOut: boolean) => undefined;
