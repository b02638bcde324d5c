/** Phones follow what the plan's answers say about storing them. */
export const unstored = {};
