/** On phones, nothing of a page remains once the app has closed it. */
export const noteUse = () => {};
export const useIsPageUsed = () => false;
