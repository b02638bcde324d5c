import { urlConfig } from '@/services/urlConfig';

/** The full address of a web page. Undefined for anything else. */
export function webAddress(link?: string | null): URL | undefined {
  if (!link) return undefined;
  try {
    const address = new URL(link, urlConfig.baseUrl);
    return /^https?:$/.test(address.protocol) ? address : undefined;
  } catch {
    return undefined;
  }
}
