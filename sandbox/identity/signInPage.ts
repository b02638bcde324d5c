import { html, raw } from 'hono/html';
import type { Language } from '../../src/services/member/session';
import { hasChosenPassword, userIdOf } from '../members/accounts';
import { company } from '../members/brandOf';
import type { DemoMember } from '../members/members';
import { frame } from '../web/frame';
import { look } from '../web/look';
import { WORDS } from './words';

const style = `
  .brand { display: flex; align-items: center; gap: 10px; margin-bottom: 40px; color: ${look.dark}; font-size: 1.125rem }
  .brand svg { flex: none; width: 30px; fill: none; stroke: ${look.accent}; stroke-width: 1.6; stroke-linecap: round; stroke-linejoin: round }
  .error { padding: 10px 15px; border-left: 3px solid #c2404a; background: #fbeef2; color: #a8323c }
  .back { margin-top: 20px; text-align: center }
  li button { display: block; width: 100%; padding: 10px 15px; text-align: left }
`;

const mark = `<svg viewBox="0 0 24 24" aria-hidden="true">${look.mark}</svg>`;

const script = `
  // After a refusal, "Back" would show a browser's error instead of the last page.
  history.replaceState(null, '');
  function choose({ value, dataset }) {
    const password = document.querySelector('#password');
    document.querySelector('#userId').value = value;
    password.value = dataset.any ?? '';
    (password.value ? document.querySelector('.main') : password).focus();
  }
`;

export type SignInError = 'unknown' | 'wrong' | 'locked';

interface SignInPage {
  members: readonly DemoMember[];
  language: Language;
  userId: string;
  /** The app's address, for whoever goes back without signing in. */
  back: string;
  /** Why the sign-in was refused. */
  error?: SignInError;
  /** How long to wait before the next attempt. */
  minutes?: number;
}

/** The provider's own page. Demo members accept any password until somebody chooses one. */
export function signInPage({ members, language, userId, back, error, minutes = 0 }: SignInPage) {
  const words = WORDS[language];
  const asMember = ({ memberNumber, birthDate }: DemoMember) =>
    words.member.replace('[number]', memberNumber).replace('[birthday]', birthDate);
  return frame(
    words.title,
    html`<style>${raw(style)}</style>
      <div class="brand">${raw(mark)}${company}</div>
      <h1>${words.heading}</h1>
      <p>${words.practice}</p>
      <p class="error" role="alert" ${error ? '' : raw('hidden')}>
        ${error ? words[error].replace('[minutes]', String(minutes)) : ''}
      </p>
      <form method="post">
        <label>${words.userId}
          <input id="userId" name="userId" value="${userId}" autocomplete="username" autocapitalize="none" required />
        </label>
        <label for="password">${words.password}</label>
        <input id="password" name="password" type="password" autocomplete="current-password" required />
        <button class="main">${words.title}</button>
      </form>
      <p class="back"><a href="${back}">${words.back}</a></p>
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
      <script>${raw(script)}</script>`,
    language,
  );
}

/** Replaces a page that was already used, or was open for too long. `app` is the address of the app. */
export const endedPage = (app: string) =>
  frame(
    'Sign in again',
    html`<h1>This page has ended</h1>
      <p><a href="${app}">Go back to the app</a> and press “Sign in” there.</p>
      <p lang="es">Esta página ya no sirve. <a href="${app}">Vuelva a la aplicación</a> y toque “Iniciar sesión”.</p>`,
  );
