import type { ChatReplyLink } from '@/services/chat/reply';

export interface ChatLink {
  linkExternal: string;
  linkDisclaimer: string;
  linkId?: string | number;
  linkText: string;
  nativeLink: string;
  webLink: string;
}

const withoutSpace = (value: unknown) => String(value ?? '').replace(/\s/g, '');

export const removeAsterisks = (text?: string) => String(text ?? '').replaceAll('*', '');

export const getLinksFromCustom = (links?: readonly ChatReplyLink[] | null) =>
  Array.isArray(links) && links.length
    ? {
        showLinks: true as const,
        values: links.filter(Boolean).map(
          (link: ChatReplyLink): ChatLink => ({
            linkExternal: withoutSpace(link.link_external),
            linkDisclaimer: withoutSpace(link.link_disclaimer),
            linkId: link.link_id,
            linkText: removeAsterisks(link.link_text),
            nativeLink: withoutSpace(link.native_link),
            webLink: withoutSpace(link.web_link),
          }),
        ),
      }
    : null;
