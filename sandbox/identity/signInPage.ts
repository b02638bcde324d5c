import { html, raw } from 'hono/html';
import type { Language } from '../../src/services/member/session';
import { hasChosenPassword, userIdOf } from '../members/accounts';
import { company } from '../members/brandOf';
import type { DemoMember } from '../members/members';
import { frame } from '../web/frame';
import { look } from '../web/look';
import { WORDS, waitIn } from './words';

const style = `
  .brand { display: flex; align-items: center; gap: 10px; margin-bottom: 40px; color: ${look.dark}; font-size: 1.125rem }
  .brand svg { flex: none; width: 30px; fill: none; stroke: ${look.accent}; stroke-width: 1.6; stroke-linecap: round; stroke-linejoin: round }
  .error { padding: 10px 15px; border-left: 3px solid #c2404a; background: #fbeef2; color: #a8323c }
  li button { display: block; width: 100%; padding: 10px 15px; text-align: left }
`;

const mark = `<svg viewBox="0 0 24 24" aria-hidden="true">${look.mark}</svg>`;

/**
 * Whoever has left the page may have left a password in it, perhaps as the user ID. The browser may also offer to store
 * the one that was refused, and would show it to the next person.
 */
const closing = `
  let until = Infinity;
  let closes = false;
  let goesOn = false;
  const emptyIn = minutes => {
    until = Date.now() + minutes * 60_000;
  };
  const closeIn = minutes => {
    closes = true;
    emptyIn(minutes);
  };
  const closeIfOver = () => {
    if (Date.now() < until) return;
    until = Infinity;
    const form = document.querySelector('form');
    // In an empty field, "Undo" would bring back what was typed.
    form?.remove();
    goesOn = true;
    if (closes) close();
    // No script can close a tab that none has opened.
    if (form) location.replace(closes ? '/auth/oauth2/authorize' : location.pathname + '?emptied');
  };
  // A single timer would stand still while the device sleeps.
  setInterval(closeIfOver, 1000);
  // Whoever wakes it could press a button or a key before the next look.
  for (const press of ['pointerdown', 'keydown']) addEventListener(press, closeIfOver, true);
`;

/** In milliseconds, for the answer to a password. */
const PATIENCE = 40_000;

/** Macs call themselves the same as iPads, but have no touch screen, and no app for phones to return to. */
const onlyOnPhones = `
  const end = () => location.replace('/auth/oauth2/authorize');
  if (!navigator.maxTouchPoints) end();
  // Where no app takes over, the browser would go on offering the password.
  addEventListener('submit', () => setTimeout(end, 2 * 60_000));
`;

/** Without the app's tab, the sign-in leads nowhere, and the browser would still offer to store the password. */
const onlyWithApp = `
  if (!opener) location.replace('/auth/oauth2/authorize');
  setInterval(() => {
    if (!opener || opener.closed) close();
  }, 1000);
`;

const script = `
  ${closing}
  const userId = () => document.querySelector('input');
  const note = document.querySelector('.error');
  const tell = text => {
    note.hidden = false;
    note.textContent = text;
  };
  let isTyped = false;
  // On phones, the form itself leads to the next page.
  goesOn = !document.querySelector('form').onsubmit;
  // Later, the member may have given up and left.
  const ask = (address, question) =>
    fetch(address, { ...question, signal: AbortSignal.timeout(${PATIENCE}) }).catch(() => undefined);
  // Browsers keep a form with its password, and send it again when somebody reloads the page.
  async function send(form) {
    const button = form.querySelector('.main');
    const body = new URLSearchParams(new FormData(form));
    // A second password would end the sign-in of the first.
    button.disabled = true;
    note.hidden = true;
    closeIn(2);
    body.set('userId', userId().value);
    const answer = await ask(location.href, { method: 'POST', body });
    // This page has ended. On another one, the browser would offer the password.
    if (answer?.status === 410) return close();
    const next = answer?.headers.get('Location');
    // If the next page didn't come, the browser would offer the password to whoever finds its error page.
    const there = next && (await ask(next));
    if (there?.ok && next !== location.pathname) {
      // It took too long: another sign-in page has come, on which the browser would offer the password.
      if (!there.url.includes('code=')) return close();
      goesOn = true;
      return location.replace(there.url);
    }
    button.disabled = false;
    if (!there?.ok) return tell(note.dataset.lost);
    const page = new DOMParser().parseFromString(await there.text(), 'text/html');
    tell(page.querySelector('.error').textContent);
    const password = document.querySelector('#password');
    // They have already typed another one.
    if (password.value !== body.get('password')) return;
    // In the same field, "Undo" would bring it back.
    const empty = password.cloneNode();
    empty.value = '';
    password.replaceWith(empty);
    empty.focus();
  }
  if (!note.hidden) closeIn(2);
  addEventListener('input', ({ target }) => {
    isTyped = true;
    // Some browsers offer to store a password as soon as it is typed. Whoever has only typed the user ID may be looking for
    // the password.
    if (target === userId()) emptyIn(2);
    else closeIn(2);
  });
  // A closed tab that somebody opens again would show what was typed here, perhaps a password. And if the next page
  // doesn't come, the browser may offer the password beside its error.
  addEventListener('beforeunload', () => {
    for (const field of document.querySelectorAll('input')) field.value = '';
    if (isTyped && !goesOn) close();
  });
  addEventListener('pageshow', () => {
    const [{ type }] = performance.getEntriesByType('navigation');
    if (type === 'navigate') return;
    userId().value = userId().defaultValue;
    // Some browsers still offer to store what was typed before a reload.
    closeIn(2);
  });
  function choose({ value, dataset }) {
    const password = document.querySelector('#password');
    userId().value = value;
    password.value = dataset.any ?? '';
    (password.value ? document.querySelector('.main') : password).focus();
  }
  document.querySelector('form').hidden = false;
  if (location.search === '?emptied') {
    tell(note.dataset.emptied);
    userId().focus();
  }
`;

