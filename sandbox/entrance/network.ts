import type { Context } from 'hono';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';
import { minutesLocked } from '../post/tries';

/** Of an IPv6 address a home has the first half, and chooses the rest anew whenever it likes. */
function lineOf(address = '') {
  const [start = [], end] = address.split('::').map(part => part.split(':').filter(Boolean));
  if (address.includes('.')) return address;
  const left = end ? Array(8 - start.length - end.length).fill('0') : [];
  return [...start, ...left, ...(end ?? [])].slice(0, 4).join(':');
}

/**
 * Where somebody asks from. Whoever tries one birthday with each member number is wrong once about everybody, and often
 * from one place. Many people share one, so it takes more wrong answers to lock it, and each `what` counts for itself.
 */
export const networkOf = ({ env }: Context, what = '') => ({
  memberNumber: `${what} network ${lineOf(env?.incoming?.socket.remoteAddress)}`,
  most: 50,
});

/**
 * Common passwords may be tried with one user ID after the other. Who has signed in from here before is counted apart: one
 * phone that guesses would keep all others on its network out. How long it is locked reads alike, or it would tell who they
 * are.
 */
export function passwordsFrom(context: Context, member?: DemoMember) {
  const [strangers, known] = [networkOf(context, 'passwords'), networkOf(context, 'known passwords')];
  const before = member && memoryOf(member).get('networks', () => new Set<string>());
  return {
    counted: before?.has(strangers.memberNumber) ? known : strangers,
    minutes: Math.max(minutesLocked(strangers), minutesLocked(known)),
    remember: () => before?.add(strangers.memberNumber),
  };
}
