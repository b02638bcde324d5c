import type { ChatReplyItem } from '../../src/services/chat/reply';
import type { Answer } from './speech';

function withOlderLinks(item: ChatReplyItem): ChatReplyItem {
  if (item.type !== 'text' || typeof item.val === 'string' || !item.val.links) return item;
  const links = item.val.links.flatMap(link =>
    'linkId' in link
      ? link
      : {
          linkId: String(link.link_id).padStart(3, '0'),
          linkText: link.link_text,
          nativeLink: link.native_link,
          webLink: link.web_link,
          linkExternal: false,
          linkDisclaimer: link.link_disclaimer === 'true',
        },
  );
  return { ...item, val: { ...item.val, links } };
}

/** In the older conversation, the fields of links have other names and formats. */
export const inOlderForm = (answer: Answer): Answer => answer.map(withOlderLinks);
