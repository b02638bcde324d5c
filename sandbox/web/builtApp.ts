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

/**
 * The browser app from "npm run build". Its file names contain a hash of their content, so browsers can store them. The
 * back ends are at the same address, unless another one is given.
 */
export function builtApp(folder: string, backEnds?: string) {
  // The app may be built later. Without the folder, the server would warn at each start.
  mkdirSync(folder, { recursive: true });
  const files = serveStatic({
    root: folder,
    precompressed: true,
    onFound: (_path, context) => context.header('Cache-Control', 'public, max-age=31536000, immutable'),
  });
  const open = (context: Context) => {
    if (!existsSync(`${folder}/index.html`)) return context.html(notBuilt, 404);
    const name = backEnds ? `<meta name="back-ends" content="${backEnds}">` : '';
    const page = onThatDay(readFileSync(`${folder}/index.html`, 'utf8').replace('</head>', `${name}</head>`));
    return context.html(page, 200, {
      'Content-Security-Policy': policyFor(page, backEnds ? [backEnds] : []),
      // Otherwise, "back" could show the page as the last member left it.
      'Cache-Control': 'no-store',
      // Otherwise, another site that links here could replace the app with a page of its own.
      'Cross-Origin-Opener-Policy': 'same-origin-allow-popups',
    });
  };
  return new Hono()
    .use('/_expo/*', files)
    .use('/assets/*', files)
    .get('/favicon.ico', serveStatic({ root: folder }))
    .on('GET', ['/', '/open/:link', '/page/*'], open);
}

/** The fonts of the sandbox's own pages. */
export const fonts = serveStatic({
  root: 'node_modules/@expo-google-fonts',
  rewriteRequestPath: path => path.replace('/fonts', ''),
  // The app shows these pages in frames that count as another site.
  onFound: (_path, context) => context.header('Access-Control-Allow-Origin', '*'),
});
