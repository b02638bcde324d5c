/** Asked for by the first screen: here a format, which also knows a locale, would take a tenth of a second to load. */
export const preferredLocales = (): readonly string[] => navigator.languages;
