import type { layouts } from '@/app/care/screens';

// Screens of one module open each other by name, also those of other features. Below the table only its type is known.

/** The screens around finding care: `useModule<CareScreens>()`. */
export type CareScreens = typeof layouts.redesign;
export type OlderCareScreens = typeof layouts.legacy;
