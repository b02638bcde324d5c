import { urlConfig } from '@/services/urlConfig';

/** The year whose papers members get. Where the app is tried out, the texts can name another one. */
export const planYear = (yearToTry?: string) =>
  (urlConfig.environment === 'stage' && yearToTry) || String(new Date().getFullYear());
