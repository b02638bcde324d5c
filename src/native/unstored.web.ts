/**
 * Keeps an answer out of the browser's store, where it would outlive the session. Only "fetch" can say so. Whoever listens
 * to its progress has every byte pass through the page's own code, for which a sign-in would wait.
 */
export const unstored = {
  adapter: 'fetch',
  fetchOptions: { cache: 'no-store' },
  onDownloadProgress: undefined,
} as const;
