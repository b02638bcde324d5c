import { makeSend } from '../src/services/client';
import type { Operation } from '../src/services/operation';
import { PREFIX } from './answering';
import { checkToken, tokenFor } from './identity/tokens';
import { createSandbox } from './sandbox';

const sandbox = createSandbox(checkToken);

/** The same request, whose body only arrives completely after `end`. */
const arriving = (request: Request, end: Promise<unknown>) =>
  new Request(request.url, {
    method: request.method,
    headers: request.headers,
    body: new ReadableStream({
      async pull(body) {
        await end;
        body.enqueue(new Uint8Array(await request.arrayBuffer()));
        body.close();
      },
    }),
    duplex: 'half',
  } as RequestInit);

/** Sends requests as the app does, so that everything arrives in its real format. */
export const memberAsks = (userId: string, session?: string, arrival?: Promise<unknown>) =>
  makeSend({
    addressOf: backEnd => `http://sandbox${PREFIX[backEnd]}`,
    headersOf: () => ({ Authorization: `Bearer ${tokenFor(userId, undefined, session)}` }),
    context: () => ({ device: {}, newTransactionId: () => crypto.randomUUID() }),
    fetch: async (input, init) => {
      const request = new Request(input, init);
      return sandbox.fetch(arrival ? arriving(request, arrival) : request);
    },
  });

export async function answered<Request, Answer>(
  send: ReturnType<typeof memberAsks>,
  operation: Operation<Request, Answer>,
  request?: Request,
) {
  const { ok, status, data } = await send(operation, request);
  if (!ok || data === undefined) throw new Error(`Answered with ${status}`);
  return data;
}
