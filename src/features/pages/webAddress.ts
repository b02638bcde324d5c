import { urlConfig } from '@/services/urlConfig';

/** The address of a web page, in full; nothing for what is no web page. */
export function webAddress(link?: string | null): URL | undefined {
  if (!link) return undefined;
  try {
    const address = new URL(link, urlConfig.baseUrl);
    return /^https?:$/.test(address.protocol) ? address : undefined;
  } catch {
    return undefined;
  }
}
