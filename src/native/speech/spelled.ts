/** For a number that somebody reads out: spoken digit by digit, not as one large number. */
export const spelled = (value: string): object => ({ accessibilityLabel: [...value].join(' ') });
