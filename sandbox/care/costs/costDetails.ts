/*
 * Turns one visit or procedure with one provider into the figures the app shows: the total, the
 * member's and the plan's parts, and bars for the limits. The network is settled first, the share
 * of the bill is worked out in it, and that share then feeds the limit bars, while wording and
 * visit counts come from the plan's terms. No state is kept here, as terms and limits are read
 * through the payer. Without a share, the amounts are null and the bars add nothing.
 */
import type { CostDetails, CostLimits, LimitBar, VisitLimit } from '../../../src/services/member/costs';
import type { Language } from '../../../src/services/member/session';
import { cents, type Room } from '../../members/claims/shares';
import { type KindName, kindOfCare } from '../../members/kindsOfCare';
import { type NetworkCode, priceOf, termsOf } from '../../members/planTerms';
import { words } from '../../words';
import type { CareProvider } from '../provider';
import { hasLevels, type Limit, type Limits, type Payer } from './limits';
import { networkOf, type Share, shareOf, type Work } from './share';

/**
 * A missing limit stays undefined and so gets no bar. With a limit of 1500, 400 spent and a bill
 * that adds 120, the result is max 1500, firstBar 400 and secondBar 120.
 */
const barOf = (limit: Limit | undefined, adds: number): LimitBar | undefined =>
  limit && { max: limit.most, firstBar: limit.spent, secondBar: cents(adds) };

type Prefix = 'inNetwork' | 'preferredNetwork' | 'outOfNetwork';

/**
 * One bill counts towards the member's and the family's limits alike, so both bars get the same
 * addition.
 */
const barsFor = (prefix: Prefix, limits: Limits, adds: Room): CostLimits => ({
  [`${prefix}MemberDeductible`]: barOf(limits.deductible, adds.deductible),
  [`${prefix}MemberOutOfPocket`]: barOf(limits.outOfPocket, adds.outOfPocket),
  [`${prefix}FamilyDeductible`]: barOf(limits.familyDeductible, adds.deductible),
  [`${prefix}FamilyOutOfPocket`]: barOf(limits.familyOutOfPocket, adds.outOfPocket),
});

/** How costs count towards the limits. Each network has its own. */
export function barsOf({ contract, limitsIn, hidesFamily }: Payer, shares: readonly Share[]) {
  const bars = (prefix: Prefix, network: NetworkCode) => {
    // Compares with the network that the share ended up in, which can differ from the one asked
    // for: shareOf moves care that is paid anywhere from OON to an inside network, and its amounts
    // belong on those bars.
    const own = shares.filter(share => share.network === network);
    const { deductible, outOfPocket, ...family } = limitsIn(network);
    // Spreading false adds nothing, so hidden family limits are left undefined, and showInnFamily
    // and showOonFamily turn false with them.
    return barsFor(
      prefix,
      { deductible, outOfPocket, ...(!hidesFamily && family) },
      {
        deductible: own.reduce((sum, { counted }) => sum + counted.deductible, 0),
        outOfPocket: own.reduce((sum, { counted }) => sum + counted.outOfPocket, 0),
      },
    );
  };
  const inside: CostLimits = hasLevels(contract)
    ? { ...bars('inNetwork', 'Tier2'), ...bars('preferredNetwork', 'Tier1') }
    : bars('inNetwork', 'INN');
  const all: CostLimits = { ...inside, ...bars('outOfNetwork', 'OON') };
  const isPaidOutside = 'OON' in termsOf(contract).limits;
  return {
    ...all,
    showInnIndv: true,
    showInnFamily: Boolean(all.inNetworkFamilyOutOfPocket),
    showOonIndv: isPaidOutside,
    showOonFamily: isPaidOutside && Boolean(all.outOfNetworkFamilyDeductible),
  };
}

/** Care that the plan only covers a limited number of times a year. */
export const visitLimitsOf = (
  { termsFor }: Payer,
  kinds: readonly KindName[],
  language: Language,
): VisitLimit[] =>
  [...new Set(kinds)].flatMap(kind => {
    const { name, visits } = termsFor(kind);
    // The empty array makes flatMap drop a kind without a visit limit.
    return visits
      ? { service: name[language], used: String(visits.used), allowed: String(visits.allowed) }
      : [];
  });

const IN_AN_OFFICE: readonly KindName[] = ['visit', 'specialist'];

const THE_SCAN = words('Price depends on the scan', 'El precio depende del estudio');

/** What a price is for, and whether there can be one at all. Procedures have their own names. */
export function pricedFor({ termsFor }: Payer, { care, price }: Work, language: Language, isVisit: boolean) {
  const { cover, name } = termsFor(care);
  // A visit without a price gets dependsOn instead of pricedFor, unless the plan doesn't cover it:
  // then only notCovered is set.
  return {
    pricedFor: isVisit && price !== undefined && !IN_AN_OFFICE.includes(care) ? name[language] : undefined,
    notCovered: cover === 'none' ? name[language] : undefined,
    dependsOn: isVisit && price === undefined && cover !== 'none' ? THE_SCAN[language] : undefined,
  };
}

/** What a visit or a procedure with a provider costs a member, and how it counts towards the limits. */
export function costDetailsOf(
  payer: Payer,
  provider: CareProvider,
  work: Work,
  { language, isOutside }: { language: Language; isOutside?: boolean },
): CostDetails {
  const network = isOutside ? 'OON' : networkOf(payer, provider);
  const share = shareOf(payer, provider, work, network);
  // A total of 200 with a member's part of 40 gives planPays 160. An unknown share gives null,
  // because 0 would mean that nothing is paid.
  return {
    ...barsOf(payer, share ? [share] : []),
    ...pricedFor(payer, work, language, !('code' in work)),
    estimatedCostShare: share?.member ?? null,
    totalCost: share?.total ?? null,
    planPays: share ? cents(share.total - share.member) : null,
    placeOfServiceCode: kindOfCare(work.care).rate === 'hospital' ? '22' : '11',
    specialistOfficeVisit: priceOf(payer.contract, 'specialist'),
    visitLimits: visitLimitsOf(payer, [work.care], language),
  };
}
