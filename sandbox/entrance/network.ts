import type { Context } from 'hono';

/**
 * Where somebody asks from. Whoever tries one birthday with each member number is wrong once about everybody, and often
 * from one place. Many people share one, so it takes more wrong answers to lock it, and each `what` counts for itself.
 */
export const networkOf = ({ env }: Context, what = '') => ({
  memberNumber: `${what} network ${env?.incoming?.socket.remoteAddress}`,
  most: 50,
});
