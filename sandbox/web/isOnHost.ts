/**
 * Whether a page comes from this computer, at any port. Other sites could guess passwords with their visitors' browsers.
 */
export const isOnHost = (origin: string, hostname: string) =>
  URL.canParse(origin) && new URL(origin).hostname === hostname;
