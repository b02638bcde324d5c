/*
 * Tells the app, feature by feature, what it must know before it opens one. The route in the
 * request picks a function from `INITS`, which builds the answer for whoever is asking. The
 * largest, `accountRules`, works out a few rights once and spreads them over the many fields of
 * the account pages. A new feature needs only an entry in `INITS`.
 */
import {
  type FeatureInit,
  type FeatureInitRequest,
  featureInitOperations,
} from '../../src/services/member/featureInit';
import { familyFor } from '../account/family';
import { addressRight, ownRight } from '../account/rights';
import { type Asking, answer, refuse } from '../answering';
import { languageOf, mayChange, openDelegation, seesIntimate } from '../members/openPlan';
import { accountCategories } from './account/categories';
import { careTeamStart, findCareStart } from './care/starts';
import { onboardingOf } from './onboarding';

type Init = (call: Asking) => FeatureInit;

/** What the member may see and change in the account. */
const accountRules: Init = call => {
  // Without an open delegation members are in their own account, so they may edit. Otherwise the
  // access they were given applies.
  const may = openDelegation(call)?.access ?? 'edit';
  const own = ownRight(call);
  // An empty string stands for no right at all, neither to view nor to edit. Those who see
  // intimate data get the same right as elsewhere.
  const intimate = seesIntimate(call) ? may : '';
  const address = addressRight(call);
  // Rights appear in two forms: `rules` passes on the access as text, while `ruleSet` turns it
  // into true or false, where only "edit" gives true. Changing a right may need both.
  return {
    data: {
      categories: accountCategories(call),
      relationships: familyFor(call),
      otherPlanUrl: `https://example.com/${languageOf(call) === 'es' ? 'es/otro-seguro' : 'other-insurance'}`,
      rules: {
        addresses: { mailingAddress: address, billingAddress: address, permanentAddress: own },
        contacts: { email: own, mobile: own, home: own },
        optIn: { emailOptIn: may },
        communicationPreferences: { EOB: may, TCPA: may, MyPlanEmail: may, MyPlanSMS: may },
        reld: { race: intimate, ethnicity: intimate, disability: intimate },
        languages: { spoken: may, written: may },
        languagePreference: may,
        education: intimate,
        secondaryInsurance: may,
        pcp: may,
        dependent: { sendInvitation: own },
        caregivers: own,
        delegate: { removeCaregiver: own },
        thirdPartyApps: may,
        manageCarePlace: may,
        editDelegate: own,
        updateSecurityProfile: own,
      },
      ruleSet: {
        personalInfo: {
          contactInfo: { editPrimaryAddress: own === 'edit' },
          demographicInfo: {
            editEthnicity: may === 'edit',
            editRace: may === 'edit',
            editEducationLevel: may === 'edit',
            editDisabilityStatus: may === 'edit',
          },
          dependents: { viewDependentRED: true },
        },
        communicationSettings: { planHealthServices: true, salesMarketing: true },
      },
    },
  };
};

/** What each feature must know before it opens. */
const INITS: Readonly<Partial<Record<NonNullable<FeatureInitRequest['classRoute']>, Init>>> = {
  '/accountmanagement': accountRules,
  '/claims': call => ({ rules: { appealClaim: mayChange(call) } }),
  '/dashboard/rewards': () => ({ rules: { rewards: true } }),
  '/ubyp': onboardingOf,
  '/pss/providers/lookup': findCareStart,
  '/mycareteam/careTeams': careTeamStart,
};

answer(featureInitOperations, {
  getFeatureInit: call => {
    const { classRoute } = call.request;
    // A missing route and one without an entry both end in the 404 below.
    const init = classRoute && INITS[classRoute];
    if (!init) throw refuse(404);
    return init(call);
  },
});
