import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { getRequestListener, type HttpBindings } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { makeProvider } from './identity/provider';
import { signInPage } from './identity/signInPage';
import { checkToken } from './identity/tokens';
import { memberOf, members } from './members/members';
import { createSandbox } from './sandbox';

const port = Number(process.env.PORT ?? 4000);
const dist = process.env.DIST ?? 'dist';
const address = `http://localhost:${port}`;

const provider = makeProvider(address, userId => memberOf(userId) !== undefined);
const people = members.filter(({ hasAccount }) => hasAccount !== false);

const site = new Hono<{ Bindings: HttpBindings }>()
  .get('/sign-in/:uid', context => context.html(signInPage(people)))
  .post('/sign-in/:uid', async context => {
    const { userId } = await context.req.parseBody();
    const member = memberOf(String(userId).trim().toLowerCase());
    if (!member)
      return context.html(
        signInPage(people, 'We don’t know this user ID. Choose one of the people below.', String(userId)),
        422,
      );
    const { incoming, outgoing } = context.env;
    const next = await provider.interactionResult(incoming, outgoing, {
      login: { accountId: member.userId },
      consent: {},
    });
    return context.redirect(next, 303);
  })
  .use(
    '/_expo/*',
    serveStatic({
      root: dist,
      onFound: (_path, { header }) => header('Cache-Control', 'public, max-age=31536000, immutable'),
    }),
  )
  .use('/assets/*', serveStatic({ root: dist }))
  .get('/', context => context.html(readFileSync(`${dist}/index.html`, 'utf8')))
  .get('/signed-in', context => context.html(readFileSync(`${dist}/index.html`, 'utf8')));

const app = new Hono().route('/', site).route('/', createSandbox(checkToken));
const answer = getRequestListener(app.fetch);
const askProvider = provider.callback();

createServer((request, response) => {
  const isForProvider = /^\/(auth\/oauth2|\.well-known|jwks|session)/.test(request.url ?? '');
  return isForProvider ? askProvider(request, response) : answer(request, response);
}).listen(port, () => console.log(`The sandbox is ready: ${address}`));
