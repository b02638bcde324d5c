/** Phones print documents, never the page itself. */
export const useIsPrinting = () => false;
