import type { SignInCode } from './redeem';

export const ATTEMPT = 'signInAttempt';
export const redirectUri = `${location.origin}/`;

// With all cookies blocked, the browser refuses whatever the app would store, and it can't start. Its opening page says why.
if (navigator.cookieEnabled === false) document.body.classList.add('blocked');

function readAnswer(): SignInCode | undefined {
  const answer = new URLSearchParams(location.search);
  if (!answer.has('state')) return undefined;
  const { state, codeVerifier, page = '/' } = JSON.parse(sessionStorage.getItem(ATTEMPT) ?? '{}');
  sessionStorage.removeItem(ATTEMPT);
  // The page that the sign-in left, such as one that a link has opened, gets its address back.
  history.replaceState(null, '', page);
  // Other websites could lead here, too.
  if (answer.get('state') !== state) return undefined;
  return { code: answer.get('code') ?? '', codeVerifier, redirectUri };
}

let answer = readAnswer();

/** What the provider has led back with, for the first page that asks. */
export function takeAnswer() {
  const taken = answer;
  answer = undefined;
  return taken;
}