export type SignInError = 'unknown' | 'wrong' | 'locked' | 'networkLocked';

export interface SignInPage {
  members: readonly DemoMember[];
  language: Language;
  userId: string;
  /** On phones, browsers only open the app after a form, not after a script. */
  isInBrowser: boolean;
  /** Why the sign-in was refused. */
  error?: SignInError;
  /** How long to wait before the next attempt. */
  minutes?: number;
}

/**
 * The provider's own page. Demo members accept any password until somebody chooses one. In browsers, the user ID has no
 * name: they would store what was typed there, perhaps a password by mistake, and offer it to the next person. Without the
 * script, which takes care of the password, there is no form.
 */
export function signInPage({ members, language, userId, isInBrowser, error, minutes = 0 }: SignInPage) {
  const words = WORDS[language];
  const asMember = ({ memberNumber, birthDate }: DemoMember) =>
    words.member.replace('[number]', memberNumber).replace('[birthday]', birthDate);
  return frame(
    words.title,
    html`<style>${raw(style)}</style>
      <div class="brand">${raw(mark)}${company}</div>
      <h1>${words.heading}</h1>
      <p>${words.practice}</p>
      <p class="error" role="alert" data-lost="${words.lost}" data-emptied="${words.emptied}" ${error ? '' : raw('hidden')}>
        ${error ? words[error].replace('[wait]', waitIn(language, minutes)) : ''}
      </p>
      <noscript><p class="error">${words.noScript}</p></noscript>
      <form method="post" hidden ${isInBrowser ? raw('onsubmit="send(this); return false"') : ''}>
        <label>${words.userId}
          <input ${isInBrowser ? '' : raw('name="userId"')} value="${isInBrowser && error ? '' : userId}" autocomplete="username" autocapitalize="none" required />
        </label>
        <label for="password">${words.password}</label>
        <input id="password" name="password" type="password" autocomplete="current-password" required />
        <button class="main">${words.title}</button>
      </form>
      <h2>${words.people}</h2>
      <ul>
        ${members.map(
          member => html`<li>
            <button type="button" value="${userIdOf(member)}" ${hasChosenPassword(member) ? '' : raw('data-any="any"')} onclick="choose(this)">
              <b>${member.firstName} Sample</b> (${userIdOf(member)})
              <small>${member.about[language]}</small>
              <small>${asMember(member)}</small>
              ${hasChosenPassword(member) ? html`<small>${words.hasPassword}</small>` : ''}
            </button>
          </li>`,
        )}
      </ul>
      <script>${raw(isInBrowser ? onlyWithApp : onlyOnPhones)}${raw(script)}</script>`,
    language,
  );
}

/** Replaces a page that was already used, or was open for too long. */
export const endedPage = frame(
  'Sign in again',
  html`<h1>This page has ended</h1>
    <p>Close it, go back to the app and press “Sign in” there.</p>
    <p lang="es">Esta página ya no sirve. Ciérrela, vuelva a la aplicación y toque “Iniciar sesión”.</p>
    <script>${raw(closing)} closeIn(1);</script>`,
);
