/** The first screen needs this. Creating an `Intl` format, as phones do, would take a tenth of a second. */
export const preferredLocales = (): readonly string[] => navigator.languages;
