// Browsers don't tell, and guessing would cost time at every start.
export const modelName = null;
export const osVersion = null;
