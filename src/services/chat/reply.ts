import type { Envelope } from '../response';
import type { DirectAnswers, TemplateData, TemplateName } from './templates';

/** The text has this id, as three digits, in the place of the link's own words. */
export interface ChatReplyLink {
  link_id?: string | number;
  link_text?: string;
  /** An address, or a page of the app. */
  native_link?: string;
  web_link?: string;
  link_external?: string | boolean;
  /** "true": the link leads to where other rules apply, which the member has to accept first. */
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
  /** Two such replies are a thumb up and a thumb down. */
  isFeedBack?: boolean;
  /** The reply to whether the member is still there. */
  isIdealTimeOut?: boolean;
}

/** What the payment form needs to know. */
export interface PaymentElements {
  /** The card processor's publishable key of the plan that gets the payment. */
  stripeKey?: string;
  /** Somebody pays for another member. */
  isGuestPay?: boolean;
}

/** What may come with the words of any answer. */
interface Surroundings {
  links?: (ChatReplyLink | OlderReplyLink)[];
  quickReplies?: QuickReply[];
}

interface ChatReplyText extends Surroundings {
  text: string;
  /** Comes with the first answer of a new conversation. */
  conversationSessionId?: string;
}

/** `val` names the template, which draws `metaInfo` under the words. */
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

/** In the history of a conversation, each entry also has its time, and the member's own are marked. */
export type ChatReplyItem = Said & { sentAt?: string; from?: 'member' };

export type ChatReply = Envelope<ChatReplyItem[]>;

/** The answer to a template's own request, outside the conversation. It reads only the first item. */
export type DirectReply = Envelope<
  ({ type: 'text'; val: string | ChatReplyText } | { type: 'template'; val: { payload: DirectPayload } })[]
>;
