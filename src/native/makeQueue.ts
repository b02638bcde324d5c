/**
 * Runs steps one after the other, in the order in which they were asked for: `const inTurn = makeQueue()`. A step that
 * fails gives nothing, and the next one runs all the same.
 */
export function makeQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(step: () => Promise<Result>): Promise<Result | undefined> => {
    const result = last.then(step).catch(() => undefined);
    last = result;
    return result;
  };
}
