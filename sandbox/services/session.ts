/*
 * Gives the app what it needs after signing in: who the member is, which plans they and the people
 * they help have, and the configuration of the open plan. Choosing a plan stores it in the
 * session's memory, and later requests read it from there, so the configuration depends on the
 * last choice. The current and the older operations share the same functions for both steps.
 * Several other operations just acknowledge what the app sends.
 */
import type { Contract, Language } from '../../src/services/member/session';
import { sessionOperations } from '../../src/services/member/session';
import { olderSessionOperations } from '../../src/services/older/session';
import { operationsOf } from '../../src/services/operation';
import { emailOf, hasConfirmedEmail } from '../account/books';
import { type Asking, answer, type Call, refuse } from '../answering';
import { invitationsIn } from '../care/team/invitations';
import { deviceKeyOf, partnerTokenFor } from '../identity/tokens';
import { userIdOf } from '../members/accounts';
import { isoDay, writtenDay } from '../members/days';
import { deepLinks } from '../members/deepLinks';
import {
  changeFlags,
  delegationsOf,
  openDelegation,
  openPlan,
  ownerOf,
  rememberOpenPlan,
  seesIntimate,
} from '../members/openPlan';
import { configurationOf, type Plan } from '../members/plans';
import { GROUP_NUMBER } from '../members/planTerms';
import { peopleOn } from '../members/relationshipList';
import { changedShortcuts } from '../members/shortcuts';
import { texts } from '../texts/texts';
import { linksOf } from './delegates';

const configuration = (call: Asking) => {
  const plan = openPlan(call);
  // Everything that builds on the configuration ends here with 404 if no plan is open, including
  // the visibility flags and the configuration for helpers.
  if (!plan) throw refuse(404, 'No plan');
  const owner = ownerOf(call);
  // The personal details are those of the plan's owner and not of the caller, who may be a helper.
  // The sex comes from the list of people on the plan, matched by first name; without a match, it
  // stays undefined.
  return configurationOf(plan, {
    firstName: owner.firstName,
    dob: isoDay(owner.birthDate),
    gender: peopleOn(plan.contract.contractNumber ?? '').find(
      ({ firstName }) => firstName === owner.firstName,
    )?.sex,
    email: { email: emailOf(owner), verified: hasConfirmedEmail(owner) },
    shortcuts: changedShortcuts(call.memory),
    seesIntimate: seesIntimate(call),
  });
};

/** Employers' plans come from a back end with another date format. */
const asListed = (contract: Contract): Contract =>
  contract.segment?.endsWith('Group')
    ? {
        ...contract,
        effectiveDate: writtenDay(contract.effectiveDate ?? ''),
        expirationDate: writtenDay(contract.expirationDate ?? ''),
      }
    : contract;

/**
 * Members may have no list of plans at all, which gives an empty list. Rewriting the dates makes a
 * copy, so the plans themselves keep their ISO days.
 */
const contracts = (plans: readonly Plan[] = []): Contract[] =>
  plans.map(({ contract }) => asListed(contract));

const setContext = ({ request, member, memory }: Call<Record<string, string | undefined>>) => {
  // The app has several names for the same thing, and the first one present wins: the selected
  // plan goes before the current contract.
  const contractNumber =
    request.selectedPlanContractNumber ?? request.contractNumber ?? request.currentContract;
  const principalPartyId = request.selectedPlanPrincipalPartyId ?? request.principalPartyId;
  if (!contractNumber) throw refuse(400, 'This names no plan');
  // Has to happen before openPlan below, which reads this memory. The other way round, the answer
  // would describe the plan that was open before.
  rememberOpenPlan(memory, { contractNumber, principalPartyId });
  const plan = openPlan({ member, memory });
  return {
    response: { responseCode: '000' },
    context: {
      loggedInUserDetails: { partyId: `P${member.memberNumber.slice(2)}` },
      selectedPlan: {
        segment: plan?.contract.segment,
        groupNumber: GROUP_NUMBER,
        planName: plan?.contract.planName,
      },
    },
  };
};

answer(sessionOperations, {
  requestUserInterstitial: call => {
    const { member } = call;
    // The member number without its first two characters. The party ID puts a P before it, here
    // and in setContext, so both must be changed together.
    const number = member.memberNumber.slice(2);
    // In the delegations, later spreads win: the empty partyId is a fallback, and the person's
    // details go over those of the contract. The links come last, because they are looked up by
    // the final partyId. Invitations follow the people whom the member already helps.
    return {
      response: { responseCode: '000' },
      logoutUrl: '/logout',
      user: {
        cipid: number,
        loggedInPartyId: `P${number}`,
        role: member.role,
        deviceKey: deviceKeyOf(member),
      },
      partyInfo: { partyId: `P${number}`, firstName: member.firstName, lastName: 'Sample' },
      mobileContracts: contracts(member.plans),
      webContracts: contracts(member.webPlans),
      delegations: [
        ...delegationsOf(call).map(({ person, plan }) => ({ partyId: '', ...plan?.contract, ...person })),
        ...invitationsIn(call.memory),
      ].map(delegation => ({ ...delegation, ...linksOf(call)[delegation.partyId] })),
    };
  },
  setInterstitialContext: call => setContext(call as Call<Record<string, string | undefined>>),
  getConfig: configuration,
  // Same configuration as for members, cut down to flags and data, with the access that the open
  // delegation grants. Without one, delegateAccess is undefined.
  getDelegateConfig: call => {
    const { flags, data } = configuration(call);
    return { flags, delegateAccess: openDelegation(call)?.access, data };
  },
  postForceUpdate: () => ({
    data: { forceUpdate: false, downtime: false, appStoreURL: 'https://example.com/app' },
  }),
  getDeepLinkContent: () => deepLinks,
  // Languages without texts of their own fall back to English.
  getContentManagement: ({ request }) => texts[request.language as Language] ?? texts.en,
  getEventSession: () => ({}),
  postLogEvent: () => ({}),
  postLog: () => ({}),
  updateLanguage: ({ request, memory }) => {
    // Anything but 'es' counts as English, even a missing language.
    changeFlags(memory, { isEnglish: request.language !== 'es' });
    return {};
  },
  clearCache: () => ({}),
  getVisibilityFlags: call => ({ data: { externalPtyId: configuration(call).externalPartyId } }),
  getMemberJwt: ({ member }) => ({ data: { jwt: partnerTokenFor(userIdOf(member) ?? '', 'zerozuz') } }),
});

/**
 * Signing out is looked up by its path, which has to stay the same as the logoutUrl given out
 * above.
 */
const { get } = operationsOf('member');

/** Ends a session. */
answer({ logout: get('/logout') }, { logout: () => ({}) });

answer(olderSessionOperations, {
  postcontext: call => setContext(call as Call<Record<string, string | undefined>>),
  getConfig: configuration,
  trackMember: () => ({}),
});
