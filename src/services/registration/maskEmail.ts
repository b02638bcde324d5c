/** "a•••@e•••.com": its owner knows it again, and nobody else learns it. What is masked already stays so. */
export const maskEmail = (email = '') =>
  email.replace(/^(.)[^@]*/, '$1•••').replace(/@(.)[^@]*(\.[^.]*)$/, '@$1•••$2');
