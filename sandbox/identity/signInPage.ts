import { html } from 'hono/html';
import type { DemoMember } from '../members/members';

const style = `
  * { box-sizing: border-box }
  body { margin: 0; background: #fdfaf8; color: #222121; font: 16px/24px Sarabun, system-ui, sans-serif }
  main { max-width: 480px; margin: 0 auto; padding: 30px 20px }
  h1 { margin: 0 0 10px; font: bold 24px/32px "Libre Baskerville", Georgia, serif }
  h2 { margin: 40px 0 10px; font: bold 18px/25px "Libre Baskerville", Georgia, serif }
  p { margin: 0 0 20px; color: #5d5b5a }
  label { display: block; margin-top: 15px; font-size: 13px; color: #5d5b5a }
  input { width: 100%; height: 44px; padding: 0; border: 0; border-bottom: 1px solid #767474; background: none; font: inherit }
  input:focus { outline: 0; border-bottom: 2px solid #004f8a }
  .main { width: 100%; height: 48px; margin-top: 25px; border: 0; background: #222121; color: #fff; font: inherit; font-weight: bold }
  .error { margin: 0 0 15px; padding: 10px 15px; border-left: 3px solid #c2404a; background: #fbeef2; color: #a8323c }
  ul { margin: 0; padding: 0; list-style: none; border: 1px solid #e0dbd7; background: #fff }
  li + li { border-top: 1px solid #e0dbd7 }
  li button { display: block; width: 100%; min-height: 52px; padding: 10px 15px; border: 0; background: none; text-align: left; font: inherit }
  small { display: block; font-size: 13px; line-height: 20px; color: #5d5b5a }
  button { cursor: pointer }
`;

const choose =
  "document.querySelector('#userId').value = this.value; document.querySelector('#password').value = 'any'";

/** The provider's own page. Any password will do, so that everybody can try the demo members. */
export const signInPage = (members: readonly DemoMember[], error = '', userId = '') => html`<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>Sign in</title>
    <style>${style}</style>
  </head>
  <body>
    <main>
      <h1>Sign in to your plan</h1>
      <p>This is a practice plan. Any password will do.</p>
      ${error ? html`<p class="error" role="alert">${error}</p>` : ''}
      <form method="post">
        <label for="userId">User ID</label>
        <input id="userId" name="userId" value="${userId}" autocomplete="username" autocapitalize="none" required />
        <label for="password">Password</label>
        <input id="password" name="password" type="password" autocomplete="current-password" required />
        <button class="main">Sign in</button>
      </form>
      <h2>Who you can be</h2>
      <ul>
        ${members.map(
          ({ userId: id, firstName, about, memberNumber, birthDate }) => html`<li>
            <button type="button" value="${id}" onclick="${choose}">
              <b>${firstName} Sample</b> (${id})<small>${about}. Member ${memberNumber}, born ${birthDate}</small>
            </button>
          </li>`,
        )}
      </ul>
    </main>
  </body>
</html>`;
