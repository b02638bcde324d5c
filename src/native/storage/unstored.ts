/** Phones follow what the plan's answers say about storing them, and listen to every answer alike. */
export const unstored = (_moved: () => void) => ({});
