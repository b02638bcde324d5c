import { accountOperations, type MemberAddress } from '../../src/services/member/account';
import { dashboardOperations } from '../../src/services/member/dashboard';
import { featureInitOperations } from '../../src/services/member/featureInit';
import { type Asking, answer } from '../answering';
import { careTeamFor } from '../care/team/careTeams';
import { homeOf } from '../members/homes';
import type { DemoMember } from '../members/members';
import { openDelegation } from '../members/openPlan';
import { changedShortcuts } from '../members/shortcuts';
import { countUnread } from '../messages/letterBox';

/** The side menu shows these too. */
const PREFERRED = ['idCard', 'claims', 'benefits', 'deductibles', 'payments', 'careTeam'];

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
    claims: call.member.userId === 'ada' ? 1 : 0,
  }),
  getDashboardPreferences: call => ({
    data: preferredKeys(call).map(key => ({ key })),
    personaId: 'member',
  }),
  postDashboardPreferences: ({ request, memory }) => {
    const changed = changedShortcuts(memory);
    for (const { key = '' } of request.delete) changed.set(key, false);
    for (const { key = '' } of request.add) changed.set(key, true);
    return { responseCode: 0 };
  },
  getProfileImage: () => '',
});

function accountAddressOf(member: DemoMember): MemberAddress {
  const { addressline1: addressLine1, zipCode, ...home } = homeOf(member);
  return { ...home, type: 'permanentAddress', addressLine1, postalCode: `${zipCode}0000` };
}

answer(accountOperations, {
  getMyAccount: ({ member, memory }) => ({
    data: {
      emergencyContacts: careTeamFor({ member, memory }).team.friends.filter(
        ({ emergencyContact }) => emergencyContact === 'Y',
      ),
      addresses: [accountAddressOf(member)],
      contacts: [
        { type: 'email', value: `${member.userId}@example.com`, verified: member.emailVerified !== false },
        { type: 'mobile', value: `555010${member.memberNumber.slice(-1)}`, verified: false },
      ],
    },
  }),
});

answer(featureInitOperations, { getFeatureInitAlt: () => ({ data: {} }) });
