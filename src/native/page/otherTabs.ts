/** A sign-out, or a sign-in on the plan's website, where all tabs of a browser share one. */
export type TabNews = 'signedOut' | 'onWebsite';

/** On a phone the app is open only once. */
export const tellOtherTabs = (_news: TabNews, _who: string) => {};
export const onOtherTab = (_news: TabNews, _tell: (who: string) => void) => () => {};
