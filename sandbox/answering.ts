import type { Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { AnswerOf, Operation, RequestOf } from '../src/services/operation';
import type { DemoMember } from './members/members';
import type { Memory } from './memory';
import { misbehave } from './misbehaviour';
import { noteRequest } from './requests';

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

type Answer<O extends Operation> = (
  call: Call<RequestOf<O>>,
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
  for (const [name, give] of Object.entries(answers))
    if (give && operations[name]) handlers.push({ name, operation: operations[name], answer: give });
}

const PREFIX: Readonly<Record<string, string>> = {
  older: '/older',
  login: '/login',
  chat: '/chat',
  search: '/search',
  registration: '/registration',
};

/** The row's path as a route: without its query, its values as parameters. */
export const routeOf = ({ backEnd, path }: Operation) => {
  const [route = ''] = path.replace(/\[.*?\]/g, '').split('?');
  return `${PREFIX[backEnd] ?? ''}/${route.replace(/^\//, '')}`.replace(/\{(\w+)\}/g, ':$1');
};

async function bodyOf(context: Context): Promise<object> {
  if (context.req.method === 'GET' || context.req.method === 'DELETE') return {};
  const isForm = context.req.header('Content-Type')?.includes('form');
  return isForm ? await context.req.parseBody() : await context.req.json().catch(() => ({}));
}

/** Puts every answer on its route. Of several rows with one verb and path, the first that has an answer serves them. */
export function addAnswers(
  app: Hono,
  people: { memberOf: (c: Context) => DemoMember; memoryOf: (m: DemoMember) => Memory },
) {
  for (const { name, operation, answer: give } of handlers) {
    app.on(operation.verb, routeOf(operation), async context => {
      noteRequest(name, context);
      const refusal = await misbehave(name, context);
      if (refusal) return refusal;
      const result = await give({
        request: { ...context.req.query(), ...context.req.param(), ...(await bodyOf(context)) },
        get member() {
          return people.memberOf(context);
        },
        get memory() {
          return people.memoryOf(people.memberOf(context));
        },
        context,
      });
      return result instanceof Response ? result : context.json(result ?? {});
    });
  }
}

export const refuse = (status: 400 | 401 | 403 | 404 | 409 | 451, message = '') =>
  new HTTPException(status, { res: Response.json({ message }, { status }) });
