const nothing = () => () => {};

/** Browsers turn as their window does. */
export const startOrientationRules = nothing;
export const letPhoneTurn = nothing;
