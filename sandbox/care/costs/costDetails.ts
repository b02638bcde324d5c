import type { CostDetails, CostLimits, LimitBar, VisitLimit } from '../../../src/services/member/costs';
import type { Language } from '../../../src/services/member/session';
import { cents } from '../../members/claims/shares';
import { type NetworkCode, priceOf, termsOf } from '../../members/planTerms';
import { type CountedCareName, visitsOf } from '../../members/spending/visits';
import { type CareProvider, mainSpecialty } from '../provider';
import { hasLevels, type Limit, type Limits, type Payer } from './limits';
import { networkOf, type Share, shareOf, type Work } from './share';

const barOf = (limit: Limit | undefined, adds: number): LimitBar | undefined =>
  limit && { max: limit.most, firstBar: limit.spent, secondBar: cents(adds) };

type Prefix = 'inNetwork' | 'preferredNetwork' | 'outOfNetwork';

const barsFor = (
  prefix: Prefix,
  limits: Limits,
  adds: Pick<Share, 'member' | 'towardDeductible'>,
): CostLimits => ({
  [`${prefix}MemberDeductible`]: barOf(limits.deductible, adds.towardDeductible),
  [`${prefix}MemberOutOfPocket`]: barOf(limits.outOfPocket, adds.member),
  [`${prefix}FamilyDeductible`]: barOf(limits.familyDeductible, adds.towardDeductible),
  [`${prefix}FamilyOutOfPocket`]: barOf(limits.familyOutOfPocket, adds.member),
});

/** How costs count toward the limits of each network: they fill those of their own only. */
export function barsOf({ contract, limitsIn }: Payer, shares: readonly Share[]) {
  const bars = (prefix: Prefix, network: NetworkCode) => {
    const own = shares.filter(share => share.network === network);
    return barsFor(prefix, limitsIn(network), {
      member: own.reduce((sum, { member }) => sum + member, 0),
      towardDeductible: own.reduce((sum, { towardDeductible }) => sum + towardDeductible, 0),
    });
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

/** Care that the plan pays for only so many times a year, by who gives it. */
const COUNTED: Readonly<Record<string, CountedCareName>> = {
  '026': 'therapy',
  '035': 'chiropractor',
  A03: 'acupuncture',
  '307': 'homeNurse',
  '041': 'eyes',
};

export function visitLimitsOf(
  { contract, person }: Payer,
  specialties: readonly string[],
  language: Language,
): VisitLimit[] {
  const counted = new Set(specialties.map(code => COUNTED[code]));
  return visitsOf(contract, person)
    .filter(({ key }) => counted.has(key))
    .map(({ name, used, allowed }) => ({
      service: name[language],
      used: String(used),
      allowed: String(allowed),
    }));
}

/** What a visit or a procedure costs a member with one provider, and how it counts. */
export function costDetailsOf(
  payer: Payer,
  provider: CareProvider,
  work: Work,
  { language, isOutside }: { language: Language; isOutside?: boolean },
): CostDetails {
  const network = isOutside ? 'OON' : networkOf(payer, provider);
  const share = shareOf(payer, provider, work, network);
  const { code } = mainSpecialty(provider);
  return {
    ...barsOf(payer, share ? [share] : []),
    estimatedCostShare: share?.member ?? null,
    totalCost: share?.total ?? null,
    planPays: share ? cents(share.total - share.member) : null,
    placeOfServiceCode: work.care === 'hospital' ? '22' : '11',
    specialistOfficeVisit: priceOf(payer.contract, 'specialist'),
    visitLimits: visitLimitsOf(payer, [code], language),
  };
}
