/** On phones, a press continues even if something covers it. */
export const isPressing = () => false;
