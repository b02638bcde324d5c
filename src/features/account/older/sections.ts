import { createSelector } from 'reselect';
import { myAccount } from '@/member/account';
import { getPermissions, ruleCheckObjects } from '@/member/account/permissions';
import type { AccountRules } from '@/services/member/account';
import type { OlderAccountTexts } from '@/texts/account/older';

export type SectionKey = keyof OlderAccountTexts['sections'];

interface AccountSection {
  key: SectionKey;
  /** The number of its entries that are missing. */
  missing: number;
}

/** The right that each section requires, and the entries that the plan may report as missing. */
const FROM_RULES: readonly (readonly [key: SectionKey, rule: keyof AccountRules, ...entries: string[]])[] = [
  ['addresses', 'addresses', 'permanentAddress', 'mailingAddress', 'billingAddress'],
  ['contacts', 'contacts', 'email', 'mobile', 'home', 'emailVerification', 'phoneVerification'],
  ['pcp', 'pcp', 'pcp'],
  ['education', 'education', 'education'],
  ['secondaryInsurance', 'secondaryInsurance', 'secondaryInsurance'],
  ['relationships', 'dependent'],
  ['accountManagement', 'updateSecurityProfile'],
];
const AT_THE_END: typeof FROM_RULES = [
  ['reld', 'reld', 'ethnicity', 'race', 'disability'],
  ['languagePreference', 'languages'],
];

const isGiven = (right: unknown) =>
  typeof right === 'object' && right !== null ? ruleCheckObjects(right) : Boolean(right);

/** The sections of the one-page account, in the order of the plan's rules. Questions about the person come last. */
export const getAccountData = createSelector(
  [getPermissions, (root: object) => myAccount.read(root).myAccountSuccess],
  (rules = {}, account): AccountSection[] => {
    const lacking = account?.profileNullAttr ?? [];
    const order = Object.keys(rules);
    const sectionOf = ([key, , ...entries]: (typeof FROM_RULES)[number]) => ({
      key,
      missing: lacking.filter(entry => entries.includes(entry)).length,
    });
    const inOrder = FROM_RULES.filter(([, rule]) => isGiven(rules[rule])).sort(
      ([, one], [, other]) => order.indexOf(one) - order.indexOf(other),
    );
    const hasFriends = Boolean(account?.data?.emergencyContacts?.length);
    return [
      { key: 'profileOptimization', missing: 0 },
      ...inOrder.map(sectionOf),
      ...(hasFriends ? [{ key: 'emergencyContacts' as const, missing: 0 }] : []),
      ...AT_THE_END.filter(([, rule]) => isGiven(rules[rule])).map(sectionOf),
    ];
  },
);
