// Screens of one module open each other by name, also those of other features: src/app/care/screens.ts declares them.

/** The screens around finding care: `useModule<CareScreens>()`. */
export type CareScreens = AppTables['careScreens']['redesign'];
export type OlderCareScreens = AppTables['careScreens']['legacy'];
