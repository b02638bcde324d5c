// Browsers don't say, and working it out would slow every start.
export const modelName = null;
export const osVersion = null;
