/** Phones offer to store a password in a window of their own, which closes. */
export const usePasswordOffer = () => false;
