/** For a number that somebody reads out: said sign by sign, and not as one large figure. */
export const spelled = (value: string): object => ({ accessibilityLabel: [...value].join(' ') });
