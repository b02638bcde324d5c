/*
 * Decides which account categories a member sees, at two levels. For the main menu,
 * `getShownCategories` gathers flags, rights and status into a `Situation`, and `shownIn` lets a
 * category's rule overrule the plan's access value. Subcategories skip those rules: `openIn` asks
 * only for access and hides `dependents` when there are none. Both levels filter the plan's list,
 * so its order survives.
 */
import { createSelector } from 'reselect';
import { myAccount } from '@/member/account';
import { findCategory, getCategoryList } from '@/member/account/categories';
import { getPermissions, ruleCheckObjects } from '@/member/account/permissions';
import { showTaxStatementsFlag } from '@/member/links/navigationKeys';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import type { AccountCategory, AccountRules } from '@/services/member/account';
import type { MemberFlags } from '@/services/member/configuration';

interface Situation {
  flags: MemberFlags;
  rules?: AccountRules;
  isCaregiver: boolean;
  hasTaxStatements: boolean;
}

/**
 * A rule receives the plan's access value and has the last word, so it can open a closed category
 * as well as close an open one.
 */
type Rule = (isAllowed: boolean, situation: Situation) => boolean;

const isOfEmployer = ({ flags }: Situation) => flags.isMPPorASOGroup === true;

/** Rules for categories that the plan's menu alone can't decide. Other categories follow the menu. */
const RULES: Readonly<Record<string, Rule>> = {
  // Ignores the plan's access value. A right to some preference is required, and members of
  // employers also need one among the communication settings; with `{ EOB: 'edit' }` and empty
  // settings, they don't see the category.
  communicationPreference(_isAllowed, situation) {
    const { communicationPreferences, ruleSet } = situation.rules ?? {};
    const isOffered = ruleCheckObjects(communicationPreferences);
    return isOffered && (!isOfEmployer(situation) || ruleCheckObjects(ruleSet?.communicationSettings));
  },
  myPlanInsurance: () => false,
  otherInsurance: (isAllowed, { flags, isCaregiver }) =>
    isAllowed && !isCaregiver && !flags.isDependent && !flags.isMedSupp,
  caregivers: (isAllowed, situation) =>
    isAllowed && !isOfEmployer(situation) && !situation.flags.isTorvaGroup,
  // Either reason is enough, so existing statements stay reachable when the plan closes the
  // category.
  taxStatements: (isAllowed, { hasTaxStatements }) => isAllowed || hasTaxStatements,
  documentsAndForms: () => true,
  // The group check comes first because it outweighs even granted access. After that, an active
  // supplement plan shows the overview with access false, but an inactive one needs access.
  planOverview(isAllowed, { flags }) {
    if (flags.isMedSuppTrueGroup) return false;
    return isAllowed || (flags.isMedSupp === true && !flags.isInactive);
  },
};

/** The categories that this member sees, in the plan's order. */
export const shownIn = (categories: readonly AccountCategory[], situation: Situation) =>
  categories.filter(({ key, access = false }) => (RULES[key] ? RULES[key](access, situation) : access));

export const getShownCategories = createSelector(
  [getCategoryList, getMemberContractPlanName, getPermissions, getCaregiverStatus, showTaxStatementsFlag],
  (categories, flags, rules, isCaregiver, hasTaxStatements) =>
    shownIn(categories, { flags, rules, isCaregiver, hasTaxStatements }),
);

/**
 * Stands in when a category isn't found or has no children, so `openIn` returns an empty list
 * instead of failing.
 */
const NONE: readonly AccountCategory[] = [];

/** Only true once the plan has confirmed that the member has no dependents. */
export const getHasNoDependents = (root: object) => {
  // Both lists must be present and empty. Before the answer arrives they are undefined, the
  // comparison with 0 fails, and `dependents` stays visible.
  const { created, notCreated } = myAccount.read(root).getDependentsSuccess?.data ?? {};
  return created?.length === 0 && notCreated?.length === 0;
};

/** The categories that the member may open. */
export const openIn = (categories: readonly AccountCategory[] = NONE, hasNoDependents: boolean) =>
  categories.filter(({ key, access }) => access && !(key === 'dependents' && hasNoDependents));

/** The subcategories that are shown. */
export const getShownChildren = createSelector(
  [getCategoryList, getHasNoDependents, (_root: object, key: string) => key],
  (categories, hasNoDependents, key) => openIn(findCategory(categories, key)?.children, hasNoDependents),
);
