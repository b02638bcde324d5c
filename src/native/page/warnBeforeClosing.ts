/** Phones keep the app's pages while the member uses another app. */
export const warnBeforeClosing = (_isNeeded?: () => boolean) => () => {};
