/** Always false, as only browsers cancel a press when something covers the pressed button. */
export const isPressing = () => false;
