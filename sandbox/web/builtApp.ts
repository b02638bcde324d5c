import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { ahead, moveClock } from '../../scripts/clock.cjs';
import { frame } from './frame';
import { policyFor } from './policy';

const notBuilt = frame(
  'The sandbox',
  html`<h1>The sandbox is running</h1>
    <p>The app itself is not built yet: <b>npm run build</b> does it.</p>
    <p><a href="/sandbox">Members, requests and misbehaviour</a></p>`,
);

/** Sets the app to the same day as its back ends. */
const onThatDay = (page: string) =>
  ahead ? page.replace('<head>', () => `<head><script>(${moveClock})(${ahead})</script>`) : page;

/** The browser app from "npm run build". Its file names contain a hash of their content, so browsers can store them. */
export function builtApp(folder: string) {
  // The app may be built later. Without the folder, the server would warn at each start.
  mkdirSync(folder, { recursive: true });
  const files = serveStatic({
    root: folder,
    precompressed: true,
    onFound: (_path, context) => {
      context.header('Cache-Control', 'public, max-age=31536000, immutable');
      // Otherwise, another site could open them in a window, and see by the time which pages somebody has visited.
      context.header('Vary', 'Sec-Fetch-Site', { append: true });
    },
  });
  const open = (file: string, headers: Record<string, string>) => (context: Context) => {
    if (!existsSync(`${folder}/${file}`)) return context.html(notBuilt, 404);
    const page = onThatDay(readFileSync(`${folder}/${file}`, 'utf8'));
    return context.html(page, 200, { 'Content-Security-Policy': policyFor(page), ...headers });
  };
  return (
    new Hono()
      .use('/_expo/*', files)
      .use('/assets/*', files)
      .get('/favicon.ico', serveStatic({ root: folder }))
      // The provider's page has looked whether this one comes, and then leads there: a second request could fail.
      .get('/signed-in.html', open('signed-in.html', { 'Cache-Control': 'private, max-age=31536000' }))
      .on(
        'GET',
        ['/', '/open/:link', '/page/*'],
        open('index.html', {
          // Otherwise, browsers would keep the whole page in memory, and "back" would show it to the next person.
          'Cache-Control': 'no-store',
          // Another site that links here could otherwise replace the app with a page of its own, even if the member has
          // typed this address into a tab that the site had opened. The sign-in's window needs its opener.
          'Cross-Origin-Opener-Policy': 'same-origin-allow-popups',
        }),
      )
  );
}

/** The fonts of the sandbox's own pages. */
export const fonts = serveStatic({
  root: 'node_modules/@expo-google-fonts',
  rewriteRequestPath: path => path.replace('/fonts', ''),
  // The app shows these pages in frames that count as another site.
  onFound: (_path, context) => context.header('Access-Control-Allow-Origin', '*'),
});
