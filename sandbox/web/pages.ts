import { type Context, Hono, type Next } from 'hono';
import { html, raw } from 'hono/html';
import { photos } from '../care/portraits/photos';
import { coveredMedicines, drugListTitle } from '../documents/coveredMedicines';
import { makePdf } from '../pdf';
import { frame } from './frame';

const SPANISH = /^es\//;
/** Members look here for whether a medicine is covered. */
const DRUG_LIST = 'covered-medicines.pdf';
const PDF = { 'Content-Type': 'application/pdf' };

const FRAMED = 'sandbox allow-scripts allow-forms allow-popups allow-downloads';
/** Others could show it with the member's cookie. While the app is developed it has a port of its own. */
const ONLY_OURS = "frame-ancestors 'self' http://localhost:*";

const titleOf = (name: string) => {
  const words = name.replace(/[-_/]+/g, ' ').trim();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** Pages tell the app that shows them what they are called, and that somebody is reading: it can't see that itself. */
export const tellOfUse = `
  parent.postMessage({ title: document.title }, '*');
  for (const use of ['pointerdown', 'keydown', 'wheel', 'touchmove'])
    addEventListener(use, () => parent.postMessage('in use', '*'), { passive: true });
`;

const words = {
  en: {
    note: 'In a real plan this page is on the web. The practice plan keeps its place, so that you can see how the app opens it.',
    document: 'The same as a document',
    sheets: ['This is the first page.', 'This is the second page.'],
  },
  es: {
    note: 'En un plan de verdad, esta página está en la web. El plan de práctica ocupa su lugar para que vea cómo la abre la aplicación.',
    document: 'Lo mismo como documento',
    sheets: ['Esta es la primera página.', 'Esta es la segunda página.'],
  },
};

const page = (title: string, language: keyof typeof words) => {
  const { note, document } = words[language];
  return frame(
    title,
    html`<h1>${title}</h1>
      <p>${note}</p>
      <p><a href="/pages/${encodeURIComponent(title.toLowerCase())}.pdf">${document}</a></p>
      <script>${raw(tellOfUse)}</script>`,
    language,
  );
};

/** Every page on the web that the app leads to: the plan's own ones and those of its partners. */
export const pages = new Hono()
  .get('/photos/:file', photos)
  // All films have the same pictures here.
  .get('/videos/:file', context => context.redirect('/videos/benefits.mp4'))
  .get('/:path{.+}', context => {
    const path = context.req.param('path');
    const title = titleOf(path.replace(SPANISH, '').replace(/\.pdf$/, ''));
    const language = SPANISH.test(path) ? 'es' : 'en';
    if (!path.endsWith('.pdf')) {
      // In a frame it stays apart from the app that has the same address.
      const isFramed = context.req.header('Sec-Fetch-Dest') === 'iframe';
      context.header('Content-Security-Policy', isFramed ? `${FRAMED}; ${ONLY_OURS}` : ONLY_OURS);
      return context.html(page(title, language));
    }
    if (path.endsWith(DRUG_LIST)) {
      const list = makePdf(drugListTitle[language], language, coveredMedicines(language));
      return context.body(new Uint8Array(list), 200, PDF);
    }
    const file = makePdf(title, language, ...words[language].sheets.map(sheet => [sheet]));
    return context.body(new Uint8Array(file), 200, PDF);
  });

/** Where the answers say that a page is. */
const ELSEWHERE = 'https://example.com/';

/** Lets the answers' links lead to the pages above, so that every one opens, also without a connection. */
export async function keepLinksHere(context: Context, next: Next) {
  await next();
  if (!context.res.headers.get('Content-Type')?.includes('json')) return;
  const answer = await context.res.text();
  const here = `${new URL(context.req.url).origin}/pages/`;
  context.res = new Response(answer.replaceAll(ELSEWHERE, here), context.res);
}
