import type { MemberFlags } from '../../src/services/member/configuration';
import type { Language } from '../../src/services/member/session';
import type { Asking } from '../answering';
import { type Memory, memoryOf } from '../memory';
import { type DemoMember, members } from './members';
import type { Plan } from './plans';

const allPlans = ({ plans, actsFor = [] }: DemoMember) => [
  ...plans,
  ...actsFor.flatMap(({ plan }) => plan ?? []),
];

const changedFlags = (memory: Memory) => memory.get('flags', (): MemberFlags => ({}));

/** Keeps what a member decides, such as their language, for all their plans. */
export const changeFlags = (memory: Memory, changes: MemberFlags) =>
  memory.set('flags', { ...changedFlags(memory), ...changes });

export const rememberOpenPlan = (memory: Memory, contractNumber: unknown) =>
  memory.set('openPlan', contractNumber);

/** The plan that this session is about: the one that the app has told, else the only one. */
export function openPlan({ member, memory }: Asking): Plan | undefined {
  const number = memory.get('openPlan', () => '');
  const plans = allPlans(member);
  const plan = plans.find(({ contract }) => contract.contractNumber === number) ?? plans[0];
  return plan && { ...plan, flags: { ...plan.flags, ...changedFlags(memory) } };
}

/** Whom the open plan belongs to, whoever signed in. */
export const ownerOf = (asking: Asking): DemoMember => {
  const number = openPlan(asking)?.contract.contractNumber;
  return (
    members.find(({ plans }) => plans.some(({ contract }) => contract.contractNumber === number)) ??
    asking.member
  );
};

export const languageOf = (asking: Asking): Language =>
  openPlan(asking)?.flags.isEnglish === false ? 'es' : 'en';

/** What was done with the open plan, whoever did it: those who act for a member see and change the same. */
export const planMemory = (asking: Asking): Memory => {
  const number = openPlan(asking)?.contract.contractNumber;
  return number ? memoryOf({ userId: number }) : asking.memory;
};

/** What lets the member act for the person whose plan is open, if it is not their own. */
export const openDelegation = ({ member, memory }: Asking) =>
  member.actsFor?.find(
    ({ plan }) => plan?.contract.contractNumber === openPlan({ member, memory })?.contract.contractNumber,
  );
