import { build } from 'esbuild';
import { chromium, type Page } from 'playwright-core';
import { browserPath } from '../scripts/browser.mjs';

const ADDRESS = 'https://gallery.test/';
const SCRIPT = '/gallery.js';

const PAGE = `<!DOCTYPE html><html lang="en"><title>Gallery</title>
<style>html, body { height: 100%; margin: 0 } #root { display: flex; height: 100% }</style>
<div id="root"></div><script type="module" src="${SCRIPT}"></script>`;

const START = `import 'expo';
import { createRoot } from 'react-dom/client';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createStore } from '@/app/store';
import Gallery from '@/components/gallery/Gallery';
const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const frame = { x: 0, y: 0, width: innerWidth, height: innerHeight };
createRoot(document.getElementById('root')).render(
  <SafeAreaProvider initialMetrics={{ insets, frame }}>
    <Provider store={createStore()}><Gallery /></Provider>
  </SafeAreaProvider>
);`;

/** The app for members has no gallery, and bundling one with the app's own tools would take a minute. */
async function bundle() {
  const { outputFiles } = await build({
    stdin: { contents: START, resolveDir: 'src', loader: 'tsx' },
    outfile: `.${SCRIPT}`,
    write: false,
    bundle: true,
    // Some libraries wrongly claim that their code has no side effects.
    ignoreAnnotations: true,
    format: 'esm',
    jsx: 'automatic',
    mainFields: ['browser', 'module', 'main'],
    alias: { 'react-native': 'react-native-web', 'react-native-svg': './src/native/page/svg.web.tsx' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
    // Some libraries' `.js` files import types, which only exist in TypeScript.
    loader: { '.js': 'tsx', '.ttf': 'file', '.png': 'file' },
    define: {
      __DEV__: 'false',
      global: 'globalThis',
      'process.env': '{ "NODE_ENV": "production", "EXPO_OS": "web" }',
    },
    logLevel: 'error',
  });
  return outputFiles.find(({ path }) => path.endsWith(SCRIPT))?.text ?? '';
}

let script: Promise<string> | undefined;
let browser: ReturnType<typeof chromium.launch> | undefined;

/** Opens a page of the gallery, without the app around it. */
export async function openGallery(tab: string, view: { forcedColors?: 'active' } = {}): Promise<Page> {
  script ??= bundle();
  browser ??= chromium.launch({ executablePath: browserPath() });
  const code = await script;
  const context = await (await browser).newContext({ viewport: { width: 375, height: 812 }, ...view });
  const page = await context.newPage();
  await page.route(`${ADDRESS}**`, route => {
    const { pathname } = new URL(route.request().url());
    if (pathname === '/') return route.fulfill({ contentType: 'text/html', body: PAGE });
    return pathname === SCRIPT
      ? route.fulfill({ contentType: 'text/javascript', body: code })
      : route.fulfill({ status: 404 });
  });
  await page.goto(ADDRESS);
  await page.getByRole('tab', { name: tab }).click();
  return page;
}

export const closeGallery = async () => (await browser)?.close();
