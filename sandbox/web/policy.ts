import { createHash } from 'node:crypto';

const hashOf = (script: string) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`;

/** The content policy of the app's pages. No other scripts run in them, and no other site can show them in a frame. */
export function policyFor(page = '', backEnds: string[] = []) {
  const ownScripts = [...page.matchAll(/<script>(.*?)<\/script>/gs)].map(([, script = '']) => hashOf(script));
  const rules = {
    'default-src': ["'self'"],
    'script-src': ["'self'", ...ownScripts],
    'style-src': ["'self'", "'unsafe-inline'"],
    'img-src': ["'self'", 'blob:', 'data:', ...backEnds],
    'media-src': ["'self'", ...backEnds],
    'connect-src': ["'self'", 'blob:', 'data:', ...backEnds],
    'frame-src': ["'self'", 'blob:', ...backEnds],
    'worker-src': ["'self'", 'blob:'],
    'object-src': ["'none'"],
    'base-uri': ["'none'"],
    'form-action': ["'self'"],
    'frame-ancestors': ["'none'"],
  };
  return Object.entries(rules)
    .map(([name, sources]) => [name, ...sources].join(' '))
    .join('; ');
}
