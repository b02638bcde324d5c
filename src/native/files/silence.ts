/** In milliseconds without a byte of a file: a large document may take as long as it needs. */
export const LONGEST_SILENCE = 15_000;

/**
 * Cancels a request when nothing has moved for `longest` milliseconds, however long it takes in all. Any of the signals
 * in `givenUp` cancels it too.
 */
export function endingInSilence(longest: number, ...givenUp: readonly (AbortSignal | undefined)[]) {
  const controller = new AbortController();
  const { signal } = controller;
  const end = () => controller.abort();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isSilent = false;

  const moved = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      isSilent = true;
      end();
    }, longest);
  };
  for (const given of givenUp) {
    if (given?.aborted) end();
    given?.addEventListener('abort', end);
  }
  moved();

  return {
    signal,
    moved,
    /** Returns whether silence has ended the request. */
    finish() {
      clearTimeout(timer);
      for (const given of givenUp) given?.removeEventListener('abort', end);
      return isSilent;
    },
  };
}
