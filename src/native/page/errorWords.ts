/** Lines of a stack name code alone: "at draw (index.js:1:20)", or "draw@index.js:1:20". */
const CODE = /^\s*(at .+|[^\s@]*@\S+):\d+\)?$/;

const placesIn = (stack: string) => stack.split('\n').filter(line => CODE.test(line));

/** What kind of error, and where in the code. Its own text may quote what a member wrote or what a back end said. */
export function describeError(error: unknown) {
  const { name = 'Error', stack = '' } = Object(error) as Partial<Error>;
  const places = placesIn(stack).slice(0, 4);
  return [name, ...places.map(place => place.trim().replace(/\?[^:)]*/, ''))].join(' ');
}

/** For the device's log, which others can read: an error's own text is there only while the app is being built. */
export const wordsForLog = (error: unknown, text: string) => (__DEV__ ? text : describeError(error));

/** Takes its text from an error that React, or the phone, is about to write into that log. */
export function takeWords(error: unknown) {
  if (__DEV__ || !(error instanceof Error)) return;
  const stack = [error.name, ...placesIn(error.stack ?? '')].join('\n');
  try {
    Object.assign(error, { message: '', stack });
  } catch {
    // Some can't be changed.
  }
}
