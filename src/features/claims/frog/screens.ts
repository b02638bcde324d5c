import type { Screens } from '@/framework/module/FeatureModule';

/** Medicare members and those off the digital platform see their appeals and authorizations on these. */
export const frog: Screens = {};

/** The claims of members off the digital platform. */
export const legacy: Screens = {};
