export const preferredLocales = (): readonly string[] => navigator.languages;
