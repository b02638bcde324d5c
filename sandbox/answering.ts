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
  /** Whoever the bearer token names. Reading it refuses strangers. */
  readonly member: DemoMember;
  /** What this member did since the sandbox started. */
  readonly memory: Memory;
  context: Context;
}

/** Who asks, and what they did so far. */
export type Asking = Pick<Call, 'member' | 'memory'>;

/** A request that is a single value arrives under the name that the path gives it. */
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

/** Answers operations of the app's own tables: verb, path and types come from there. */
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

/** Under which name the sandbox answers it, for whoever orders it to misbehave. */
export const nameOf = (operation: unknown) => handlers.find(handler => handler.operation === operation)?.name;

/** Where each back end begins. */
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

/** Stands in a row's path for a value that is a path itself. */
const WIDE = /\{\+(\w+)\}/;

/** The row's path as a route: without its query, its values as parameters. */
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

/** Whoever sends nothing means nothing; half a text is refused before anything is done. */
export async function jsonIn({ req }: Context) {
  const text = await req.text();
  try {
    return text ? JSON.parse(text) : {};
  } catch {
    throw refuse(400, 'This is no JSON');
  }
}

async function bodyOf(context: Context): Promise<object> {
  if (context.req.method === 'GET' || context.req.method === 'DELETE') return {};
  const isForm = context.req.header('Content-Type')?.includes('form');
  return isForm ? await context.req.parseBody({ all: true }) : await jsonIn(context);
}

/** Routes that take any path come last. */
const inOrder = () =>
  [...handlers].sort((a, b) => Number(WIDE.test(a.operation.path)) - Number(WIDE.test(b.operation.path)));

/** Puts every answer on its route. Of several rows with one verb and path, the first that has an answer serves them. */
export function addAnswers(
  app: Hono,
  people: {
    memberOf: (c: Context) => DemoMember;
    memoryOf: (m: Pick<DemoMember, 'userId'>) => Memory;
    /** The memory of whoever asks, with the plan that they have open right now. */
    memoryIn: (c: Context) => Memory;
  },
) {
  /**
   * Who asks again. Those who have not signed in share a memory: only who says the same, and so knows as much, is the
   * same person. Whoever has found an ID card says the same as its member, until a token tells them apart.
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
      // A file may be long on its way, and another plan open by the time it is here.
      const memory = memoryNow(context);
      const request = {
        ...context.req.query(),
        ...valuesOf(operation, context),
        ...(await bodyOf(context)),
      };
      const { method } = context.req;
      // Some rows also send a fixed number in the body, and the assistant's only a whole fragment of an address.
      const fragment = new URLSearchParams(String(Reflect.get(request, 'transaction') ?? ''));
      const transaction =
        context.req.query('transactionId') ??
        Reflect.get(request, 'transactionId') ??
        fragment.get('transactionId');
      return answerOnce({ method, name, transaction, ...askerOf(context, request) }, async () => {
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
