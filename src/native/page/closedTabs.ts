/** On a phone the app is open only once, so no other tab can have left anything. */
export const ownTab = async () => 'app';
export const ifClosed = async (_tab: string, _take: () => Promise<void>): Promise<void> => {};
/** Whether other tabs can tell that this one was closed, and take over what it has left. */
export const tellsWhenClosed = true;
