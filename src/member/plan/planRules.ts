import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { readDate } from '@/format/readDate';
import type { Contract } from '@/services/member/session';

type Plan = Partial<Contract>;

type Care = 'Health' | 'Dental' | 'Pharmacy' | 'Vision';

/** The plan kinds that the app serves; others open on the web. */
export const SUPPORTED_PLANS: readonly Care[] = ['Health', 'Dental'];

/** Back ends write what a plan is for in any letter case. */
const careOf = ({ planInclude = '' }: Plan = {}) => String(planInclude).toLowerCase();

/** Whether the plan is for this kind of care, perhaps among others. */
export const covers = (plan: Plan | undefined, care: Care) => careOf(plan).includes(care.toLowerCase());
export const coversOnly = (plan: Plan | undefined, care: Care) => careOf(plan) === care.toLowerCase();

export const isServedByApp = (plan: Plan) =>
  !plan.planInclude || SUPPORTED_PLANS.some(care => covers(plan, care));

const segmentHas = ({ segment = '' }: Plan, ...parts: string[]) =>
  parts.some(part => segment.toLowerCase().includes(part));

const isDigitalGroup = ({ grpBusClsCd, grpBusClsCode }: Plan) => (grpBusClsCd ?? grpBusClsCode) === '01';

export const isMedicare = (plan: Plan) => segmentHas(plan, 'medicare');
export const isUnder65 = (plan: Plan) => segmentHas(plan, 'under 65');

/** Which platform's services start the session for this plan. */
export function isServedDigitally(plan: Plan): boolean {
  if (isMedicare(plan)) return true;
  return (
    plan.app === 'digital' &&
    (isDigitalGroup(plan) ||
      segmentHas(plan, 'under 65', 'large group', 'mid group') ||
      covers(plan, 'Dental'))
  );
}

/** Whether a member with this plan alone goes straight on to the digital platform. */
export const leadsToDigital = (plan: Plan) =>
  plan.app === 'digital' &&
  (segmentHas(plan, 'over 65', 'under 65') || isDigitalGroup(plan) || coversOnly(plan, 'Dental'));

type PlanPhase = 'coming' | 'running' | 'ended';

/**
 * Whether the plan runs today, or on another day, however its back end writes dates. Whoever needs to know asks this:
 * plans begin and end with whole days.
 */
export function phaseOf({ effectiveDate, expirationDate }: Plan, on = new Date()): PlanPhase {
  const [first, last] = [effectiveDate, expirationDate].map(day => readDate(String(day ?? '')));
  if (first && startOfDay(first) > on) return 'coming';
  return last && endOfDay(last) < on ? 'ended' : 'running';
}

/** For a sort that puts health plans first. */
export const sortHealthContracts = (one: Plan, other: Plan) =>
  Number(covers(other, 'Health')) - Number(covers(one, 'Health'));

/** Puts the plan that runs and the one that follows it first. */
export function sortPreEffectivePlacement<P extends Plan>(plans: readonly P[]): readonly P[] {
  const coming = plans.find(plan => phaseOf(plan) === 'coming');
  const running = plans.find(plan => plan.effectiveDate && phaseOf(plan) === 'running');
  if (!coming || !running) return plans;
  return [running, coming, ...plans.filter(plan => plan !== coming && plan !== running)];
}
