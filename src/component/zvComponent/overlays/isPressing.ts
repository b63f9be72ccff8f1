/** On a phone a press goes on under whatever comes to lie over it. */
export const isPressing = () => false;
