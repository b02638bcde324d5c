/** @jest-environment node */
import { checkToken, tokenFor } from './identity/tokens';
import { type DemoMember, members } from './members/members';
import { giveRight } from './members/openPlan';
import { createSandbox } from './sandbox';

const { fetch } = createSandbox(checkToken);

interface Asked {
  token?: string;
  body?: object;
  /** The contract that the request is about, and whose plan it is if several people on it have an account. */
  about?: string;
  whose?: string;
}

const ask = async (path: string, { token, body, about, whose }: Asked = {}) =>
  fetch(
    new Request(`http://sandbox${path}`, {
      method: body ? 'POST' : 'GET',
      headers: {
        'Content-Type': 'application/json',
        ...(token && { Authorization: `Bearer ${token}` }),
        ...(about && { 'Contract-Number': about }),
        ...(whose && { 'Principal-Party': whose }),
      },
      body: body && JSON.stringify(body),
    }),
  );
const read = async (path: string, options?: Parameters<typeof ask>[1]) => (await ask(path, options)).json();

const order = (what: string, body: object = {}) => ask(`/sandbox/${what}`, { body });
afterEach(() => order('reset'));

test.each([
  ['none', undefined],
  ['one that is no token', 'ada'],
  ['one that has ended', tokenFor('ada', -1)],
  ['one whose content was changed', tokenFor('ada').replace(/\..*\./, `.${tokenFor('bea').split('.')[1]}.`)],
  ['one of somebody without an account', tokenFor('nia')],
])('asks for a good token: not %s', async (_which, token) => {
  expect((await ask('/dashboard/config', { token })).status).toBe(401);
});

test.each(['/claims/', '/member/payments/duplicates', '/sandbox/misbehave'])(
  'refuses half a text at %s',
  async path => {
    const headers = { Authorization: `Bearer ${tokenFor('ada')}`, 'Content-Type': 'application/json' };
    const request = new Request(`http://sandbox${path}`, { method: 'POST', headers, body: '{"range": [0,' });
    expect((await fetch(request)).status).toBe(400);
  },
);

test('refuses what another website can send through its visitors’ browsers', async () => {
  const who = { role: 'member', context: 'userid', memberNumber: 'KX1001', dob: '04/12/1988' };
  const send = async (type: string, body?: string) => {
    const query = body ? '' : `?${new URLSearchParams(who)}`;
    const request = { method: 'POST', headers: { 'Content-Type': type }, body };
    const answer = await fetch(
      new Request(`http://sandbox/registration/identifications/member${query}`, request),
    );
    return (await answer.text()).includes('"000"');
  };
  const sent = JSON.stringify(who);
  expect(await send('application/json', sent)).toBe(true);
  for (const type of ['text/plain', 'text/plain; x=json']) expect(await send(type, sent)).toBe(false);
  expect(await send('text/plain')).toBe(false);
});

test('takes no orders from other websites', async () => {
  const send = async (path: string, headers: Record<string, string>) =>
    (await fetch(new Request(`http://sandbox/sandbox/${path}`, { method: 'POST', headers, body: '{}' })))
      .status;
  const elsewhere = { Origin: 'https://elsewhere.example', 'Sec-Fetch-Site': 'cross-site' };
  for (const path of ['reset', 'language', 'misbehave']) expect(await send(path, elsewhere)).toBe(403);
  expect(await send('reset', { Origin: 'http://sandbox', 'Sec-Fetch-Site': 'same-origin' })).toBe(200);
  // Browsers ask first whether they may send JSON.
  const allowed = await fetch(
    new Request('http://sandbox/sandbox/reset', {
      method: 'OPTIONS',
      headers: { ...elsewhere, 'Access-Control-Request-Method': 'POST' },
    }),
  );
  expect(allowed.headers.get('Access-Control-Allow-Origin')).toBeNull();
});

test('answers with nothing when that is ordered, and browsers may see it', async () => {
  await order('misbehave', { operation: 'getConfig', status: 204 });
  const { status, headers } = await ask('/dashboard/config', { token: tokenFor('ada') });
  expect([status, headers.get('Access-Control-Allow-Origin')]).toEqual([204, '*']);
});

