/**
 * Runs steps one at a time, in the order of the calls: `const inTurn = makeQueue()`. A step that fails
 * resolves to undefined, and the next one still runs.
 */
export function makeQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(step: () => Promise<Result>): Promise<Result | undefined> => {
    const result = last.then(step).catch(() => undefined);
    last = result;
    return result;
  };
}
