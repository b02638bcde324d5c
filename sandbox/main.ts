import '../scripts/clock.cjs';
import { type HttpBindings, serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { makeProvider } from './identity/provider';
import { identityRoutes } from './identity/routes';
import { checkToken } from './identity/tokens';
import { createSandbox } from './sandbox';
import { builtApp, fonts } from './web/builtApp';

const port = Number(process.env.PORT ?? 4000);
const address = `http://localhost:${port}`;

const folder = process.env.DIST ?? 'dist';
const sandbox = createSandbox(checkToken)
  .route('/', builtApp(folder))
  .use('/fonts/*', fonts)
  .use('/videos/*', serveStatic({ root: 'sandbox/web' }));

// The provider sends its own answers and headers, so the sandbox's middleware must not run before it.
const app = new Hono<{ Bindings: HttpBindings }>()
  .route('/', identityRoutes(makeProvider(address)))
  .all('*', compress(), ({ req, env }) => sandbox.fetch(req.raw, env));

/** Anybody who can reach the sandbox can read everybody's letters and codes. Only phones need the network. */
const hostname = process.env.PHONES ? undefined : '127.0.0.1';

const appPort = Number(process.env.APP_PORT);
if (appPort) serve({ fetch: builtApp(folder, address).fetch, port: appPort, hostname });

serve({ fetch: app.fetch, port, hostname }, () => console.log(`The sandbox is ready: ${address}`));
