import type { Context } from 'hono';

/**
 * Where somebody asks from. Whoever tries one birthday with each member number is wrong once about everybody, and often
 * from one place. Many people share one, so it takes more wrong answers to lock it.
 */
export const networkOf = ({ env }: Context) => ({
  memberNumber: `network ${env?.incoming?.socket.remoteAddress}`,
  most: 30,
});
