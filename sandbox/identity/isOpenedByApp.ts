import type { HonoRequest } from 'hono';

/** Whether this is a page in a browser, and not the app on a phone. An address can be written in many ways. */
export const isPage = (address: string) =>
  !URL.canParse(address) || /^https?:$/.test(new URL(address).protocol);

/** Without Linux, as which Android tablets ask for desktop pages, and Chromebooks, which have Android's apps. */
const COMPUTERS = /Windows|macOS/;

/**
 * Whether the app has opened this sign-in. Somebody else could prepare its address with a secret of their own, and leave
 * it open for the next person at a shared computer. There, only pages of the app open it, and no app for phones is there
 * to return to.
 */
export function isOpenedByApp(req: HonoRequest, returnsTo: string, answersBy = 'query') {
  if (answersBy !== 'query') return false;
  if (!isPage(returnsTo))
    return !COMPUTERS.test(req.header('Sec-CH-UA-Platform') ?? req.header('User-Agent') ?? '');
  return ['same-origin', 'same-site', undefined].includes(req.header('Sec-Fetch-Site'));
}
