/** Browsers scroll to a field themselves. */
export const useFieldInView = (_showAll: unknown) => undefined;
