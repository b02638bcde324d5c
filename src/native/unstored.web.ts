/** Keeps an answer out of the browser's store, where it would outlive the session. Only "fetch" can say so. */
export const unstored = { adapter: 'fetch', fetchOptions: { cache: 'no-store' } } as const;
