/** The minimum age for an account: `usePersonChecks(kinds, { fromAge: ACCOUNT_AGE })`. */
export const ACCOUNT_AGE = 18;
