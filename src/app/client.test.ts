/** @jest-environment node */
import { operationsOf } from '@/services/operation';
import { urlConfig } from '@/services/urlConfig';
import { makeMemberSend } from '@/session/send';
import { clearTokens, storeAccessTokenForAPI } from '@/session/tokens';
import { answer } from '../../sandbox/answering';
import { checkToken, tokenFor } from '../../sandbox/identity/tokens';
import { createSandbox } from '../../sandbox/sandbox';

const { get, post } = operationsOf('member');

interface Letter {
  file: Blob;
  about: string[];
  pages: number;
}

const letters = {
  sendLetter: post<Letter, { received: unknown }>(
    '/letters?{tx}',
    { file: letter => letter.file, about: letter => letter.about, pages: letter => letter.pages },
    { multipart: true },
  ),
  countLetters: post<void, { count: number }>('/letters/count?{tx}', undefined, { timeLimit: 50 }),
};

answer(letters, {
  sendLetter: async ({ request, memory }) => {
    const { file, about, pages } = request;
    memory.set('letters', memory.get('letters', () => 0) + 1);
    return { received: { name: (file as File).name, text: await file.text(), about, pages } };
  },
  countLetters: ({ memory }) => ({ count: memory.get('letters', () => 0) }),
});

const sandbox = createSandbox(checkToken);
const newClient = () =>
  makeMemberSend({ fetch: async (input, init) => sandbox.fetch(new Request(input, init)) });
const send = newClient();
const order = (what: string, body: object = {}) =>
  sandbox.request(`/sandbox/${what}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

const letter = { file: new File(['Dear plan'], 'letter.txt'), about: ['claim', 'bill'], pages: 2 };

beforeEach(async () => {
  await order('reset');
  storeAccessTokenForAPI({ accessToken: tokenFor('ada') });
});

test('a file travels with its fields, and tells how much of it is sent', async () => {
  const shares: number[] = [];
  const response = await send(letters.sendLetter, letter, { onProgress: share => shares.push(share) });
  expect(response.data?.received).toEqual({
    name: 'letter.txt',
    text: 'Dear plan',
    about: ['claim', 'bill'],
    pages: '2',
  });
  expect(shares.at(-1)).toBe(1);
});

test('a write whose answer was lost is sent again and done once; for another member it is another write', async () => {
  await order('misbehave', { operation: 'sendLetter', status: 504, done: true, once: true });
  const lost = await send(letters.sendLetter, letter);
  expect(lost).toMatchObject({ ok: false, status: 504, transactionId: expect.any(String) });
  const { transactionId } = lost;
  const again = await send(letters.sendLetter, letter, { transactionId });
  expect(again).toMatchObject({ ok: true, transactionId, data: { received: { text: 'Dear plan' } } });
  expect((await send(letters.countLetters)).data).toEqual({ count: 1 });

  await send(letters.sendLetter, letter);
  expect((await send(letters.countLetters)).data).toEqual({ count: 2 });
  storeAccessTokenForAPI({ accessToken: tokenFor('bea') });
  await send(letters.sendLetter, letter, { transactionId });
  expect((await send(letters.countLetters)).data).toEqual({ count: 1 });
});

test('a request can be given up, and ends by itself at its own time limit', async () => {
  await order('misbehave', { operation: '*', silent: true });
  const leaving = new AbortController();
  const response = send(letters.sendLetter, letter, { signal: leaving.signal });
  leaving.abort();
  expect(await response).toMatchObject({ ok: false, problem: 'CANCEL_ERROR' });
  expect(await send(letters.countLetters)).toMatchObject({ ok: false, problem: 'TIMEOUT_ERROR' });
});

test('what a member asked before the code was there is not sent in the name of the next one', async () => {
  const response = newClient()(letters.sendLetter, letter);
  clearTokens();
  storeAccessTokenForAPI({ accessToken: tokenFor('bea') });
  expect(await response).toMatchObject({ ok: false, problem: 'CANCEL_ERROR' });
  expect((await send(letters.countLetters)).data).toEqual({ count: 0 });
});

test('an address that a back end names gets the member’s token only where the plan itself answers', async () => {
  const tokens: (string | null)[] = [];
  const listening = makeMemberSend({
    fetch: async (input, init) => {
      tokens.push(new Request(input, init).headers.get('Authorization'));
      return Response.json({});
    },
  });
  const look = get<{ url: string }>('{+url}');
  for (const url of [`${urlConfig.smartSearchBaseUrl}/places`, 'https://maps.example/places'])
    await listening(look, { url });
  expect(tokens).toEqual([expect.stringContaining('Bearer'), null]);
});
