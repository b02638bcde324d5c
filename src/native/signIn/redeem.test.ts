import type { ProviderClient } from './identityProvider';
import { redeem } from './redeem';

const client = { clientId: 'app', endpoints: { tokenEndpoint: '' } } as ProviderClient;
const code = { code: '1', codeVerifier: '', redirectUri: '' };

const TOKENS = { access_token: 'new' };
const REFUSAL = { error: 'invalid_grant' };

test.each<[string, answers: (object | null)[], end: object, waits: number]>([
  ['lets the member in when one answer gets lost', [null, TOKENS], { accessToken: 'new' }, 0],
  // The lost answer had the tokens, which the code brings only once.
  ['doesn’t call a code refused that it has used up', [null, REFUSAL, REFUSAL], { reason: 'late' }, 1],
  ['takes a first refusal for what it is', [REFUSAL], { reason: 'refused' }, 0],
])('it %s', async (_what, answers, end, waits) => {
  const left = [...answers];
  globalThis.fetch = async () => {
    const answer = left.shift();
    if (!answer) throw new Error('lost');
    return Response.json(answer);
  };
  const untilReached = jest.fn(async () => undefined);
  const { signal } = new AbortController();
  const outcome = await redeem(client, code, { untilReached, signal }).catch(error => error);
  expect(outcome).toMatchObject(end);
  expect(untilReached).toHaveBeenCalledTimes(waits);
  expect(left).toEqual([]);
});
