import { keepInTab, readInTab } from '../page/keptInTab.web';
import type { SignInCode } from './redeem';
import { CANCELED } from './SignInError';

export const ATTEMPT = 'signInAttempt';
export const redirectUri = `${location.origin}/`;

/** The address that a sign-out has left. */
export const PAGE_LEFT = 'pageLeft';

/** A refused sign-in ends the provider's session, too. The link that opened the app still waits after that. */
function returnToPage() {
  const page = readInTab<string>(PAGE_LEFT);
  keepInTab(PAGE_LEFT, null);
  if (page && location.href === redirectUri) history.replaceState(null, '', page);
}

function readAnswer(): SignInCode | undefined {
  const answer = new URLSearchParams(location.search);
  if (!answer.has('state')) return undefined;
  const { state, codeVerifier, page = '/' } = JSON.parse(sessionStorage.getItem(ATTEMPT) ?? '{}');
  sessionStorage.removeItem(ATTEMPT);
  // The page that the sign-in left, such as one that a link has opened, gets its address back.
  history.replaceState(null, '', page);
  // Other websites could lead here, too.
  if (answer.get('state') !== state || answer.get('error') === CANCELED) return undefined;
  return { code: answer.get('code') ?? '', codeVerifier, redirectUri };
}

returnToPage();
let answer = readAnswer();

/** What the provider has led back with, for the first page that asks. */
export function takeAnswer() {
  const taken = answer;
  answer = undefined;
  return taken;
}
