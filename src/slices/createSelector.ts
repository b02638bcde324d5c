import { createSelectorCreator, weakMapMemoize } from 'reselect';

type Memoized = ReturnType<typeof weakMapMemoize>;

const made = new Set<Memoized>();

/** Like reselect's `createSelector`, but its cached results can be cleared at the end of the session. */
export const createSelector = createSelectorCreator({
  memoize: weakMapMemoize,
  argsMemoize: ((select, options) => {
    const selector = weakMapMemoize(select, options);
    made.add(selector);
    return selector;
  }) as typeof weakMapMemoize,
});

/** Selectors cache their last result. Without this, browser tools could still find it after a sign-out. */
export function forgetSelected(emptied: object) {
  for (const selector of made) {
    selector.clearCache();
    try {
      selector(emptied);
    } catch {
      // Some selectors need more arguments than the state.
    }
  }
}
