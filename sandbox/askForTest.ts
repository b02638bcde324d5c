import { makeSend } from '../src/services/client';
import type { Operation } from '../src/services/operation';
import { checkToken, tokenFor } from './identity/tokens';
import { createSandbox } from './sandbox';

const sandbox = createSandbox(checkToken);

/** Asks as the app does, so that everything arrives in the form that it really has. */
export const memberAsks = (userId: string, session?: string) =>
  makeSend({
    addressOf: backEnd => `http://sandbox${backEnd === 'member' ? '' : `/${backEnd}`}`,
    headersOf: () => ({ Authorization: `Bearer ${tokenFor(userId, undefined, session)}` }),
    context: () => ({ device: {}, newTransactionId: () => crypto.randomUUID() }),
    fetch: async (input, init) => sandbox.fetch(new Request(input, init)),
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
