import type { ChatCardTexts } from './assistantCard';
import type { ChatClaimTexts } from './assistantClaims';
import type { ChatFormTexts } from './assistantForms';
import type { ChatPaymentTexts } from './assistantPayments';
import type { ChatPhysicianTexts } from './assistantPhysicians';
import type { ChatStatementTexts } from './assistantStatements';

/** The conversation with the plan's assistant, and what it shows there. */
export interface ChatBotTexts
  extends ChatFormTexts,
    ChatCardTexts,
    ChatClaimTexts,
    ChatPaymentTexts,
    ChatPhysicianTexts,
    ChatStatementTexts {
  typing: string;
  placeHolder: string;
  /** In place of the field, while a form waits for its answer. */
  disableInputBarMessage: string;
  send: string;
  /** Who says something, for a screen reader. */
  you: string;
  chatBubble: string;
  /** When a question got no answer. */
  chatError: string;
  /** To who helps a member without the right to do so. */
  noRight: string;
  askAgain: string;
  loadEarlier: string;
  /** In place of what this version of the app can't draw. */
  cannotShow: string;
  /** Leads to the page that shows it. */
  openPage: string;
  /** Of the older conversation. */
  greeting: string;
  downloadConversation: string;
  label_loadMore: string;
  /** Asked whoever leaves. */
  beforeYouGo: string;
  downloadRecords: string;
  /** While the answer is carried out. */
  leaving: string;
  no: string;
  yes: string;
  /** Whether the assistant has helped, and what a thumb up and a thumb down say. */
  feedbackDesc: string;
  positive: string;
  nagative: string;
}
