import type { Language } from '../../src/services/member/session';
import { type Words, words } from '../words';
import { coverOf } from './cover';
import { day, inWords, monthsAfter, newYear } from './days';
import { type KindName, kindOfCare } from './kindsOfCare';
import type { Plan } from './plans';
import { isCovered, termsOf } from './planTerms';
import { supplement } from './priceLists';
import { peopleOn } from './relationshipList';
import { visitsOf } from './spending/visits';

const APPROVALS = {
  always: words(
    'Your doctor asks us for approval before the appointment. Without it the plan may not pay.',
    'Su médico nos pide la aprobación antes de la cita. Sin ella, es posible que el plan no pague.',
  ),
  ifPlanned: words(
    'For planned care, your doctor asks us first. In an emergency, nobody has to.',
    'Si la atención es planeada, su médico nos pide antes la aprobación. En una emergencia no hace falta.',
  ),
};

/** The day from which the plan covers this, if members have to wait for it. */
function waitFor({ contract }: Plan, kind: KindName): Words[] {
  const months = termsOf(contract.contractNumber).priceList.waits?.[kind];
  const { effectiveDate } = contract;
  if (!months || !effectiveDate) return [];
  const from = monthsAfter(effectiveDate, months);
  const on = (language: Language) => inWords(from.slice(5), language);
  return [
    words(
      `Your plan pays for this from ${on('en')}, ${from.slice(0, 4)}: ${months} months after it starts.`,
      `Su plan paga esto a partir del ${on('es')} de ${from.slice(0, 4)}: ${months} meses después de su inicio.`,
    ),
  ];
}

/** Who has to approve it first. For supplements, Medicare approves the care. */
export function approvalFor({ contract }: Plan, kind: KindName): Words[] {
  const { contractNumber } = contract;
  const { approval } = kindOfCare(kind);
  const mustAsk = termsOf(contractNumber).priceList !== supplement && isCovered(contractNumber, kind);
  return approval && mustAsk ? [APPROVALS[approval]] : [];
}

/** What must be said together with the price, because the price alone would promise too much. */
export function conditionsFor(plan: Plan, kind: KindName): Words[] {
  const note = termsOf(plan.contract.contractNumber).priceList.notes?.[kind];
  return [...waitFor(plan, kind), ...(note ? [note] : [])];
}

/** How often the plan covers it in a year. */
export function yearlyLimitFor({ contract }: Plan, kind: KindName): Words[] {
  const most = termsOf(contract.contractNumber).priceList.visits?.[kind];
  if (!most) return [];
  return most === 1
    ? [words('Your plan pays for one visit a year.', 'Su plan paga una consulta al año.')]
    : [words(`Your plan pays for ${most} visits a year.`, `Su plan paga ${most} consultas al año.`)];
}

export interface CareTerms {
  name: Words;
  /** "none": the plan never covers it. "coming", "ended": not on that day. "usedUp": not again this year. */
  cover: ReturnType<typeof coverOf> | 'usedUp';
  /** Set if the plan only covers a limited number per year. */
  visits?: { used: number; allowed: number };
  notes: readonly Words[];
  /** Plans cover more of what children need. */
  isChild: boolean;
}

const isUnder19 = (contract: string, person: number, on: string) =>
  monthsAfter(peopleOn(contract)[person]?.dob ?? '1900-01-01', 19 * 12) > on;

/**
 * Whether a plan covers a kind of care for one of its people on a certain day, and what they must know about it. The
 * price comes from `priceOf`.
 */
export function careTerms(plan: Plan, kind: KindName, { person = 0, on = day() } = {}): CareTerms {
  const { contractNumber = '' } = plan.contract;
  const counted = visitsOf(contractNumber, person).find(other => other.kind === kind);
  const visits = counted && { used: on < newYear(1) ? counted.used : 0, allowed: counted.allowed };
  const isChild = isUnder19(contractNumber, person, on);
  const cover = coverOf(plan, kind, on, isChild);
  const isUsedUp = cover === 'running' && visits && visits.used >= visits.allowed;
  return {
    name: kindOfCare(kind).name,
    cover: isUsedUp ? 'usedUp' : cover,
    visits,
    isChild,
    notes: [...approvalFor(plan, kind), ...conditionsFor(plan, kind)],
  };
}
