import { urlConfig } from '@/services/urlConfig';

/** The year of the documents that members get. In trial versions, the texts can set another one. */
export const planYear = (yearToTry?: string) =>
  (urlConfig.environment === 'stage' && yearToTry) || String(new Date().getFullYear());