test('remembers what a member does, for them alone, until it is reset', async () => {
  const [dina, bea] = [tokenFor('dina'), tokenFor('bea')];
  const planOf = async (token: string) =>
    (await read('/dashboard/config', { token })).data.memberView.contract;
  const first = await planOf(dina);
  await ask('/interstitial/v1/usercontext', { token: dina, body: { selectedPlanContractNumber: 'C1024' } });
  expect(await planOf(dina)).toMatchObject({ contractID: 'C1024' });
  expect(await planOf(bea)).toMatchObject({ contractID: 'C1002' });
  await order('reset');
  expect(await planOf(dina)).toEqual(first);
});

test('speaks the language that the member chose', async () => {
  const token = tokenFor('ada');
  await order('language', { userId: 'ada', language: 'es' });
  const { flags, data } = await read('/dashboard/config', { token });
  expect([flags.isEnglish, data.navigation[0].title]).toEqual([false, 'Mi plan']);
  const terms = await read('/accountmanagement/termsOfUse?touType=TOU', { token });
  expect(terms.data.opt_content).toContain('Para qué sirve');
});

test('takes feature paths of any depth without hiding other rows', async () => {
  const token = tokenFor('fay');
  expect((await read('/accountmanagement/init', { token })).data.rules.pcp).toBe('view');
  expect((await read('/delegate/init', { token })).delegateAccess).toBe('view');
  expect((await ask('/nothing/init', { token })).status).toBe(404);
});

test('two sign-ins of one member each see the plan that they have opened', async () => {
  const [first, second] = ['1', '2'].map(session => tokenFor('gus', 60, session));
  const open = (token: string | undefined, selectedPlanContractNumber: string) =>
    ask('/interstitial/v1/usercontext', { token, body: { selectedPlanContractNumber } });
  const isOver = async (token?: string, about?: string) =>
    (await read('/dashboard/config', { token, about })).flags.isInactive;
  await open(first, 'C1001');
  await open(second, 'C1007');
  expect([await isOver(first), await isOver(second)]).toEqual([undefined, true]);
  // The message about another plan may arrive late, or before earlier requests.
  expect([await isOver(first, 'C1007'), await isOver(second, 'C1001')]).toEqual([true, undefined]);
  // Requests for a plan that is gone must not reach another one.
  expect((await ask('/dashboard/config', { token: first, about: 'C1002' })).status).toBe(451);
});

test('misbehaves as ordered', async () => {
  const content = () => ask('/en/content.json');
  await order('misbehave', { operation: 'getContentManagement', status: 451, once: true });
  expect([(await content()).status, (await content()).status]).toEqual([451, 200]);

  await order('misbehave', { operation: '*', broken: true });
  await expect((await content()).json()).rejects.toThrow('JSON');
  await order('misbehave', { operation: '*' });
  expect((await content()).ok).toBe(true);

  expect((await order('misbehave', { operation: 'getContentManagment', status: 500 })).status).toBe(400);
  const requests: { operation: string }[] = await read('/sandbox/requests');
  expect(requests.map(({ operation }) => operation)).toEqual(Array(4).fill('getContentManagement'));
});

test('who helps one of two adults on a contract gets nothing of the other', async () => {
  const [ada, fay] = ['ada', 'fay'].map(userId => members.find(one => one.userId === userId)) as [
    DemoMember,
    DemoMember,
  ];
  const plans = ada.plans.map(({ contract, ...plan }) => ({
    ...plan,
    contract: { ...contract, partyId: 'P1091', principalPartyId: 'P1091' },
  }));
  const ben = { ...ada, userId: 'ben', firstName: 'Ben', memberNumber: 'KX1091', plans };
  (members as DemoMember[]).push(ben);
  giveRight(fay, ben, 'edit');
  const config = (userId: string, whose: string) =>
    ask('/dashboard/config', { token: tokenFor(userId), about: 'C1001', whose });
  const emailFor = async (userId: string, whose: string) =>
    (await (await config(userId, whose)).json()).email.email;
  expect(
    await Promise.all([emailFor('ada', 'P1001'), emailFor('ben', 'P1091'), emailFor('fay', 'P1091')]),
  ).toEqual(['ada@example.com', 'ben@example.com', 'ben@example.com']);
  expect((await config('fay', 'P1001')).status).toBe(451);
  expect((await config('ben', 'P1001')).status).toBe(451);
  (members as DemoMember[]).pop();
});
