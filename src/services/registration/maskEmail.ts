/**
 * "a•••@e•••.com": the owner recognises it, but nobody else can guess it. An address that is already masked stays as it
 * is.
 */
export const maskEmail = (email = '') =>
  email.replace(/^(.)[^@]*/, '$1•••').replace(/@(.)[^@]*(\.[^.]*)$/, '@$1•••$2');
