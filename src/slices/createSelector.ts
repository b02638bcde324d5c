import { createSelectorCreator, weakMapMemoize } from 'reselect';

type Memoized = ReturnType<typeof weakMapMemoize>;

const made = new Set<Memoized>();

/** Like `createSelector` of reselect, and forgets with the session what it has worked out. */
export const createSelector = createSelectorCreator({
  memoize: weakMapMemoize,
  argsMemoize: ((select, options) => {
    const selector = weakMapMemoize(select, options);
    made.add(selector);
    return selector;
  }) as typeof weakMapMemoize,
});

/** A selector holds its last answer until it is asked again. Browsers' tools would find it there after a sign-out. */
export function forgetSelected(emptied: object) {
  for (const selector of made) {
    selector.clearCache();
    try {
      selector(emptied);
    } catch {
      // Some need to know more than the state.
    }
  }
}
