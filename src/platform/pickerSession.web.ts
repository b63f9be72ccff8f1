/** A browser's page stays while a file is chosen. */
export const filesAwaited = {
  isSet: () => false,
  clear: () => undefined,
  during: <Choice>(choose: () => Promise<Choice>): Promise<Choice | undefined> => choose(),
};
