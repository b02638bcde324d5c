interface Options extends RequestInit {
  moved?: () => void;
}

/** Calls `moved` for each piece of an answer, but returns it whole: single pieces would slow the sign-in. */
async function fetchWhole(request: Request, { moved, ...options }: Options = {}) {
  const response = await fetch(request, options);
  if (!response.body) return response;
  const pieces: Uint8Array<ArrayBuffer>[] = [];
  const reader = response.body.getReader();
  for (let next = await reader.read(); !next.done; next = await reader.read()) {
    pieces.push(next.value);
    moved?.();
  }
  const whole = pieces.length === 1 ? pieces[0] : new Blob(pieces);
  return new Response(whole, response);
}

/** Keeps an answer out of the browser's cache, where it would outlive the session. Only "fetch" can do it. */
export const unstored = (moved: () => void) => ({
  adapter: 'fetch',
  env: { fetch: fetchWhole },
  fetchOptions: { cache: 'no-store', moved },
  onDownloadProgress: undefined,
});
