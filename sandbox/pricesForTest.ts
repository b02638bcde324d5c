import { accumulatorOperations } from '../src/services/member/accumulators';
import { benefitOperations, type MemberBenefit } from '../src/services/member/benefits';
import { type CostDetails, costOperations } from '../src/services/member/costs';
import { findCareOperations } from '../src/services/member/findCare';
import type { Operation } from '../src/services/operation';
import type { Asking } from './answering';
import { answerTo } from './assistant/understand';
import { planFor } from './care/asking';
import { networksFor } from './care/networks';
import { procedures } from './care/procedures';
import { type CareProvider, mainSpecialty } from './care/provider';
import { providers } from './care/providers';
import { specialties } from './care/specialties';
import { selfNumber } from './care/team/people';
import { services } from './members/claims/catalogue';
import { ledgerOf } from './members/claims/ledger';
import { memberShareOf } from './members/claims/shares';
import { type KindName, kindNames, kindOfCare } from './members/kindsOfCare';
import { languageOf } from './members/openPlan';
import type { Price } from './members/priceLists';

type Ask = <Request, Answer>(operation: Operation<Request, Answer>, request?: Request) => Promise<Answer>;

const WORDS = {
  en: {
    ask: 'how much is',
    none: 'Not covered',
    isNone: 'doesn’t pay for this',
    isUsedUp: 'next one yourself',
    later: 'Your plan pays for this from',
  },
  es: {
    ask: 'cuánto cuesta',
    none: 'No está cubierto',
    isNone: 'no paga esto',
    isUsedUp: 'La próxima la pagaría',
    later: 'Su plan paga esto a partir',
  },
};

const nameOf = ({ label }: MemberBenefit) => label?.[0]?.text ?? '';

/** What the pages about benefits and spending say about each kind of care. */
async function readBenefits(ask: Ask, asking: Asking) {
  const language = languageOf(asking);
  const { memberBenefit = [] } = (await ask(benefitOperations.getBenefits)).data ?? {};
  const personNum = selfNumber(asking);
  const { planVisits = [] } = (await ask(accumulatorOperations.getAccumulators, { personNum })).data ?? {};
  const listed = new Map(
    memberBenefit.flatMap(({ childBenefit = [] }) =>
      childBenefit.map(benefit => [
        nameOf(benefit),
        benefit.value?.flatMap(({ valueAmounts = [] }) => valueAmounts.map(({ value }) => value)) ?? [],
      ]),
    ),
  );
  const late = new Set(
    memberBenefit
      .flatMap(({ childBenefit = [] }) => childBenefit)
      .filter(({ webMessage = [] }) =>
        webMessage.some(({ text = '' }) => text.includes(WORDS[language].later)),
      )
      .map(nameOf),
  );
  const nameIn = (kind: KindName) => kindOfCare(kind).name[language];
  /** Plans with tiers have another price for the second one. */
  const hasTiers = listed.get(nameIn('visit'))?.length === 3;
  return {
    nameIn,
    isListed: (kind: KindName) => listed.has(nameIn(kind)),
    /** Undefined if the plan doesn't cover it. */
    priceOf(kind: KindName, isBest = true) {
      const [first, second = first] = listed.get(nameIn(kind)) ?? [];
      const price = hasTiers && !isBest ? second : first;
      return price === WORDS[language].none ? undefined : price;
    },
    /** The plan only covers it some months after its start. */
    isLate: (kind: KindName) => late.has(nameIn(kind)),
    isUsedUp: (kind: KindName) =>
      planVisits.some(
        ({ visitName, visitsCnt, maxVisits }) =>
          visitName === nameIn(kind) && Number(visitsCnt) >= Number(maxVisits),
      ),
  };
}

type Told = Awaited<ReturnType<typeof readBenefits>>;

/** What is left to pay until the year's limits, as a provider's page shows it. */
function roomIn(costs: CostDetails, isBest: boolean) {
  const prefix = isBest && costs.preferredNetworkMemberOutOfPocket ? 'preferredNetwork' : 'inNetwork';
  const leftOf = (limit: 'Deductible' | 'OutOfPocket') =>
    Math.min(
      ...(['Member', 'Family'] as const).flatMap(whose => {
        const { max, firstBar = 0 } = costs[`${prefix}${whose}${limit}`] ?? {};
        return max === undefined ? [] : max - firstBar;
      }),
    );
  const hasDeductible = costs[`${prefix}MemberDeductible`] !== undefined;
  return { deductible: hasDeductible ? leftOf('Deductible') : 0, outOfPocket: leftOf('OutOfPocket') };
}

