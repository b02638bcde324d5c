/*
 * Answers the older platform's member request by reshaping the open plan into that platform's
 * record. The ids and plan details come from the contract, while the user name belongs to the
 * calling member and the home address to the plan's owner. Nothing is stored: each call reads the
 * plan afresh.
 */
import { type OlderMember, olderMemberOperations } from '../../src/services/older/member';
import { homeOf } from '../account/books';
import { answer, refuse } from '../answering';
import { userIdOf } from '../members/accounts';
import { openPlan, ownerOf } from '../members/openPlan';
import { isNextYearOffered, isRenewed } from '../members/renewal';
import { PREMIUMS } from '../payments/premiums';

/** The older platform's record of the owner of the open plan. */
answer(olderMemberOperations, {
  getMember: (call): OlderMember => {
    const { member } = call;
    const { contract, flags } = openPlan(call) ?? {};
    if (!contract) throw refuse(404, 'No plan on this platform');
    // Exact match: any other value, or none at all, becomes HEALTH.
    const type = contract.planInclude === 'Dental' ? 'DENTAL' : 'HEALTH';
    // A contract without a segment gets O65, and its isEmployeeGroup is undefined rather than
    // false. isPreBillPlanRenewed is undefined when the renewal question doesn't apply, so false
    // means that it applies and the plan isn't renewed.
    return {
      cipId: contract.cipid ?? '',
      username: userIdOf(member) ?? '',
      termsOfUse: true,
      visibilityRules: {
        segment: contract.segment?.includes('Under 65') ? 'U65' : 'O65',
        planType: type,
        planName: contract.planName,
        ruleKey: 'member',
        wellnessEntity: 'calvera',
        // Employers decide about the renewal themselves.
        isPreBillPlanRenewed:
          PREMIUMS[contract.contractNumber ?? '']?.billAssocCode || !isNextYearOffered()
            ? undefined
            : isRenewed(call),
      },
      visibleDashboard: [],
      defaultContract: {
        contractID: contract.contractNumber ?? '',
        hccId: contract.hccId ?? '',
        type,
        planId: contract.planId,
        isASOGroup: flags?.isASOGroup,
        isEmployeeGroup: contract.segment?.includes('Group'),
        homeAddress: homeOf(ownerOf(call)),
      },
      logoutUrl: '/logout',
      memberSearchRequest: {},
      memberObject: { memberId: contract.hccId, cipId: contract.cipid, defaultContract: { type } },
    };
  },
});
