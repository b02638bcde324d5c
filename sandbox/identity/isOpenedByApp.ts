import type { HonoRequest } from 'hono';

const COMPUTERS = /Windows|macOS|Linux|Chrome OS/;

/**
 * Whether the app has opened this sign-in. Somebody else could prepare its address with a secret of their own, and leave
 * it open for the next person at a shared computer. There, only pages of the app open it, and no app for phones is there
 * to return to.
 */
export function isOpenedByApp(req: HonoRequest, returnsTo: string, answersBy = 'query') {
  if (answersBy !== 'query') return false;
  if (!returnsTo.startsWith('http')) return !COMPUTERS.test(req.header('Sec-CH-UA-Platform') ?? '');
  return ['same-origin', 'same-site', undefined].includes(req.header('Sec-Fetch-Site'));
}
