import type { ChatTemplatePayload, PaymentElements, QuickReply } from '@/services/chat/reply';
import type { TemplateData, TemplateName } from '@/services/chat/templates';
import { brand } from '@/themes/brand';
import type { ChatLink } from './links';

/** A message in the conversation. */
export interface ChatMessage<Name extends TemplateName = TemplateName>
  extends Pick<ChatTemplatePayload, 'idCardFront' | 'idCardBack' | 'wcag'> {
  /** Unique for each message, unlike `_id`. */
  key: number;
  /** `waitId` for the note that the assistant is writing, and for errors. */
  _id: number;
  /** In milliseconds. */
  createdAt: number;
  user: { _id: number; name?: string; avatar?: null };
  text?: string | null;
  /** The text above a template, or around links. */
  customText?: string | null;
  quickReplies?: { type: string; keepIt: boolean; values: readonly QuickReply[] } | null;
  Links?: { showLinks: true; values: readonly ChatLink[] } | null;
  /** The text consists of links. */
  template?: 'linkType';
  templateType?: Name | null;
  templateTitle?: string | null;
  metaInfo?: TemplateData[Name] | null;
  paymentElements?: PaymentElements | null;
  amount?: number | null;
  /** The question that got no answer and can be asked again. */
  unanswered?: Question;
}

/** The member's message to the assistant, without the member's details. */
export interface Question {
  message: string;
  UiCustomData?: unknown;
  guestPayData?: unknown;
  apoSetupData?: unknown;
  /** Stays the same when the question is repeated, so that nothing is done twice. */
  transactionId: string;
}

/** A question that is waiting for its answer. */
export interface OpenQuestion {
  id: number;
  /** The whole conversation has been requested since, and will include the answer. */
  isOvertaken: boolean;
}

export const waitId = 1234;
const MEMBER = 1;

let made = 0;

type Content = Partial<Omit<ChatMessage, 'key' | 'user'>>;

const newMessage = (user: ChatMessage['user'], content: Content): ChatMessage => {
  made += 1;
  return { key: made, _id: Math.random(), createdAt: Date.now(), user, ...content };
};

export const rightMessage = (text: string, content?: Content) =>
  newMessage({ _id: MEMBER }, { text, ...content });

export const assistantMessage = (content: Content) =>
  newMessage({ _id: Math.random(), name: brand.name, avatar: null }, content);

export const waitMessage = (text?: string) => assistantMessage({ _id: waitId, text: text || '' });

export const errorMessage = (text: string, unanswered?: Question) =>
  assistantMessage({ _id: waitId, text, unanswered });

export const isOfMember = ({ user }: ChatMessage) => user._id === MEMBER;
