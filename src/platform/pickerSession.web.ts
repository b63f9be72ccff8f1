/** A browser keeps the page running while a file is chosen. */
export const pickerSession = {
  isSet: () => false,
  clear: () => undefined,
  during: <Choice>(choose: () => Promise<Choice>): Promise<Choice | undefined> => choose(),
};
