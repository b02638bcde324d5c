// Screens of one module open each other by name, even across features. src/app/care/screens.ts declares them.

/** The screens for finding care: `useModule<CareScreens>()`. */
export type CareScreens = AppTables['careScreens']['redesign'];
export type OlderCareScreens = AppTables['careScreens']['legacy'];
