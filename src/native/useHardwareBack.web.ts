/** Browsers have no such button. */
export function useHardwareBack(_react: () => boolean, _isActive?: boolean) {}
