import type { MemberFlags } from '../../src/services/member/configuration';
import type { Language } from '../../src/services/member/session';
import { type Asking, refuse } from '../answering';
import { type Memory, memoryOf } from '../memory';
import { day } from './days';
import { type DemoMember, members } from './members';
import type { Plan } from './plans';

type Delegation = NonNullable<DemoMember['actsFor']>[number];
type Access = NonNullable<Delegation['access']>;

/** Two people on a contract may each have an account, so a plan is named by both numbers. */
const nameOf = ({ contractNumber = '', principalPartyId = '' }: Partial<Plan['contract']> = {}) =>
  `${contractNumber} ${principalPartyId}`.trim();

const isSame = (one?: Plan, other?: Plan) => nameOf(one?.contract) === nameOf(other?.contract);

/** Some requests only name the contract. */
const isNamed = ({ contract }: Plan, name: string) =>
  [contract.contractNumber, nameOf(contract)].includes(name);

interface Right {
  access: Access | 'none';
  lastDay?: string | null;
  /** How many last days have passed before this one. */
  passed?: number;
}

/** This member's rights to help others, by plan, if its owner has changed them. */
const changedRights = (memory: Memory) => memory.get('rights', (): Record<string, Right> => ({}));

const isOver = ({ lastDay }: Partial<Right> = {}) => !!lastDay && lastDay < day();

const passedIn = (right: Partial<Right> = {}) => (right.passed ?? 0) + Number(isOver(right));

function rightOf(memory: Memory, plan?: Plan, first?: Access) {
  const right = changedRights(memory)[nameOf(plan?.contract)];
  return isOver(right) ? 'none' : (right?.access ?? first);
}

/**
 * Changes or ends somebody's right to help with the plans of `owner`. Without `lastDay`, the last day stays the same.
 */
export function changeRight(
  helper: DemoMember,
  owner: DemoMember,
  access: Right['access'],
  lastDay?: string | null,
) {
  const before = accessTo(owner, helper);
  const rights = changedRights(memoryOf(helper));
  for (const name of owner.plans.map(({ contract }) => nameOf(contract))) {
    const known = rights[name];
    const right = { access, lastDay: lastDay === undefined ? known?.lastDay : lastDay };
    const isRenewed = isOver(known) && !isOver(right);
    rights[name] = { ...right, passed: (known?.passed ?? 0) + Number(isRenewed) };
  }
  if (before && access !== 'edit' && access !== before) noteEnding(owner);
}

const endingsNoted = (owner: DemoMember) => memoryOf(owner).get('endings', () => 0);

/** Somebody's help has ended or become less. Not everybody who helps has an account. */
export const noteEnding = (owner: DemoMember) => memoryOf(owner).set('endings', endingsNoted(owner) + 1);

/** Different whenever somebody's help has ended or become less. */
export function endingsOf(owner: DemoMember) {
  const name = nameOf(owner.plans[0]?.contract);
  const passed = members.map(helper => passedIn(changedRights(memoryOf(helper))[name]));
  return [endingsNoted(owner), ...passed].join();
}

/** The people whose invitation this member has accepted. */
const acceptedIn = (memory: Memory) => memory.get('accepted', (): Delegation[] => []);

/** Whether somebody helps `owner`, or used to. */
const hasHelped = (helper: DemoMember, { plans: [plan] }: DemoMember) =>
  plan !== undefined &&
  [...(helper.actsFor ?? []), ...acceptedIn(memoryOf(helper))].some(known => isSame(known.plan, plan));

/** Gives somebody the right to help `owner` with all their plans, also if they had it before. */
export function giveRight(
  helper: DemoMember,
  owner: DemoMember,
  access: Access,
  lastDay: string | null = null,
) {
  const isKnown = hasHelped(helper, owner);
  changeRight(helper, owner, access, lastDay);
  if (isKnown) return;
  const person = { firstName: owner.firstName, lastName: 'Sample' };
  acceptedIn(memoryOf(helper)).push(...owner.plans.map(plan => ({ person, plan })));
}

/** The people whom a member may help today. */
export const delegationsOf = ({ member, memory }: Asking): Delegation[] =>
  [...(member.actsFor ?? []), ...acceptedIn(memory)].flatMap(delegation => {
    const access = rightOf(memory, delegation.plan, delegation.access);
    return access === 'none' ? [] : { ...delegation, access };
  });

const accessTo = ({ plans: [plan] }: DemoMember, helper: DemoMember) =>
  delegationsOf({ member: helper, memory: memoryOf(helper) }).find(known => isSame(known.plan, plan))?.access;

const changedFlags = (memory: Memory) => memory.get('flags', (): MemberFlags => ({}));

/** Saves a member's settings, such as their language, for all their plans. */
export const changeFlags = (memory: Memory, changes: MemberFlags) =>
  memory.set('flags', { ...changedFlags(memory), ...changes });

