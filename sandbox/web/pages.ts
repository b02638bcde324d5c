import { type Context, Hono, type Next } from 'hono';
import { html, raw } from 'hono/html';
import { photos } from '../care/portraits/photos';
import { coveredMedicines, drugListTitle } from '../documents/coveredMedicines';
import { paperFormAt } from '../documents/paperForms';
import type { DemoMember } from '../members/members';
import { makePdf } from '../pdf';
import { visitorOf } from '../services/planWebsite';
import { frame } from './frame';

const SPANISH = /^es\//;
/** The list in which members look up whether a medicine is covered. */
const DRUG_LIST = 'covered-medicines.pdf';
const PDF = { 'Content-Type': 'application/pdf' };

const FRAMED = 'sandbox allow-scripts allow-forms allow-popups allow-downloads';
/** Otherwise, other sites could show it with the member's cookie. The app may have another port. */
const ONLY_OURS = "frame-ancestors 'self' http://localhost:*";

const titleOf = (name: string) => {
  const words = name.replace(/[-_/]+/g, ' ').trim();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** Pages tell the app their title, and when somebody uses them, because the app can't see this in a frame. */
export const tellOfUse = `
  parent.postMessage({ title: document.title }, '*');
  for (const use of ['pointerdown', 'keydown', 'wheel', 'touchmove'])
    addEventListener(use, () => parent.postMessage('in use', '*'), { passive: true });
`;

const words = {
  en: {
    note: 'In a real plan this page is on the web. The practice plan keeps its place, so that you can see how the app opens it.',
    signedInAs: 'You are signed in as',
    document: 'The same as a document',
    sheets: ['This is the first page.', 'This is the second page.'],
  },
  es: {
    note: 'En un plan de verdad, esta página está en la web. El plan de práctica ocupa su lugar para que vea cómo la abre la aplicación.',
    signedInAs: 'Esta es la sesión de',
    document: 'Lo mismo como documento',
    sheets: ['Esta es la primera página.', 'Esta es la segunda página.'],
  },
};

const page = (title: string, language: keyof typeof words, visitor?: DemoMember) => {
  const { note, signedInAs, document } = words[language];
  return frame(
    title,
    html`<h1>${title}</h1>
      <p>${note}</p>
      ${visitor ? html`<p>${signedInAs} ${visitor.firstName} Sample.</p>` : ''}
      <p><a href="/pages/${encodeURIComponent(title.toLowerCase())}.pdf">${document}</a></p>
      <script>${raw(tellOfUse)}</script>`,
    language,
  );
};

/** All web pages to which the app links: the plan's own, and those of its partners. */
export const pages = new Hono()
  .get('/photos/:file', photos)
  // All videos have the same pictures here.
  .get('/videos/:file', context => context.redirect('/videos/benefits.mp4'))
  .get('/:path{.+}', context => {
    const path = context.req.param('path');
    const title = titleOf(path.replace(SPANISH, '').replace(/\.pdf$/, ''));
    const language = SPANISH.test(path) ? 'es' : 'en';
    if (!path.endsWith('.pdf')) {
      // In a frame, this keeps the page apart from the app, which has the same address.
      const isFramed = context.req.header('Sec-Fetch-Dest') === 'iframe';
      context.header('Content-Security-Policy', isFramed ? `${FRAMED}; ${ONLY_OURS}` : ONLY_OURS);
      return context.html(page(title, language, visitorOf(context)));
    }
    if (path.endsWith(DRUG_LIST)) {
      const list = makePdf(drugListTitle[language], language, coveredMedicines(language));
      return context.body(new Uint8Array(list), 200, PDF);
    }
    const form = paperFormAt(path);
    if (form) {
      const lines = form.lines.map(line => line[language]);
      return context.body(new Uint8Array(makePdf(form.title[language], language, lines)), 200, PDF);
    }
    const file = makePdf(title, language, ...words[language].sheets.map(sheet => [sheet]));
    return context.body(new Uint8Array(file), 200, PDF);
  });

/** The address of these pages in the back ends' answers. */
const ELSEWHERE = 'https://example.com/';

/** Changes the links in answers to the pages above, so that all of them open, even without a connection. */
export async function keepLinksHere(context: Context, next: Next) {
  await next();
  if (!context.res.headers.get('Content-Type')?.includes('json')) return;
  const answer = await context.res.text();
  const here = `${new URL(context.req.url).origin}/pages/`;
  context.res = new Response(answer.replaceAll(ELSEWHERE, here), context.res);
}
