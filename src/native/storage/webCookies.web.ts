/** Browsers manage their own cookies: a page may still open as whoever was here before. */
export const FORGETS_COOKIES = false;
export function clearWebCookies() {}
