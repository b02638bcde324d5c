import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { readDate } from '@/format/readDate';
import type { Contract } from '@/services/member/session';

type Plan = Partial<Contract>;

type Care = 'Health' | 'Dental' | 'Pharmacy' | 'Vision';

/** The kinds of plans that the app supports. Others open on the web. */
export const SUPPORTED_PLANS: readonly Care[] = ['Health', 'Dental'];

/** Back ends write what a plan covers in upper or lower case. */
const careOf = ({ planInclude = '' }: Plan = {}) => String(planInclude).toLowerCase();

/** Whether the plan covers this kind of care, perhaps among others. */
export const covers = (plan: Plan | undefined, care: Care) => careOf(plan).includes(care.toLowerCase());
export const coversOnly = (plan: Plan | undefined, care: Care) => careOf(plan) === care.toLowerCase();

export const isServedByApp = (plan: Plan) =>
  !plan.planInclude || SUPPORTED_PLANS.some(care => covers(plan, care));

const segmentHas = ({ segment = '' }: Plan, ...parts: string[]) =>
  parts.some(part => segment.toLowerCase().includes(part));

const isDigitalGroup = ({ grpBusClsCd, grpBusClsCode }: Plan) => (grpBusClsCd ?? grpBusClsCode) === '01';

export const isMedicare = (plan: Plan) => segmentHas(plan, 'medicare');
export const isUnder65 = (plan: Plan) => segmentHas(plan, 'under 65');

/** Whether the digital platform serves this plan. */
export function isServedDigitally(plan: Plan): boolean {
  if (isMedicare(plan)) return true;
  return (
    plan.app === 'digital' &&
    (isDigitalGroup(plan) ||
      segmentHas(plan, 'under 65', 'large group', 'mid group') ||
      covers(plan, 'Dental'))
  );
}

/** Whether a member whose only plan is this one goes straight to the digital platform. */
export const leadsToDigital = (plan: Plan) =>
  plan.app === 'digital' &&
  (segmentHas(plan, 'over 65', 'under 65') || isDigitalGroup(plan) || coversOnly(plan, 'Dental'));

type PlanPhase = 'coming' | 'running' | 'ended';

/**
 * Whether the plan is running today, or on another day. Always use this: it reads all date formats, and plans
 * start and end with whole days.
 */
export function phaseOf({ effectiveDate, expirationDate }: Plan, on = new Date()): PlanPhase {
  const [first, last] = [effectiveDate, expirationDate].map(day => readDate(String(day ?? '')));
  if (first && startOfDay(first) > on) return 'coming';
  return last && endOfDay(last) < on ? 'ended' : 'running';
}

/** Compares plans for sorting: health plans come first. */
export const sortHealthContracts = (one: Plan, other: Plan) =>
  Number(covers(other, 'Health')) - Number(covers(one, 'Health'));

/** Puts the running plan first, and the one that follows it second. */
export function sortPreEffectivePlacement<P extends Plan>(plans: readonly P[]): readonly P[] {
  const coming = plans.find(plan => phaseOf(plan) === 'coming');
  const running = plans.find(plan => plan.effectiveDate && phaseOf(plan) === 'running');
  if (!coming || !running) return plans;
  return [running, coming, ...plans.filter(plan => plan !== coming && plan !== running)];
}
