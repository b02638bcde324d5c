import type { MemberFlags } from '../../src/services/member/configuration';
import type { Language } from '../../src/services/member/session';
import { type Asking, refuse } from '../answering';
import { type Memory, memoryOf } from '../memory';
import { day } from './days';
import { type DemoMember, members } from './members';
import type { Plan } from './plans';

type Delegation = NonNullable<DemoMember['actsFor']>[number];
type Access = NonNullable<Delegation['access']>;

const numberOf = (plan?: Plan) => plan?.contract.contractNumber ?? '';

interface Right {
  access: Access | 'none';
  lastDay?: string | null;
}

/** By contract, what its owner has decided since about this member's right to act for them. */
const changedRights = (memory: Memory) => memory.get('rights', (): Record<string, Right> => ({}));

function rightOf(memory: Memory, contract: string, first?: Access) {
  const { access = first, lastDay } = changedRights(memory)[contract] ?? {};
  return lastDay && lastDay < day() ? 'none' : access;
}

/** Changes what somebody may do with the plans of `owner`, or ends it. The last day stays where none is given. */
export function changeRight(
  helper: DemoMember,
  owner: DemoMember,
  access: Right['access'],
  lastDay?: string | null,
) {
  const rights = changedRights(memoryOf(helper));
  for (const number of owner.plans.map(numberOf))
    rights[number] = { access, lastDay: lastDay === undefined ? rights[number]?.lastDay : lastDay };
}

/** Those whose invitation this member has accepted. */
const acceptedIn = (memory: Memory) => memory.get('accepted', (): Delegation[] => []);

/** Whether somebody acts for `owner`, or did until that ended. */
const hasHelped = (helper: DemoMember, { plans: [plan] }: DemoMember) =>
  plan !== undefined &&
  [...(helper.actsFor ?? []), ...acceptedIn(memoryOf(helper))].some(
    known => numberOf(known.plan) === numberOf(plan),
  );

/** Lets somebody act for `owner`, also again after that had ended. */
export function giveRight(
  helper: DemoMember,
  owner: DemoMember,
  access: Access,
  lastDay: string | null = null,
) {
  const memory = memoryOf(helper);
  const [plan] = owner.plans;
  const isKnown = hasHelped(helper, owner);
  changeRight(helper, owner, access, lastDay);
  if (isKnown) return;
  acceptedIn(memory).push({ person: { firstName: owner.firstName, lastName: 'Sample' }, plan });
}

/** Whom a member may act for today. */
export const delegationsOf = ({ member, memory }: Asking): Delegation[] =>
  [...(member.actsFor ?? []), ...acceptedIn(memory)].flatMap(delegation => {
    const access = rightOf(memory, numberOf(delegation.plan), delegation.access);
    return access === 'none' ? [] : { ...delegation, access };
  });

const changedFlags = (memory: Memory) => memory.get('flags', (): MemberFlags => ({}));

/** Keeps what a member decides, such as their language, for all their plans. */
export const changeFlags = (memory: Memory, changes: MemberFlags) =>
  memory.set('flags', { ...changedFlags(memory), ...changes });

const placeOf = ({ session }: Memory) => `openPlan ${session}`;

/** What each request is about, whichever plan is opened while it is on its way. */
const heldPlans = new WeakMap<Memory, string>();

/** `named`: what the request says that it is about, however late it comes. */
export function holdOpenPlan(memory: Memory, named?: string) {
  heldPlans.set(memory, named ?? numberTold(memory));
  return memory;
}

export function rememberOpenPlan(memory: Memory, contractNumber: unknown) {
  heldPlans.delete(memory);
  memory.set(placeOf(memory), contractNumber);
  // For whoever looks from outside, without a sign-in.
  memory.set(placeOf(memory.in('')), contractNumber);
}

/** The plan that the request names, else the one that the app has told last. */
const numberTold = (memory: Memory) => heldPlans.get(memory) ?? memory.get(placeOf(memory), () => '');

/** Those that this person may see today. */
const plansOf = (asking: Asking): Plan[] => [
  ...asking.member.plans,
  ...delegationsOf(asking).flatMap(({ plan }) => plan ?? []),
];

/** Also those that open on the plan's website. */
const allPlansOf = (asking: Asking): Plan[] => [...plansOf(asking), ...(asking.member.webPlans ?? [])];

/** That one, else the first. */
function planNow(asking: Asking): Plan | undefined {
  const { memory } = asking;
  const plan = allPlansOf(asking).find(one => numberOf(one) === numberTold(memory)) ?? plansOf(asking)[0];
  return plan && { ...plan, flags: { ...plan.flags, ...changedFlags(memory) } };
}

/** The plan that this session is about. What is meant for one that is gone must not be done at another. */
export function openPlan(asking: Asking): Plan | undefined {
  const number = numberTold(asking.memory);
  if (number && !allPlansOf(asking).some(plan => numberOf(plan) === number))
    throw refuse(451, 'You can’t see this plan');
  return planNow(asking);
}

/** Its contract's number, or an empty text. */
export const contractOf = (asking: Asking) => numberOf(openPlan(asking));

/** Whom the open plan belongs to, whoever signed in. */
export const ownerOf = (asking: Asking): DemoMember => {
  const number = contractOf(asking);
  // Husband and wife may each have an account for one plan.
  if (asking.member.plans.some(plan => numberOf(plan) === number)) return asking.member;
  return members.find(({ plans }) => plans.some(plan => numberOf(plan) === number)) ?? asking.member;
};

/** Also of those whose right to see the plan has ended: they still get codes, and hear of a new password. */
export const languageOf = (asking: Asking): Language =>
  planNow(asking)?.flags.isEnglish === false ? 'es' : 'en';

/** What was done with the open plan, whoever did it: those who act for a member see and change the same. */
export const planMemory = (asking: Asking): Memory => {
  const number = contractOf(asking);
  return number ? memoryOf({ userId: number }) : asking.memory;
};

/** What lets the member act for the person whose plan is open, if it is not their own. */
export const openDelegation = (asking: Asking) => {
  const number = contractOf(asking);
  return delegationsOf(asking).find(({ plan }) => plan && numberOf(plan) === number);
};
