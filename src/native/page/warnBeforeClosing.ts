/** Phones keep an app's pages when the member turns to another app. */
export const warnBeforeClosing = () => () => {};
