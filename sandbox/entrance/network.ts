import type { Context } from 'hono';
import type { DemoMember } from '../members/members';
import { memoryOf } from '../memory';

/** With IPv6, a home may have all addresses with the same first 48 bits, and can change the rest at any time. */
function lineOf(address = '') {
  const [start = [], end] = address.split('::').map(part => part.split(':').filter(Boolean));
  if (address.includes('.')) return address;
  const left = end ? Array(8 - start.length - end.length).fill('0') : [];
  return [...start, ...left, ...(end ?? [])].slice(0, 3).join(':');
}

/**
 * The network of a request. Somebody who tries one birthday with every member number is wrong only once per member, but
 * often from one network. Because many people share a network, it takes more wrong answers to lock it. Each `what` is
 * counted separately.
 */
export const networkOf = ({ env }: Context, what = '') => ({
  memberNumber: `${what} network ${lineOf(env?.incoming?.socket.remoteAddress)}`,
  most: 50,
});

/** The networks from which a member has signed in, or chosen a password. */
export const networksOf = (member: DemoMember) => memoryOf(member).get('networks', () => new Set<string>());

export const knowNetwork = (member: DemoMember, context: Context) =>
  networksOf(member).add(networkOf(context).memberNumber);

export const isKnownNetwork = (member: DemoMember, context: Context) =>
  networksOf(member).has(networkOf(context).memberNumber);
