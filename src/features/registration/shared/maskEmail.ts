/** "a•••@example.com": its owner knows it again, and nobody else learns it. */
export const maskEmail = (email = '') => email.replace(/^(.)[^@]*/, '$1•••');
