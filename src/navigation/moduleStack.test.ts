/*
 * Builds stacks through moveStack itself, then returns to "list" when it lies below, is missing
 * above another screen, or is missing altogether.
 */
import { moveStack, newEntry, type StackEntry } from './moduleStack';

/**
 * Each id is the entry's depth: "list", "search", "provider" get 0, 1 and 2.
 */
const open = (...screens: string[]) =>
  screens
    .slice(1)
    .reduce<readonly StackEntry[]>(
      (stack, screen) => moveStack(stack, { move: 'navigate', screen }),
      [newEntry(screens[0] ?? '')],
    );

test.each([
  [['list', 'search', 'provider'], ['list']],
  [
    ['home', 'search'],
    ['home', 'list'],
  ],
  [['search'], ['list']],
])('from %j the way back to the list leads to %j', (before, after) => {
  const stack = open(...before);
  const moved = moveStack(stack, { move: 'returnTo', screen: 'list', params: { done: true } });
  expect(moved.map(({ screen }) => screen)).toEqual(after);
  expect(moved.at(-1)?.params).toEqual({ done: true });
  // A new key makes React draw the screen anew.
  const keys = [...stack, moved.at(-1)].map(entry => `${entry?.id}.${entry?.showing}`);
  // In the last case "search" is 0.0 and the "list" that replaces it 0.1: same id, another
  // showing.
  expect(new Set(keys).size).toBe(keys.length);
});
