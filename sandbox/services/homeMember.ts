/*
 * Answers the requests of the member's home: access rules, badges, shortcuts, the profile image
 * and account details. Each handler works out its result from the call, mostly through shared
 * helpers for plans, accounts and messages. The one thing changed here is the map of changed
 * shortcuts: saving writes to it, and reading merges it with the defaults.
 */
import { accountOperations } from '../../src/services/member/account';
import { dashboardOperations } from '../../src/services/member/dashboard';
import { featureInitOperations } from '../../src/services/member/featureInit';
import { accountFor, contactsFor } from '../account/books';
import { completenessFor } from '../account/completeness';
import { type Asking, answer } from '../answering';
import { friendsFor } from '../care/team/careTeams';
import { openDelegation, ownerOf } from '../members/openPlan';
import { changedShortcuts } from '../members/shortcuts';
import { countUnread } from '../messages/letterBox';

/** These are also in the side menu. */
const PREFERRED = ['idCard', 'claims', 'benefits', 'deductibles', 'payments', 'careTeam'];

/**
 * The memory holds only differences from the defaults, so a key that was never touched has no
 * entry and passes the `!== false` test. With `claims` set to false and a new key x set to true,
 * the result is the other five defaults, then x. The set keeps a default that was added again from
 * appearing twice.
 */
function preferredKeys({ memory }: Asking) {
  const changed = changedShortcuts(memory);
  const added = [...changed].flatMap(([key, isShortcut]) => (isShortcut ? key : []));
  return [...new Set([...PREFERRED, ...added])].filter(key => changed.get(key) !== false);
}

answer(dashboardOperations, {
  dashboardAccessRules: call => {
    const may = openDelegation(call)?.access ?? 'edit';
    return { data: { rules: { carouselActions: may, behavioralHealthBanner: may } } };
  },
  getBadges: (call): Record<string, number> => ({
    messageCenter: countUnread(call),
    claims: ownerOf(call).userId === 'ada' ? 1 : 0,
  }),
  getDashboardPreferences: call => ({
    data: preferredKeys(call).map(key => ({ key })),
    personaId: 'member',
  }),
  // Deletions go first, so a key that is in both lists ends up shown. Nothing is written back
  // afterwards: this relies on `changedShortcuts` handing out the remembered map itself.
  postDashboardPreferences: ({ request, memory }) => {
    const changed = changedShortcuts(memory);
    for (const { key = '' } of request.delete) changed.set(key, false);
    for (const { key = '' } of request.add) changed.set(key, true);
    return { responseCode: 0 };
  },
  getProfileImage: ({ memory }) => memory.get('photo', () => ''),
});

answer(accountOperations, {
  getMyAccountMemberDetail: call => {
    const { firstName, memberNumber } = ownerOf(call);
    return { data: { firstName, memberNumber } };
  },
  // Emergency contacts are the friends marked 'Y', with `id` and `phoneNum` renamed and the phone
  // wrapped in a list. Their other fields pass through unchanged.
  getMyAccount: call => {
    const { addresses } = accountFor(call);
    const { profileNullAttr, profileOptimization } = completenessFor(call);
    return {
      profileNullAttr,
      data: {
        profileOptimization,
        emergencyContacts: friendsFor(call)
          .filter(({ emergencyContact }) => emergencyContact === 'Y')
          .map(({ id, phoneNum, ...friend }) => ({
            ...friend,
            relatedPartyid: id,
            phone: [{ value: phoneNum }],
          })),
        addresses,
        contacts: contactsFor(call),
      },
    };
  },
});

answer(featureInitOperations, { getFeatureInitAlt: () => ({ data: {} }) });
