import type { ChatTemplatePayload, PaymentElements, QuickReply } from '@/services/chat/reply';
import type { TemplateData, TemplateName } from '@/services/chat/templates';
import { brand } from '@/themes/brand';
import type { ChatLink } from './links';

/** One entry of the conversation. */
export interface ChatMessage<Name extends TemplateName = TemplateName>
  extends Pick<ChatTemplatePayload, 'idCardFront' | 'idCardBack' | 'wcag'> {
  /** Tells it from all others, also where `_id` doesn't. */
  key: number;
  /** `waitId` while the assistant is writing, and for what went wrong. */
  _id: number;
  /** In milliseconds. */
  createdAt: number;
  user: { _id: number; name?: string; avatar?: null };
  text?: string | null;
  /** The words above a template, or around links. */
  customText?: string | null;
  quickReplies?: { type: string; keepIt: boolean; values: readonly QuickReply[] } | null;
  Links?: { showLinks: true; values: readonly ChatLink[] } | null;
  /** The text is made of links. */
  template?: 'linkType';
  templateType?: Name | null;
  templateTitle?: string | null;
  metaInfo?: TemplateData[Name] | null;
  paymentElements?: PaymentElements | null;
  amount?: number | null;
  /** Nobody has answered it: it can be asked once more. */
  unanswered?: Question;
}

/** What the member tells the assistant, beside who they are. */
export interface Question {
  message: string;
  UiCustomData?: unknown;
  guestPayData?: unknown;
  apoSetupData?: unknown;
  /** The same however often it is asked, so that nothing is done twice. */
  transactionId: string;
}

/** One whose answer is on its way. */
export interface OpenQuestion {
  id: number;
  /** The whole conversation was asked for since: its answer comes with that. */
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
