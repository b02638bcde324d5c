/*
 * Checks the menu's visibility rules through `shownIn` alone, with plain objects and no store.
 * Each case changes a small part of a base situation and compares the remaining keys, including
 * their order.
 */
import type { MemberFlags } from '@/services/member/configuration';
import { shownIn } from './shownCategories';

const KEYS = ['communicationPreference', 'otherInsurance', 'caregivers', 'planOverview', 'taxStatements'];
/**
 * `given` is spread last and replaces whole entries rather than merging them: `{ rules: {} }`
 * removes both the preferences and the rule set of the base.
 */
const shown = (given: object, access = true) =>
  shownIn(
    KEYS.map(key => ({ key, access })),
    {
      flags: {} as MemberFlags,
      rules: { communicationPreferences: { EOB: 'edit' }, ruleSet: { communicationSettings: {} } },
      isCaregiver: false,
      hasTaxStatements: false,
      ...given,
    },
  ).map(({ key }) => key);
const without = (...keys: string[]) => KEYS.filter(key => !keys.includes(key));

// The base has an empty `communicationSettings`, which is why the employer case loses the
// preferences that everybody else keeps.
test.each([
  ['everybody sees what the plan gives', {}, KEYS],
  ['nobody sees preferences without a right to one', { rules: {} }, without('communicationPreference')],
  ['who acts for somebody', { isCaregiver: true }, without('otherInsurance')],
  [
    'members of employers',
    { flags: { isMPPorASOGroup: true } },
    without('communicationPreference', 'caregivers'),
  ],
  ['a supplement plan', { flags: { isMedSupp: true } }, without('otherInsurance')],
  [
    'a supplement plan of a group',
    { flags: { isMedSupp: true, isMedSuppTrueGroup: true } },
    without('otherInsurance', 'planOverview'),
  ],
])('%s', (_who, situation, expected) => {
  expect(shown(situation)).toEqual(expected);
});

// Access is false for all keys here. The three survivors have rules that can do without it, while
// `otherInsurance` and `caregivers` require it.
test('what the plan closes stays open where another rule outweighs it', () => {
  expect(shown({ flags: { isMedSupp: true }, hasTaxStatements: true }, false)).toEqual([
    'communicationPreference',
    'planOverview',
    'taxStatements',
  ]);
});
