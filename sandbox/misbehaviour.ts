import { setTimeout as wait } from 'node:timers/promises';
import type { Context, Next } from 'hono';
import { changedBetween, goBackTo, thisMoment } from './moments';
import { operationNames } from './operationNames';
import type { Spoilt } from './spoil';

/** What an operation, or all of them ("*"), does instead of answering normally. */
export interface Misbehaviour {
  operation: string;
  /** In milliseconds before the answer. */
  slow?: number;
  status?: number;
  /** Never answers. */
  silent?: boolean;
  /** Answers with an incomplete body. */
  broken?: boolean;
  /** Answers with a web page and a success status, like a firewall or a maintenance page. */
  html?: boolean;
  /** Refuses in the body, with a success status. */
  refuses?: boolean;
  /** Does what it was asked to do, although its answer fails. */
  done?: boolean;
  /** In milliseconds: says that it is done, but its lists and totals only change after this time. */
  late?: number;
  /** Answers with useless content. */
  spoilt?: Spoilt;
  once?: boolean;
  /** The number of calls that it still answers normally. */
  after?: number;
}

let ordered: Misbehaviour[] = [];

export const misbehaviours = (): readonly Misbehaviour[] => ordered;

/** An order without any faults resets the operation. */
export function orderMisbehaviour(order: Misbehaviour) {
  const { operation, once, after, ...faults } = order;
  // A misspelt name would have no effect, and the test would prove nothing.
  if (operation !== '*' && !operationNames().includes(operation))
    throw new Error(`No operation "${operation}" is answered here`);
  ordered = ordered.filter(other => other.operation !== operation);
  if (Object.keys(faults).length) ordered = [...ordered, { ...order }];
}

export const behaveWell = () => {
  ordered = [];
};

const orderFor = (name: string) =>
  ordered.find(({ operation }) => operation === name) ?? ordered.find(({ operation }) => operation === '*');

export const spoiltAnswer = (name: string) => orderFor(name)?.spoilt;

const A_LONG_TIME = 10 * 60_000;
const WITHOUT_BODY = [204, 205, 304];
const forBrowsers = { 'Access-Control-Allow-Origin': '*' };
const WEB_PAGE = '<!doctype html><title>Maintenance</title><p>We will be back soon.</p>';
const headers = { 'Content-Type': 'application/json', ...forBrowsers };

async function bookLate(next: Next, late: number) {
  const before = thisMoment();
  await next();
  const after = thisMoment();
  const changed = changedBetween(before, after);
  goBackTo(before, changed);
  setTimeout(() => goBackTo(after, changed), late).unref();
}

export async function misbehave(name: string, context: Context, next: Next): Promise<Response | undefined> {
  const order = orderFor(name);
  if (!order) return undefined;
  if (order.after) {
    order.after--;
    return undefined;
  }
  if (order.once) ordered = ordered.filter(other => other !== order);
  if (order.done) await next();
  if (order.late) await bookLate(next, order.late);
  if (order.slow) await wait(order.slow);
  if (order.silent) {
    await wait(A_LONG_TIME, undefined, { signal: context.req.raw.signal, ref: false }).catch(() => {});
    return new Response(null, { status: 504 });
  }
  if (order.status && WITHOUT_BODY.includes(order.status))
    return new Response(null, { status: order.status, headers: forBrowsers });
  if (order.status) return new Response('{"message":"As ordered"}', { status: order.status, headers });
  if (order.html) return new Response(WEB_PAGE, { headers: { 'Content-Type': 'text/html', ...forBrowsers } });
  if (order.refuses) return new Response('{"responseCode":"1"}', { headers });
  return order.broken ? new Response('{"data": {"half', { headers }) : undefined;
}
