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

/** What the assistant knows of whoever asks. */
export interface Asking extends Pick<Call, 'member' | 'memory'> {
  language: Language;
  /** The member's words, or what a form sent in their place. */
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

/** Answers with the thing itself, under a few words. */
export const show = <Name extends TemplateName>(
  val: Name,
  metaInfo: TemplateData[Name],
  more: More = {},
): ChatReplyItem => ({
  type: 'template',
  val: { payload: { template_type: 'invokeDialogBox', val, metaInfo, ...more } as ChatTemplatePayload },
});

/** Each is offered in the words that the member would type. */
export const offers = (language: Language, ...words: Words[]): QuickReply[] =>
  words.map(choice => ({ title: choice[language], value: choice[language] }));

/** A page to open. Its id stands in the text for its words: "See 001." */
export const link = (id: number, words: string, target: string, hasTerms = false): ChatReplyLink => ({
  link_id: id,
  link_text: words,
  native_link: target,
  web_link: '',
  link_external: String(target.startsWith('http')),
  link_disclaimer: String(hasTerms),
});
