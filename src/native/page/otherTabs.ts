/** A sign-out, a sign-in on the plan's website, where all tabs of a browser share one, or a tab that somebody is using. */
export type TabNews = 'signedOut' | 'onWebsite' | 'used';

/** On a phone the app is open only once. */
export const tellOtherTabs = (_news: TabNews, _who: string) => {};
export const onOtherTab = (_news: TabNews, _tell: (who: string) => void) => () => {};
