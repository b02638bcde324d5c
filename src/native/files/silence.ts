/** Milliseconds without a byte of a file: a large document may take as long as the line needs. */
export const LONGEST_SILENCE = 15_000;

/** Gives a request up once nothing of it has moved for so many milliseconds, however long all of it takes. */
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
    /** Resolves to whether it was silence that ended the request. */
    finish() {
      clearTimeout(timer);
      givenUp?.removeEventListener('abort', end);
      return isSilent;
    },
  };
}
