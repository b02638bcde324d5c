/** Lines of a stack that contain only code: "at draw (index.js:1:20)", or "draw@index.js:1:20". */
const CODE = /^\s*(at .+|[^\s@]*@\S+):\d+\)?$/;

const placesIn = (stack: string) => stack.split('\n').filter(line => CODE.test(line));

/** The kind of error and its place in the code. Its message is omitted: it may quote a member or back end. */
export function describeError(error: unknown) {
  const { name = 'Error', stack = '' } = Object(error) as Partial<Error>;
  const places = placesIn(stack).slice(0, 4);
  return [name, ...places.map(place => place.trim().replace(/\?[^:)]*/, ''))].join(' ');
}

/** For the device's log, which others can read: only development builds include an error's own message. */
export const wordsForLog = (error: unknown, text: string) => (__DEV__ ? text : describeError(error));

/** Removes the message from an error that React or the phone is about to write to that log. */
export function takeWords(error: unknown) {
  if (__DEV__ || !(error instanceof Error)) return;
  const stack = [error.name, ...placesIn(error.stack ?? '')].join('\n');
  try {
    Object.assign(error, { message: '', stack });
  } catch {
    // Some errors can't be changed.
  }
}
