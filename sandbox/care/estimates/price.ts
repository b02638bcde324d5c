import type { Availability, ProcedureEstimate, SosCostDetail } from '../../../src/services/member/estimates';
import type { Language } from '../../../src/services/member/session';
import { barsOf, visitLimitsOf } from '../costs/costDetails';
import { hasLevels, type Limit, type Limits, type Payer } from '../costs/limits';
import { cents, networkOf, type Share, shareOf } from '../costs/share';
import { providerOf } from '../providers';
import type { CarePath, PathService } from './carePaths';
import type { Estimate } from './kept';

const more = (limit: Limit | undefined, adds: number): Limit | undefined =>
  limit && { ...limit, spent: Math.min(limit.most, limit.spent + adds) };

/** The same payer once this is paid: what comes later finds less of the deductible left. */
const after = (payer: Payer, { network, member, towardDeductible }: Share): Payer => ({
  ...payer,
  limitsIn: other => {
    const limits = payer.limitsIn(other);
    if (other !== network) return limits;
    return {
      deductible: more(limits.deductible, towardDeductible),
      familyDeductible: more(limits.familyDeductible, towardDeductible),
      outOfPocket: more(limits.outOfPocket, member),
      familyOutOfPocket: more(limits.familyOutOfPocket, member),
    } satisfies Limits;
  },
});

const availability = (known: number, all: number): Availability => {
  if (known === 0) return 'NOT_AVAILABLE';
  return known < all ? 'PARTIALLY_AVAILABLE' : 'AVAILABLE';
};

export interface PricedService extends ProcedureEstimate {
  service: PathService;
  availability: Availability;
}

interface Priced {
  payer: Payer;
  services: PricedService[];
  towardDeductible: number;
}

const sumOf = (amounts: readonly (number | undefined)[]) =>
  cents(amounts.reduce<number>((sum, amount = 0) => sum + amount, 0));

function priced(
  before: Priced,
  service: PathService,
  estimate: Estimate,
  isOutside: boolean,
  language: Language,
) {
  const provider = providerOf(estimate.chosen[service.claimNumber]?.key);
  let { payer, towardDeductible } = before;
  const procedures = service.work.map(({ procedure, times }) => {
    const shares = Array.from({ length: times }, () => {
      const network = isOutside ? 'OON' : undefined;
      const share = provider && shareOf(payer, provider, procedure, network);
      if (share) {
        payer = after(payer, share);
        towardDeductible += share.towardDeductible;
      }
      return share;
    });
    const isKnown = shares.every(Boolean);
    return {
      procedureCode: procedure.code,
      procedureDescription: procedure.name[language],
      qty: times,
      totalCostProcedureCodes: isKnown ? sumOf(shares.map(share => share?.member)) : undefined,
      costAvailabilityStatus: availability(Number(isKnown), 1),
    };
  });
  const known = procedures.filter(({ totalCostProcedureCodes }) => totalCostProcedureCodes !== undefined);
  const entry: PricedService = {
    service,
    displayTag: service.name[language],
    providerDisplayName: provider?.name,
    estimatedCost: known.length > 0 ? sumOf(known.map(line => line.totalCostProcedureCodes)) : undefined,
    procedures,
    availability: availability(known.length, procedures.length),
  };
  return { payer, towardDeductible, services: [...before.services, entry] };
}

interface Question {
  payer: Payer;
  path: CarePath;
  estimate: Estimate;
  language: Language;
  isOutside?: boolean;
}

/** What each service of a care path costs the member, in the order in which they are paid. */
export const servicesOf = ({ payer, path, estimate, language, isOutside = false }: Question) =>
  path.services.reduce<Priced>((before, service) => priced(before, service, estimate, isOutside, language), {
    payer,
    services: [],
    towardDeductible: 0,
  });

const UNKNOWN = -1;

export function priceOf(question: Question): SosCostDetail & { services: PricedService[] } {
  const { payer, path, estimate, isOutside, language } = question;
  const { services, towardDeductible } = servicesOf(question);
  const known = services.filter(({ estimatedCost }) => estimatedCost !== undefined);
  const lines = services.flatMap(({ procedures = [] }) => procedures);
  const total = sumOf(known.map(({ estimatedCost }) => estimatedCost));
  const [first] = Object.values(estimate.chosen).flatMap(({ key }) => providerOf(key) ?? []);
  const inside = first ? networkOf(payer, first) : hasLevels(payer.contract) ? 'Tier2' : 'INN';
  return {
    ...barsOf(payer, { network: isOutside ? 'OON' : inside, member: total, towardDeductible }),
    visitLimits: visitLimitsOf(
      payer.contract,
      path.services.flatMap(({ by }) => by.map(({ code }) => code)),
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
