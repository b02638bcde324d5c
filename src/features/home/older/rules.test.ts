/*
 * Checks the rules behind the older homes as plain functions, without rendering: the order of
 * shortcuts, their pages, the changes to save and the greeting.
 */
import { MainShortCuts } from '@/member/links/shortcuts';
import type { Shortcut } from '@/services/member/configuration';
import { greetingAt } from './greeting';
import { arrange, changesBetween, toggle } from './shortcutEditing';
import { pagesOf } from './shortcutPages';

const always = { key: 'idCard', isMandatory: true };
const chosen = { key: 'benefits', isShortcut: true };
const other = { key: 'careTeam', isShortcut: false };
const keys = (shortcuts: readonly { key?: string | null }[]) => shortcuts.map(({ key }) => key);

test('what always stays comes first in the choice, and last on the home, but for the ID card', () => {
  const all = [other, chosen, always];
  expect(keys(arrange(all))).toEqual(['idCard', 'benefits', 'careTeam']);
  const claims = { key: 'claims', isMandatory: true };
  // The ID card moves to the front, the mandatory 'claims' to the end. Four shortcuts at three per
  // page make two pages.
  expect(pagesOf([claims, always, chosen, other].map(MainShortCuts), 3).map(keys)).toEqual([
    ['idCard', 'benefits', 'careTeam'],
    ['claims'],
  ]);
});

test.each<[string, Shortcut[], { add: string[]; delete: string[] }]>([
  ['one added, one removed', [chosen, other], { add: ['careTeam'], delete: ['benefits'] }],
  ['one added and removed again', [other, { ...other, isShortcut: true }], { add: [], delete: [] }],
])('%s', (_what, presses, expected) => {
  const saved = [always, chosen, other];
  // Replays the presses one after the other. `toggle` looks only at the key of a press and flips
  // the list's own entry, so pressing 'careTeam' twice leaves no change.
  const changes = changesBetween(saved, presses.reduce(toggle, arrange(saved)));
  expect({ add: keys(changes.add), delete: keys(changes.delete) }).toEqual(expected);
});

test.each([
  [11, 'morningGreeting'],
  [12, 'afternoonGreeting'],
  [16, 'afternoonGreeting'],
  [17, 'eveningGreeting'],
])('at %d hours it is %s', (hour, greeting) => {
  // The hours lie on both sides of each limit: 12 is already afternoon, 17 already evening.
  expect(greetingAt(hour)).toBe(greeting);
});
