import type { ChatReply, ChatReplyItem } from '@/services/chat/reply';
import { getLinksFromCustom } from './links';
import { listed } from './listed';
import { assistantMessage, type ChatMessage, rightMessage } from './messages';

/** Replies to a form or a choice are only valid until the next message. */
const quickRepliesOf = (values: ChatReplyText['quickReplies'], keepIt: boolean) => {
  const usable = listed(values).filter(({ value }) => value);
  return usable.length ? { type: 'radio', keepIt, values: usable } : null;
};

type ChatReplyText = Extract<ChatReplyItem, { type: 'text' }>['val'] & object;

function textMessage(val: string | ChatReplyText | null | undefined) {
  const { text, links, quickReplies }: Partial<ChatReplyText> =
    typeof val === 'object' && val ? val : { text: val ? String(val) : '' };
  const Links = getLinksFromCustom(links);
  const replies = quickRepliesOf(quickReplies, true);
  if (!text && !replies) return undefined;
  return Links
    ? { customText: text, template: 'linkType' as const, Links, quickReplies: replies }
    : { text, quickReplies: replies };
}

function templateMessage(val: Extract<ChatReplyItem, { type: 'template' }>['val'] | null | undefined) {
  const payload = val?.payload;
  if (!payload?.val) return undefined;
  const { idCardFront, idCardBack, wcag, amount, paymentElements, metaInfo } = payload;
  return {
    templateType: payload.val,
    templateTitle: payload.title,
    customText: payload.text,
    Links: getLinksFromCustom(payload.links),
    quickReplies: quickRepliesOf(payload.quickReplies, false),
    ...{ idCardFront, idCardBack, wcag, amount, paymentElements, metaInfo },
  };
}

/**
 * The only function that turns an answer into messages, in their order. It also reads the history, which has the same
 * format. Unreadable parts are left out.
 */
export function messagesOf(reply: unknown): ChatMessage[] {
  const { data } = (reply ?? {}) as Partial<ChatReply>;
  return listed(data).flatMap(item => {
    const content = item.type === 'template' ? templateMessage(item.val) : textMessage(item.val);
    if (!content) return [];
    const sentAt = Date.parse(item.sentAt ?? '');
    const time = Number.isNaN(sentAt) ? undefined : { createdAt: sentAt };
    return item.from === 'member' && 'text' in content
      ? rightMessage(content.text ?? '', time)
      : assistantMessage({ ...content, ...time });
  });
}