const inAssistant = (told: Told, asking: Asking) =>
  kindNames.filter(told.isListed).flatMap(kind => {
    const language = languageOf(asking);
    const { ask, isNone, isUsedUp } = WORDS[language];
    const text = `${ask} ${told.nameIn(kind).toLowerCase()}`;
    const answer = JSON.stringify(answerTo({ ...asking, language, text }));
    const expected = told.isUsedUp(kind) ? isUsedUp : (told.priceOf(kind) ?? isNone);
    return answer.includes(expected) ? [] : { text, expected, answer };
  });

/** The prices of one provider for each specialty and procedure, on their page and in search results. */
async function withProviders(told: Told, ask: Ask, asking: Asking) {
  const networks = networksFor(planFor(asking));
  const isPriced = (provider: CareProvider) =>
    provider.priceLevel !== undefined &&
    provider.video !== 'only' &&
    provider.networks.some(network => networks.includes(network));
  const search = { categoryCode: 'All', start: 1, end: 2000 };
  const { provider: found } = await ask(findCareOperations.getFindCareProvidersList, search);
  const inList = new Map(found?.providerList?.map(entry => [entry.providerKey, entry.estimatedCostShare]));
  const works = [
    // Imaging centers have prices for scans, but none for a visit.
    ...specialties
      .filter(({ category }) => category !== '05')
      .map(({ care, code }) => ({ care, by: [code], procedureCode: undefined })),
    ...procedures.flatMap(({ care, code, doneBy, price }) =>
      price ? { care, by: doneBy.map(one => one.code), procedureCode: code } : [],
    ),
  ];
  const wrong = works.map(async ({ care, by, procedureCode }) => {
    const provider = providers.find(one => by.includes(mainSpecialty(one).code) && isPriced(one));
    if (!provider) return [];
    const { key: providerKey, isPreferred } = provider;
    const costs = procedureCode
      ? await ask(costOperations.postCostDetails, { providerKey, procedureCode })
      : await ask(costOperations.getProviderCostDetails, { locale: 'EN', providerKey });
    const price = told.priceOf(care, isPreferred);
    const total = Number(costs.totalCost);
    const expected = !price
      ? null
      : told.isUsedUp(care) || told.isLate(care)
        ? total
        : memberShareOf(price as Price, total, roomIn(costs, isPreferred)).member;
    const listed = procedureCode ? expected : (inList.get(providerKey) ?? expected);
    return costs.estimatedCostShare === expected && listed === expected && !price === !!costs.notCovered
      ? []
      : { care, procedureCode, price, expected, onPage: costs.estimatedCostShare, listed };
  });
  return (await Promise.all(wrong)).flat();
}

/** A copay in a claim is never higher than in the benefits, and a percentage is always the same. */
const inClaims = (told: Told, asking: Asking) =>
  ledgerOf(planFor(asking).contract.contractNumber ?? '')
    .filter(({ bill, network }) => bill.status === 'Processed' && network !== 'OON')
    .flatMap(({ id, lines, network }) =>
      lines.flatMap(({ service, costs }) => {
        const price = told.priceOf(services[service].care, network !== 'Tier2') ?? '$Infinity';
        const { coinsurancePercentage: share, totalCopayAmt: copay = 0 } = costs;
        const isRight = price.endsWith('%')
          ? share === undefined || `${share}%` === price
          : Number(copay) <= Number(price.slice(1)) && share === undefined;
        return isRight ? [] : { id, service, price, share, copay };
      }),
    );

/** Every price that differs from the list of benefits. */
export async function wrongPrices(ask: Ask, asking: Asking) {
  const told = await readBenefits(ask, asking);
  return [
    ...inAssistant(told, asking),
    ...(await withProviders(told, ask, asking)),
    ...inClaims(told, asking),
  ];
}