const placeOf = ({ session }: Memory) => `openPlan ${session}`;

/** The plan that each request is about. It stays the same if another plan is opened in the meantime. */
const heldPlans = new WeakMap<Memory, string>();

/** `named` is the plan that the request itself mentions, which is right even if the request arrives late. */
export function holdOpenPlan(memory: Memory, named: Partial<Plan['contract']>) {
  heldPlans.set(memory, nameOf(named) || nameTold(memory));
  return memory;
}

export function rememberOpenPlan(memory: Memory, named: Partial<Plan['contract']>) {
  heldPlans.delete(memory);
  memory.set(placeOf(memory), nameOf(named));
  // For requests without a sign-in.
  memory.set(placeOf(memory.in('')), nameOf(named));
}

/** The plan of the request or, if it doesn't mention one, the plan that the app has opened last. */
const nameTold = (memory: Memory): string => heldPlans.get(memory) ?? memory.get(placeOf(memory), () => '');

/** The plans that this person may see today. */
const plansOf = (asking: Asking): Plan[] => [
  ...asking.member.plans,
  ...delegationsOf(asking).flatMap(({ plan }) => plan ?? []),
];

/** Includes plans that open on the plan's website. */
const allPlansOf = (asking: Asking): Plan[] => [...plansOf(asking), ...(asking.member.webPlans ?? [])];

/** Refuses requests with the member or contract number of somebody whose plan this person may not see. */
export function checkNumbers(asking: Asking, ...numbers: readonly unknown[]) {
  const seen: unknown[] = allPlansOf(asking).flatMap(({ contract }) => [
    contract.hccId,
    contract.contractNumber,
  ]);
  if (numbers.some(number => number && !seen.includes(number)))
    throw refuse(403, 'This number is somebody else’s');
}

/** The plan of the request, or else the first one. */
function planNow(asking: Asking): Plan | undefined {
  const { memory } = asking;
  const name = nameTold(memory);
  const plan = allPlansOf(asking).find(one => isNamed(one, name)) ?? plansOf(asking)[0];
  return plan && { ...plan, flags: { ...plan.flags, ...changedFlags(memory) } };
}

/** Tells at any later time which right this person has to the plan of the request. */
export function rightLater(asking: Asking): () => Access | 'own' | 'none' {
  const name = nameTold(asking.memory) || nameOf(planNow(asking)?.contract);
  const isIt = ({ plan }: { plan?: Plan }) => plan !== undefined && isNamed(plan, name);
  return () =>
    !name || [...asking.member.plans, ...(asking.member.webPlans ?? [])].some(plan => isIt({ plan }))
      ? 'own'
      : (delegationsOf(asking).find(isIt)?.access ?? 'none');
}

/** The plan of the request. If this person can't see it any more, nothing must happen to another plan instead. */
export function openPlan(asking: Asking): Plan | undefined {
  const name = nameTold(asking.memory);
  if (name && !allPlansOf(asking).some(plan => isNamed(plan, name)))
    throw refuse(451, 'You can’t see this plan');
  return planNow(asking);
}

/** People on the plan's staff act on the member number in a letter or report, so it must be that of the open plan. */
export function checkOpenNumber(asking: Asking, hccId?: unknown) {
  if (hccId && hccId !== openPlan(asking)?.contract.hccId)
    throw refuse(403, 'This number is not that of the open plan');
}

/** The open plan's contract number, or an empty text. */
export const contractOf = (asking: Asking) => openPlan(asking)?.contract.contractNumber ?? '';

/** The owner of the open plan, whoever has signed in. */
export const ownerOf = (asking: Asking): DemoMember => {
  const open = openPlan(asking);
  return members.find(({ plans }) => plans.some(plan => isSame(plan, open))) ?? asking.member;
};

/** Also works if somebody may not see the plan any more: they still get codes, and emails about a new password. */
export const languageOf = (asking: Asking): Language =>
  planNow(asking)?.flags.isEnglish === false ? 'es' : 'en';

/** Changes to the open plan, by anybody: the owner and their helpers see and change the same data. */
export const planMemory = (asking: Asking): Memory => {
  const open = openPlan(asking);
  return open ? memoryOf({ userId: nameOf(open.contract) }) : asking.memory;
};

/** The right by which the member has opened somebody else's plan. */
export const openDelegation = (asking: Asking) => {
  const open = openPlan(asking);
  return delegationsOf(asking).find(({ plan }) => plan && isSame(plan, open));
};

/**
 * Whether somebody may change the open plan. If not, pages don't lead them to the plan's website either, where they could
 * order or choose something.
 */
export const mayChange = (asking: Asking) => openDelegation(asking)?.access !== 'view';

/**
 * Those who may only view somebody's plan don't see what is intimate: their health, and what they have told the plan
 * about themselves.
 */
export const seesIntimate = mayChange;
