/** Phones have no such key; their back button does the same. */
export const useEscape = (_close: () => void, _isActive: boolean) => {};
