/** Phones respect what the plan's answers say about caching, and can follow the progress of every answer. */
export const unstored = (_moved: () => void) => ({});
