import { makeMemberSend } from '@/session/send';

const plan = (partyId: string, fields: object = {}) => ({
  app: 'digital',
  segment: 'Individual Under 65',
  planInclude: 'Health',
  partyId,
  planId: `${partyId}'s plan`,
  ...fields,
});

/** Ada has one plan and Dina two. Hope reads Spanish. */
const PLANS: Readonly<Record<string, object[]>> = {
  ada: [plan('ada')],
  dina: [plan('dina'), plan('dina', { planId: 'retired', segment: 'Medicare Over 65' })],
  hope: [plan('hope')],
};

const START = Math.floor(Date.now() / 1000);
const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const decode = (part = '') => JSON.parse(Buffer.from(part, 'base64url').toString());

/** The access token names its member, so that each request tells in whose name it comes. */
export const tokensOf = (member: string, minutes = 60) => ({
  accessToken: `${encode({})}.${encode({ sub: member, exp: START + minutes * 60 })}.`,
  refreshToken: `refresh-${member}`,
});

type Answer = (member: string, body: string) => unknown;

const ANSWERS: Readonly<Record<string, Answer>> = {
  'GET /en/deeplinks.json': () => ({
    'plan/claims': { destination: 'claims', params: { screen: 'claims', reason: 'CLAIMS' } },
  }),
  'GET /es/content.json': () => ({ general: { ok: 'Aceptar' } }),
  'POST /auth/oauth2/access_token': (_member, body) => {
    const { accessToken, refreshToken } = tokensOf(/refresh-(\w+)/.exec(body)?.[1] ?? '');
    return { access_token: accessToken, refresh_token: refreshToken };
  },
  'POST /interstitial/v1/usercontract': member => ({
    response: { responseCode: '000' },
    logoutUrl: '/logout',
    user: { cipid: member, loggedInPartyId: member, role: ['MEM'] },
    mobileContracts: PLANS[member],
    webContracts: [],
    delegations: [],
  }),
  'POST /interstitial/v1/usercontext': () => ({ response: {}, context: {} }),
  'GET /dashboard/config': member => ({
    partyId: member,
    flags: { touAccepted: true, isEnglish: member !== 'hope' },
    data: {},
  }),
};

/** The back ends, in this process. They note what is asked and can refuse it or let it wait. */
export function startBackEnd() {
  const asked: string[] = [];
  const refused = new Set<string>();
  const held = new Map<string, Promise<void>>();

  const fetch = async (input: RequestInfo | URL, init?: RequestInit) => {
    const request = new Request(input, init);
    const call = `${request.method} ${new URL(request.url).pathname}`;
    const [, token] = request.headers.get('Authorization')?.split('.') ?? [];
    const member = token ? String(decode(token).sub) : '';
    asked.push(member ? `${call} for ${member}` : call);
    const pause = held.get(call);
    held.delete(call);
    const body = await request.text();
    await pause;
    return refused.has(call)
      ? new Response(null, { status: 500 })
      : Response.json(ANSWERS[call]?.(member, body) ?? {});
  };

  return {
    send: makeMemberSend({ fetch }),
    asked,
    refuse: (call: string) => refused.add(call),
    /** The next such call is answered once the returned function is called. */
    hold(call: string) {
      let answer = () => {};
      const pause = new Promise<void>(resolve => {
        answer = resolve;
      });
      held.set(call, pause);
      return answer;
    },
  };
}
