import { createHash, randomUUID } from 'node:crypto';
import type { Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { AnswerOf, BackEnd, Operation, RequestOf } from '../src/services/operation';
import type { DemoMember } from './members/members';
import type { Memory } from './memory';
import { observe } from './observe';
import { nameOperation } from './operationNames';
import { answerOnce } from './repeats';

/** What an answer may depend on. */
export interface Call<Request = unknown> {
  /** The request's fields, from the path, the query and the body. */
  request: Request;
  /** The member whom the bearer token names. Reading this refuses everybody else. */
  readonly member: DemoMember;
  /** What this member has done since the sandbox started. */
  readonly memory: Memory;
  context: Context;
}

/** The member who asks, and what they have done so far. */
export type Asking = Pick<Call, 'member' | 'memory'>;

/** A request that is a single value arrives under its name in the path. */
type Received<Request> = Request extends string | number ? Readonly<Record<string, string>> : Request;

type Answer<O extends Operation> = (
  call: Call<Received<RequestOf<O>>>,
) => AnswerOf<O> | Response | Promise<AnswerOf<O> | Response>;

interface Handler {
  name: string;
  operation: Operation;
  // biome-ignore lint/suspicious/noExplicitAny: each row has types of its own
  answer: Answer<any>;
}

const handlers: Handler[] = [];

/** Answers operations from the app's own tables, which provide verb, path and types. */
export function answer<const Operations extends Readonly<Record<string, Operation>>>(
  operations: Operations,
  answers: { [Name in keyof Operations]?: Answer<Operations[Name]> },
) {
  for (const [name, give] of Object.entries(answers)) {
    const operation = operations[name];
    if (!give || !operation) continue;
    handlers.push({ name, operation, answer: give });
    nameOperation(name);
  }
}

/** The name under which the sandbox answers an operation, for ordering misbehaviour. */
export const nameOf = (operation: unknown) => handlers.find(handler => handler.operation === operation)?.name;

/** The path at which each back end starts. */
export const PREFIX: Readonly<Record<BackEnd, string>> = {
  member: '',
  older: '/older',
  doctorMatch: '/doctor-match',
  login: '/login',
  chat: '/chat',
  search: '/search',
  registration: '/registration',
  cardProcessor: '/card-processor',
};

/** Marks a value in a row's path that is itself a path. */
const WIDE = /\{\+(\w+)\}/;

/** Converts a row's path to a route: without its query, and with its values as parameters. */
const routeOf = ({ backEnd, path }: Operation) => {
  const [route = ''] = path.replace(/\[.*?\]/g, '').split('?');
  return `${PREFIX[backEnd]}/${route.replace(/^\//, '')}`
    .replace(WIDE, ':$1{.+}')
    .replace(/\{(\w+)\}/g, ':$1');
};

function valuesOf({ path }: Operation, context: Context): Record<string, string> {
  const values = context.req.param();
  const [, wide = ''] = WIDE.exec(path) ?? [];
  return values[wide] ? { ...values, [wide]: `/${values[wide]}` } : values;
}

const hasBody = ({ method }: Context['req']) => method !== 'GET' && method !== 'DELETE';

function queryOf({ path }: Operation, { req }: Context) {
  const query = Object.entries(req.queries()).map(([name, values]) =>
    name.endsWith('[]') ? [name.slice(0, -2), values] : [name, values[0]],
  );
  // Another website could send the fields of a body here instead, which needs no JSON.
  return Object.fromEntries(hasBody(req) ? query.filter(([name]) => path.includes(String(name))) : query);
}

/** An empty body is an empty request. A truncated one is refused before anything is done. */
export async function jsonIn({ req }: Context) {
  const text = await req.text();
  try {
    return text ? JSON.parse(text) : {};
  } catch {
    throw refuse(400, 'This is no JSON');
  }
}

async function bodyOf({ form, multipart }: Operation, context: Context): Promise<object> {
  if (!hasBody(context.req)) return {};
  // An empty request says nothing about its type.
  if (context.req.header('Sec-Fetch-Site') === 'cross-site')
    throw refuse(403, 'This comes from another website');
  if (form || multipart) return context.req.parseBody({ all: true });
  const fields = await jsonIn(context);
  // Other websites can send anything else through their visitors' browsers.
  const isJson = /^application\/json *(;|$)/i.test(context.req.header('Content-Type') ?? '');
  if (!isJson && Object.keys(fields).length) throw refuse(400, 'Send this as JSON');
  return fields;
}

/** Sorts routes that match any path to the end. */
const inOrder = () =>
  [...handlers].sort((a, b) => Number(WIDE.test(a.operation.path)) - Number(WIDE.test(b.operation.path)));

/** Registers a route for every answer. If several rows share a verb and path, the first answer counts. */
export function addAnswers(
  app: Hono,
  people: {
    memberOf: (c: Context) => DemoMember;
    memoryOf: (m: Pick<DemoMember, 'userId'>) => Memory;
    /** The memory of the member who asks, for the plan that they have open now. */
    memoryIn: (c: Context) => Memory;
    /** Tells at any later time which right they have to the plan of their request. */
    rightLater: (asking: Asking) => () => string;
  },
) {
  /**
   * Identifies who sends a request again. People who haven't signed in share one memory: only an identical
   * request with a token counts as the same person's. Without a token, whoever has found an ID card could
   * send it.
   */
  const askerOf = (context: Context, request: object) => {
    try {
      return { memory: people.memoryOf(people.memberOf(context)), asker: '' };
    } catch {
      const asker = Reflect.get(request, 'token')
        ? createHash('sha256').update(JSON.stringify(request)).digest('base64')
        : randomUUID();
      return { memory: people.memoryOf({ userId: 'strangers' }), asker };
    }
  };
  const memoryNow = (context: Context) => {
    try {
      return people.memoryIn(context);
    } catch {
      return undefined;
    }
  };
  for (const { name, operation, answer: give } of inOrder()) {
    app.on(operation.verb, routeOf(operation), observe(name), async context => {
      // Read this first: while a file is still uploading, the member may open another plan.
      const memory = memoryNow(context);
      const request = {
        ...queryOf(operation, context),
        ...valuesOf(operation, context),
        ...(await bodyOf(operation, context)),
      };
      const { method } = context.req;
      // The query comes first, as some rows have a fixed number in the body. The assistant sends a fragment.
      const fragment = new URLSearchParams(String(Reflect.get(request, 'transaction') ?? ''));
      const transaction =
        context.req.query('transactionId') ??
        Reflect.get(request, 'transactionId') ??
        fragment.get('transactionId');
      const rightNow = memory && people.rightLater({ member: people.memberOf(context), memory });
      return answerOnce({ method, name, transaction, rightNow, ...askerOf(context, request) }, async () => {
        const result = await give({
          request,
          get member() {
            return people.memberOf(context);
          },
          get memory() {
            people.memberOf(context);
            return memory ?? people.memoryIn(context);
          },
          context,
        });
        return result instanceof Response ? result : context.json(result ?? {});
      });
    });
  }
}

export const refuse = (status: 400 | 401 | 403 | 404 | 409 | 451, message = '') =>
  new HTTPException(status, { res: Response.json({ message }, { status }) });
