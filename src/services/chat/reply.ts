import type { Envelope } from '../response';
import type { DirectAnswers, TemplateData, TemplateName } from './templates';

/** In the text, this id (with three digits) stands where the link's own text belongs. */
export interface ChatReplyLink {
  link_id?: string | number;
  link_text?: string;
  /** An address, or a page of the app. */
  native_link?: string;
  web_link?: string;
  link_external?: string | boolean;
  /** "true": other rules apply to the link's page, and the member has to accept them first. */
  link_disclaimer?: string | boolean;
}

/** The same for the older conversation, whose texts contain the id as it is. */
export interface OlderReplyLink {
  linkId: string | number;
  linkText?: string;
  nativeLink?: string;
  webLink?: string;
  /** Set for links that the app can't open. */
  linkExternal?: string | boolean;
  linkDisclaimer?: string | boolean;
}

export interface QuickReply {
  title: string;
  /** What is sent to the assistant. */
  value: string;
  id?: number;
  /** Thumbs up or thumbs down. */
  isFeedBack?: boolean;
  /** The reply to the question whether the member is still there. */
  isIdealTimeOut?: boolean;
}

/** The data for the payment form. */
export interface PaymentElements {
  /** The card processor's publishable key for the plan that receives the payment. */
  stripeKey?: string;
  /** Somebody pays for another member. */
  isGuestPay?: boolean;
}

/** Can accompany the text of any answer. */
interface Surroundings {
  links?: (ChatReplyLink | OlderReplyLink)[];
  quickReplies?: QuickReply[];
}

interface ChatReplyText extends Surroundings {
  text: string;
  /** Comes with the first answer of a new conversation. */
  conversationSessionId?: string;
}

/** `val` names the template, which shows `metaInfo` below the text. */
export type ChatTemplatePayload<Name extends TemplateName = TemplateName> = Surroundings &
  {
    [Each in Name]: { template_type: 'invokeDialogBox'; val: Each } & (undefined extends TemplateData[Each]
      ? { metaInfo?: TemplateData[Each] }
      : { metaInfo: TemplateData[Each] });
  }[Name] & {
    text?: string;
    title?: string;
    amount?: number;
    paymentElements?: PaymentElements;
    idCardFront?: string;
    idCardBack?: string;
    /** Alternative texts for the card's pictures. */
    wcag?: unknown;
  };

type DirectPayload = {
  [Name in keyof DirectAnswers]: {
    template_type: 'invokeDialogBox';
    val: Name;
    metaInfo: DirectAnswers[Name];
  };
}[keyof DirectAnswers];

type Said =
  { type: 'text'; val: string | ChatReplyText } | { type: 'template'; val: { payload: ChatTemplatePayload } };

/** In a conversation's history, each entry also has its time, and the member's own entries are marked. */
export type ChatReplyItem = Said & { sentAt?: string; from?: 'member' };

export type ChatReply = Envelope<ChatReplyItem[]>;

/** The response to a template's own request, outside the conversation. The template reads only the first item. */
export type DirectReply = Envelope<
  ({ type: 'text'; val: string | ChatReplyText } | { type: 'template'; val: { payload: DirectPayload } })[]
>;
