/**
 * The member has signed out, or their session has ended; they have signed in on the plan's website, where all tabs of a
 * browser share one sign-in; or they are using a tab.
 */
export type TabNews = 'signedOut' | 'ended' | 'onWebsite' | 'used';

/** On a phone the app is open only once. */
export const tellOtherTabs = (_news: TabNews, _who: string) => {};
export const onOtherTab = (_news: TabNews, _tell: (who: string) => void) => () => {};
