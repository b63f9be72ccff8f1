/** Always false: only the browser version needs to know whether a finger is down. */
export const isPressing = () => false;
