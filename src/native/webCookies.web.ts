/** Web pages open in tabs of their own, whose cookies are the browser's business. */
export function clearWebCookies() {}
