/** The back ends' codes for what several pages treat in a way of its own. */
export const EMERGENCY_ROOMS = '303';
export const MENTAL_HEALTH = '12';
