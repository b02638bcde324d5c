import type { Context } from 'hono';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

/** Of an IPv6 address a home may have all that begins with the same 48 bits, and chooses the rest anew whenever it likes. */
function lineOf(address = '') {
  const [start = [], end] = address.split('::').map(part => part.split(':').filter(Boolean));
  if (address.includes('.')) return address;
  const left = end ? Array(8 - start.length - end.length).fill('0') : [];
  return [...start, ...left, ...(end ?? [])].slice(0, 3).join(':');
}

/**
 * Where somebody asks from. Whoever tries one birthday with each member number is wrong once about everybody, and often
 * from one place. Many people share one, so it takes more wrong answers to lock it, and each `what` counts for itself.
 */
export const networkOf = ({ env }: Context, what = '') => ({
  memberNumber: `${what} network ${lineOf(env?.incoming?.socket.remoteAddress)}`,
  most: 50,
});

/** From where a member has signed in. */
export const networksOf = (member: DemoMember) => memoryOf(member).get('networks', () => new Set<string>());
