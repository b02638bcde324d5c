export const spokenIn = (lang?: string): object => ({ lang });
