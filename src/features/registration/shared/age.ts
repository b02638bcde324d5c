/** From this age on people have an account of their own: `usePersonChecks(kinds, { fromAge: ACCOUNT_AGE })`. */
export const ACCOUNT_AGE = 18;
