/*
 * Estimates what a care path costs a member. servicesOf goes through the services in order and
 * pays for each procedure as often as it is done. Every payment yields a new payer with less left
 * of its limits, which the next payment uses, so the order changes the amounts. priceOf then adds
 * up the known costs and compares the payments with the limits of the original payer, which stays
 * as it was.
 */
import type {
  Availability,
  ProcedureEstimate,
  SosCostDetail,
} from '../../../src/services/member/estimateRecords';
import type { Language } from '../../../src/services/member/session';
import { cents } from '../../members/claims/shares';
import { barsOf, visitLimitsOf } from '../costs/costDetails';
import type { Limit, Limits, Payer } from '../costs/limits';
import { isPaidInFull, type Share, shareOf } from '../costs/share';
import type { Procedure } from '../procedures';
import type { CareProvider } from '../provider';
import { providerOf } from '../providers';
import type { CarePath, PathService } from './carePaths';
import type { Estimate } from './kept';

/**
 * Never goes beyond the limit: with 450 of 500 spent, adding 100 gives 500. A limit that the plan
 * doesn't have stays undefined.
 */
const more = (limit: Limit | undefined, adds: number): Limit | undefined =>
  limit && { ...limit, spent: Math.min(limit.most, limit.spent + adds) };

/** The same payer after this payment: for the next one, less of the deductible is left. */
const after = (payer: Payer, { network, counted }: Share): Payer => ({
  ...payer,
  // Asks the previous payer first, so the payments add up through the chain of payers. Only the
  // network that was used changes, and each payment counts for both the person and the family.
  limitsIn: other => {
    const limits = payer.limitsIn(other);
    if (other !== network) return limits;
    return {
      deductible: more(limits.deductible, counted.deductible),
      familyDeductible: more(limits.familyDeductible, counted.deductible),
      outOfPocket: more(limits.outOfPocket, counted.outOfPocket),
      familyOutOfPocket: more(limits.familyOutOfPocket, counted.outOfPocket),
    } satisfies Limits;
  },
});

/**
 * Nothing known is checked first, so an empty list is NOT_AVAILABLE as well. One of three is
 * PARTIALLY_AVAILABLE.
 */
const availability = (known: number, all: number): Availability => {
  if (known === 0) return 'NOT_AVAILABLE';
  return known < all ? 'PARTIALLY_AVAILABLE' : 'AVAILABLE';
};

interface PricedService extends ProcedureEstimate {
  service: PathService;
  availability: Availability;
}

/**
 * Unknown amounts count as 0, so callers have to check separately whether anything is known.
 */
const sumOf = (amounts: readonly (number | undefined)[]) =>
  cents(amounts.reduce<number>((sum, amount = 0) => sum + amount, 0));

interface Question {
  payer: Payer;
  path: CarePath;
  estimate: Estimate;
  language: Language;
  isOutside?: boolean;
}

/** What each service of a care path costs the member, in the order of payment. */
function servicesOf({ payer, path, estimate, language, isOutside }: Question) {
  let now = payer;
  const shares: Share[] = [];
  /** Pays for one procedure, and updates the limits for the next one. */
  const pay = (provider: CareProvider | undefined, procedure: Procedure) => {
    // Without a chosen provider the cost is unknown, and the limits stay untouched for the next
    // service.
    if (!provider) return undefined;
    const where = isOutside ? 'OON' : undefined;
    const share = shareOf(now, provider, procedure, where);
    // No share can mean two things: the plan already pays everything, which costs the member 0, or
    // there is no price.
    if (!share) return isPaidInFull(now, provider, procedure.care, where) ? 0 : undefined;
    now = after(now, share);
    shares.push(share);
    return share.member;
  };
  const services = path.services.map((service): PricedService => {
    const provider = providerOf(estimate.chosen[service.claimNumber]?.key);
    const procedures = service.work.map(({ procedure, times }) => {
      // Pays one by one instead of multiplying, because the same visit can get cheaper once the
      // deductible or the yearly limit is reached. Of 12 visits, the first may cost more than the
      // last.
      const paid = Array.from({ length: times }, () => pay(provider, procedure));
      const isKnown = paid.every(amount => amount !== undefined);
      return {
        procedureCode: procedure.code,
        procedureDescription: procedure.name[language],
        qty: times,
        totalCostProcedureCodes: isKnown ? sumOf(paid) : undefined,
        costAvailabilityStatus: availability(Number(isKnown), 1),
      };
    });
    // Leaves out unknown costs but keeps 0, which is a known price.
    const known = procedures.flatMap(({ totalCostProcedureCodes }) => totalCostProcedureCodes ?? []);
    return {
      service,
      displayTag: service.name[language],
      providerDisplayName: provider?.name,
      estimatedCost: known.length > 0 ? sumOf(known) : undefined,
      procedures,
      availability: availability(known.length, procedures.length),
    };
  });
  return { services, shares };
}

/**
 * Tells a total that nobody knows from care that costs nothing.
 */
const UNKNOWN = -1;

export function priceOf(question: Question): SosCostDetail & { services: PricedService[] } {
  const { payer, path, language } = question;
  const { services, shares } = servicesOf(question);
  const known = services.filter(({ estimatedCost }) => estimatedCost !== undefined);
  const lines = services.flatMap(({ procedures = [] }) => procedures);
  const total = sumOf(known.map(({ estimatedCost }) => estimatedCost));
  // The bars need the payer from before the estimate, since the shares are passed along
  // separately. The total may cover only some of the services, and costAvailability says so,
  // counted by procedure and not by service. The procedureEstimates leave out the service and its
  // availability, while "services" keeps them, so that partPrice can find its service again.
  return {
    ...barsOf(payer, shares),
    visitLimits: visitLimitsOf(
      payer,
      path.services.flatMap(({ work }) => work.map(({ procedure }) => procedure.care)),
      language,
    ),
    visitEstimatedCostTotal: known.length > 0 ? total : UNKNOWN,
    costAvailability: {
      status: availability(
        lines.filter(line => line.costAvailabilityStatus === 'AVAILABLE').length,
        lines.length,
      ),
    },
    procedureEstimates: services.map(({ service, availability: _status, ...entry }) => entry),
    carepathId: path.id,
    services,
  };
}
