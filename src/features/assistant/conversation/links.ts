import type { ChatReplyLink, OlderReplyLink } from '@/services/chat/reply';
import { listed } from './listed';

export interface ChatLink {
  /** The marker in the text that is replaced by the link's words. */
  mark: string;
  linkExternal: string;
  linkDisclaimer: string;
  linkText: string;
  nativeLink: string;
  webLink: string;
  /** The link is from the older conversation, which has its own rules. */
  isOlder?: true;
}

const withoutSpace = (value: unknown) => String(value ?? '').replace(/\s/g, '');

export const removeAsterisks = (text?: string) => String(text ?? '').replaceAll('*', '');

/** Link ids have three digits, such as 007. */
const threeDigits = (id?: string | number) => String(Number.parseInt(String(id), 10)).padStart(3, '0');

const linkOf = (link: ChatReplyLink): ChatLink => ({
  mark: threeDigits(link.link_id),
  linkExternal: withoutSpace(link.link_external),
  linkDisclaimer: withoutSpace(link.link_disclaimer),
  linkText: removeAsterisks(link.link_text),
  nativeLink: withoutSpace(link.native_link),
  webLink: withoutSpace(link.web_link),
});

const olderLinkOf = ({ linkId, linkText = '', nativeLink = '', webLink = '', ...rules }: OlderReplyLink) => ({
  mark: String(linkId),
  linkExternal: String(rules.linkExternal ?? ''),
  linkDisclaimer: String(rules.linkDisclaimer ?? ''),
  linkText,
  nativeLink,
  webLink,
  isOlder: true as const,
});

export function getLinksFromCustom(links?: readonly (ChatReplyLink | OlderReplyLink)[] | null) {
  const values = listed(links).map(link => ('linkId' in link ? olderLinkOf(link) : linkOf(link)));
  return values.length ? { showLinks: true as const, values } : null;
}
