import type {
  ChatReplyItem,
  ChatReplyLink,
  ChatTemplatePayload,
  QuickReply,
} from '../../src/services/chat/reply';
import type { TemplateData, TemplateName } from '../../src/services/chat/templates';
import type { Language } from '../../src/services/member/session';
import type { Call } from '../answering';
import type { Words } from '../words';

/** What the assistant knows about the person who asks. */
export interface Asking extends Pick<Call, 'member' | 'memory'> {
  language: Language;
  /** The member's words, or what a form sent instead. */
  text: string;
  custom?: unknown;
}

export type Answer = readonly ChatReplyItem[];

type Beside = Pick<ChatTemplatePayload, 'links' | 'quickReplies'>;

export const say = (text: string, beside: Beside = {}): ChatReplyItem => ({
  type: 'text',
  val: Object.keys(beside).length ? { text, ...beside } : text,
});

type More = Omit<ChatTemplatePayload, 'template_type' | 'val' | 'metaInfo'>;

/** An answer that shows something, such as a card or a form, below a short text. */
export const show = <Name extends TemplateName>(
  val: Name,
  metaInfo: TemplateData[Name],
  more: More = {},
): ChatReplyItem => ({
  type: 'template',
  val: { payload: { template_type: 'invokeDialogBox', val, metaInfo, ...more } as ChatTemplatePayload },
});

/** Suggested answers. Each is sent as if the member had typed it. */
export const offers = (language: Language, ...words: Words[]): QuickReply[] =>
  words.map(choice => ({ title: choice[language], value: choice[language] }));

/** A link to a page. The text refers to it by its ID: "See 001." */
export const link = (id: number, words: string, target: string, hasTerms = false): ChatReplyLink => ({
  link_id: id,
  link_text: words,
  native_link: target,
  web_link: '',
  link_external: String(target.startsWith('http')),
  link_disclaimer: String(hasTerms),
});
