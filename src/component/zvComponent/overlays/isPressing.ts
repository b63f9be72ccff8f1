/** Not needed on phones: a press continues even if something covers its target. */
export const isPressing = () => false;
