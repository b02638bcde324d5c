import { setTimeout as wait } from 'node:timers/promises';
import type { Context, Next } from 'hono';
import { changedBetween, goBackTo, thisMoment } from './moments';
import { operationNames } from './operationNames';
import type { Spoilt } from './spoil';

/** What an operation, or every one ("*"), does instead of answering well. */
export interface Misbehaviour {
  operation: string;
  /** Milliseconds before the answer. */
  slow?: number;
  status?: number;
  /** Never answers. */
  silent?: boolean;
  /** Answers with half a body. */
  broken?: boolean;
  /** Answers with a web page and a success status, as a firewall or a notice of maintenance does. */
  html?: boolean;
  /** Refuses with a success status: only the body's code says so. */
  refuses?: boolean;
  /** Does all the same what it is asked to do: only its answer goes wrong. */
  done?: boolean;
  /** Says that it is done, and has it in its lists and totals only so many milliseconds later. */
  late?: number;
  /** Answers, but with nothing in it. */
  spoilt?: Spoilt;
  once?: boolean;
  /** So many calls are answered well before it begins. */
  after?: number;
}

let ordered: Misbehaviour[] = [];

export const misbehaviours = (): readonly Misbehaviour[] => ordered;

/** Without any fault in it, the operation behaves well again. */
export function orderMisbehaviour(order: Misbehaviour) {
  const { operation, once, after, ...faults } = order;
  // A misspelt name would do nothing, and the test that orders it would prove nothing.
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
