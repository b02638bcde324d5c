/** Phones print documents, never a page as it stands. */
export const useIsPrinting = () => false;
