/** A note without words: beside a note the filter keeps to the end of its bar. */
export const filterAtEnd = <></>;
