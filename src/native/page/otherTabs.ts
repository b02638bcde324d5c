/** That somebody has signed out, or has signed in on the plan's website: a browser has one such sign-in for all tabs. */
export type TabNews = 'signedOut' | 'onWebsite';

/** A phone shows the app once. */
export const tellOtherTabs = (_news: TabNews, _who: string) => {};
export const onOtherTab = (_news: TabNews, _tell: (who: string) => void) => () => {};
