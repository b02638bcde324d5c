/*
 * Supplies the figures for exploring a plan: progress towards its limits, its priced benefits and
 * example costs of care. The handler finds the open plan and passes its contract number to
 * milestonesOf, which prices a fixed list of services at up to three points of the year. All
 * amounts there are strings with two decimals.
 */
import { type MilestoneService, onboardingOperations } from '../../src/services/member/onboarding';
import type { Language } from '../../src/services/member/session';
import { answer, refuse } from '../answering';
import { selfNumber } from '../care/team/people';
import { pricedBenefitsOf } from '../members/benefits/pricedBenefits';
import { type ServiceName, services } from '../members/claims/catalogue';
import { agreedPrice, memberShareOf } from '../members/claims/shares';
import { languageOf, openPlan } from '../members/openPlan';
import { seesEverybody } from '../members/peopleSeen';
import { networksOf, priceOf, termsOf } from '../members/planTerms';
import { accumulatorsOf } from '../members/spending/spendingOf';

/**
 * The reply lists the services in this order. Each name must be a key of the catalogue.
 */
const WORKED_OUT: readonly ServiceName[] = [
  'visit',
  'skin',
  'xray',
  'mri',
  'therapy',
  'emergency',
  'surgery',
];

/** The costs of care in the best network: at first, after the deductible, and after the year's limit. */
function milestonesOf(contract: string, language: Language): MilestoneService[] {
  const [network = 'INN'] = networksOf(contract);
  // A network without limits counts as having no deductible and an endless yearly limit.
  const { deductible = 0, outOfPocket = Number.POSITIVE_INFINITY } = termsOf(contract).limits[network] ?? {};
  return WORKED_OUT.map(name => {
    const { name: label, price, care } = services[name];
    // What was paid lowers both limits alike. With a deductible of 500 and a limit of 2000,
    // afterPaying(500) works out the share with 0 and 1500 left.
    const afterPaying = (paid: number) =>
      memberShareOf(priceOf(contract, care, network), agreedPrice(price, network), {
        deductible: deductible - paid,
        outOfPocket: outOfPocket - paid,
      }).member.toFixed(2);
    // Without a deductible the first two amounts would be equal, so the first is left out. The
    // last is zero by definition once the limit is reached, and is missing if there is no limit.
    return {
      label: label[language],
      value: name,
      nothingPaidAmount: deductible ? afterPaying(0) : undefined,
      deductibleMilestoneAmount: afterPaying(deductible),
      oopMilestoneAmount: Number.isFinite(outOfPocket) ? '0.00' : undefined,
    };
  });
}

answer(onboardingOperations, {
  getExploreMyPlanInit: call => {
    const plan = openPlan(call);
    if (!plan) throw refuse(404, 'No plan');
    const { contractNumber = '' } = plan.contract;
    const language = languageOf(call);
    return {
      data: {
        accumulators: { deductibles: accumulatorsOf(contractNumber, selfNumber(call), seesEverybody(call)) },
        benefits: { memberBenefit: pricedBenefitsOf(plan, language) },
        services: milestonesOf(contractNumber, language),
      },
    };
  },
});
