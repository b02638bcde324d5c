const nothing = () => () => {};

/** In browsers the window decides. */
export const startOrientationRules = nothing;
export const letPhoneTurn = nothing;
