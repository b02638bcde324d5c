/** @jest-environment node */
import { type ChildProcess, spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { text } from 'node:stream/consumers';
import { freePort } from '../../scripts/server.mjs';

const RETURNS_TO = 'http://localhost:8081/';
const VERIFIER = 'a'.repeat(43);

let server: ChildProcess;
let address = '';
beforeAll(async () => {
  const env = { ...process.env, PORT: `${await freePort()}` };
  const started = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], { env });
  server = started;
  while (!address) {
    const [output] = await once(started.stdout, 'data');
    [address = ''] = /http:\S+/.exec(String(output)) ?? [];
  }
});
afterAll(() => server.kill());

/** Uses plain HTTP, because Jest has the phone's `fetch`. It returns redirects, so that tests can check each step. */
async function send(
  path: string,
  headers: Record<string, string>,
  form?: Record<string, string>,
  method = form ? 'POST' : 'GET',
) {
  // Only the provider takes forms.
  const isJson = path.startsWith('/registration');
  const call = request(new URL(path, address).href, {
    method,
    headers: {
      ...headers,
      ...(form && { 'Content-Type': `application/${isJson ? 'json' : 'x-www-form-urlencoded'}` }),
    },
  });
  call.end(form && (isJson ? JSON.stringify(form) : new URLSearchParams(form).toString()));
  const [response]: IncomingMessage[] = await once(call, 'response');
  if (!response) throw new Error(`No answer from ${path}`);
  const { statusCode: status, headers: received } = response;
  return {
    status,
    next: received.location ?? '',
    cookies: received['set-cookie'],
    body: await text(response),
  };
}

function openBrowser(cookies = new Map<string, string>()) {
  return async (path: string, form?: Record<string, string>) => {
    const response = await send(path, { Cookie: [...cookies.values()].join('; ') }, form);
    for (const cookie of response.cookies ?? []) {
      const [pair = ''] = cookie.split(';');
      cookies.set(pair.replace(/=.*/, ''), pair);
    }
    return response;
  };
}

async function askForTokens(form: Record<string, string>) {
  const { status, body } = await send('/auth/oauth2/access_token', {}, { client_id: 'member-app', ...form });
  return { status, tokens: JSON.parse(body) };
}

const refresh = (token: string) => askForTokens({ grant_type: 'refresh_token', refresh_token: token });

const attempt = new URLSearchParams({
  client_id: 'member-app',
  response_type: 'code',
  scope: 'openid profile offline_access',
  redirect_uri: RETURNS_TO,
  code_challenge: createHash('sha256').update(VERIFIER).digest('base64url'),
  code_challenge_method: 'S256',
  login_hint: 'ada',
  ui_locales: 'es en',
});

const askForFirstTokens = (app: string) =>
  askForTokens({
    grant_type: 'authorization_code',
    code: new URL(app).searchParams.get('code') ?? '',
    redirect_uri: RETURNS_TO,
    code_verifier: VERIFIER,
  });

/** Enters the password, and returns a function that continues the sign-in. */
async function begin(userId: string) {
  const visit = openBrowser();
  const { next: signInPage } = await visit(`/auth/oauth2/authorize?${attempt}`);
  const { next: provider } = await visit(signInPage, { userId, password: 'any' });
  return async () => (await visit(provider)).next;
}

async function signIn(userId: string) {
  const goOn = await begin(userId);
  return (await askForFirstTokens(await goOn())).tokens;
}

test('signs a member in, and ends the session when a refresh token comes twice', async () => {
  const visit = openBrowser();
  const { next: signInPage, cookies } = await visit(`/auth/oauth2/authorize?${attempt}`);
  // If the sandbox runs on a day in the past, browsers would delete them at once.
  expect(cookies?.join()).not.toMatch(/expires=/i);
  expect((await visit(signInPage)).body).toContain('value="ada"');
  const { body: refusal } = await visit(signInPage, { userId: 'nobody', password: 'any' });
  expect(refusal).toContain('No conocemos este usuario');
  const { next: provider } = await visit(signInPage, { userId: ' Ada', password: 'any' });
  const { next: app } = await visit(provider);
  expect(app).toContain(`${RETURNS_TO}?code=`);
  const ended = await visit(signInPage);
  expect(ended.status).toBe(410);
  expect(ended.body).toContain(`href="${RETURNS_TO}"`);

  const { tokens } = await askForFirstTokens(app);
  const { body } = await send('/dashboard/config', { Authorization: `Bearer ${tokens.access_token}` });
  expect(JSON.parse(body).data.memberView.demographicInfo.firstName).toBe('Ada');

  // Any app on the phone may be able to read the partner's token.
  const authorised = { Authorization: `Bearer ${tokens.access_token}` };
  const partner = JSON.parse((await send('/mobile/memberJwt', authorised, {})).body).data.jwt;
  expect((await send('/dashboard/config', { Authorization: `Bearer ${partner}` })).status).toBe(401);

  const { status, tokens: renewed } = await refresh(tokens.refresh_token);
  expect(status).toBe(200);
  expect((await refresh(tokens.refresh_token)).status).toBe(400);
  expect((await refresh(renewed.refresh_token)).status).toBe(400);
});

test.each([
  ['the app in a browser', RETURNS_TO, 303],
  ['the app on a phone', 'calveravaska://signed-in', 303],
  ['the second brand’s app', 'pellar://signed-in', 303],
  ['another page', `${RETURNS_TO}elsewhere`, 400],
  ['another website', 'https://elsewhere.example/', 400],
])('a sign-in that would lead to %s', async (_what, redirect_uri, status) => {
  const address = `/auth/oauth2/authorize?${new URLSearchParams({ ...Object.fromEntries(attempt), redirect_uri })}`;
  expect((await send(address, {})).status).toBe(status);
});

test('a new password ends what began with the old one, and isn’t found by trying', async () => {
  const [own, other] = [await signIn('bea'), await signIn('bea')];
  const [goOn, app] = [await begin('bea'), await (await begin('bea'))()];
  const headers = { Authorization: `Bearer ${own.access_token}` };
  const who = { context: 'password', userId: 'bea', dob: '09/30/1951' };
  const { token } = JSON.parse((await send('/registration/identifications/member', headers, who)).body);
  await send('/registration/resets/passwords', headers, { token, password: 'Sunflower7' }, 'PUT');
  expect((await refresh(other.refresh_token)).status).toBe(400);
  expect((await refresh(own.refresh_token)).status).toBe(200);
  // A sign-in that had already started doesn't continue, either.
  expect((await askForFirstTokens(app)).status).toBe(400);
  expect(await goOn()).toMatch(/^\/sign-in\//);

  const visit = openBrowser();
  const { next: signInPage } = await visit(`/auth/oauth2/authorize?${attempt}`);
  const enter = (password: string) => visit(signInPage, { userId: 'bea', password });
  for (let tries = 1; tries <= 5; tries++) await enter('guessed');
  expect((await enter('Sunflower7')).body).toContain('Espere 15 minutos');
});

test.each([
  ['the app', RETURNS_TO, RETURNS_TO],
  ['another website', 'https://elsewhere.example/', ''],
])(
  'a sign-out that comes second, after that in another tab, and would lead to %s',
  async (_what, to, next) => {
    const page = new URL(
      `/auth/oauth2/end_session?${new URLSearchParams({ post_logout_redirect_uri: to })}`,
      address,
    );
    const answer = await send(
      '/auth/oauth2/end_session/confirm',
      { Accept: 'text/html', Referer: page.href },
      { logout: 'yes' },
    );
    expect(answer.next).toBe(next);
  },
);
