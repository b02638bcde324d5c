/** In milliseconds without a byte of a file: a large document may take as long as it needs. */
export const LONGEST_SILENCE = 15_000;

/**
 * Cancels a request when nothing has moved for `longest` milliseconds, however long it takes in all. So does
 * `givenUp`.
 */
export function endingInSilence(longest: number, givenUp?: AbortSignal) {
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
  if (givenUp?.aborted) end();
  givenUp?.addEventListener('abort', end);
  moved();

  return {
    signal,
    moved,
    /** Returns whether silence has ended the request. */
    finish() {
      clearTimeout(timer);
      givenUp?.removeEventListener('abort', end);
      return isSilent;
    },
  };
}
