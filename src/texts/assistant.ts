import type { ChatCardTexts } from './assistantCard';
import type { ChatClaimTexts } from './assistantClaims';
import type { ChatFormTexts } from './assistantForms';
import type { ChatPaymentTexts } from './assistantPayments';
import type { ChatPhysicianTexts } from './assistantPhysicians';
import type { ChatStatementTexts } from './assistantStatements';

/** The conversation with the plan's assistant, and the cards in it. */
export interface ChatBotTexts
  extends ChatFormTexts,
    ChatCardTexts,
    ChatClaimTexts,
    ChatPaymentTexts,
    ChatPhysicianTexts,
    ChatStatementTexts {
  typing: string;
  placeHolder: string;
  /** Replaces the input field while a form waits for its answer. */
  disableInputBarMessage: string;
  send: string;
  /** Tells screen readers who is speaking. */
  you: string;
  chatBubble: string;
  /** Shown if a question got no answer. */
  chatError: string;
  /** For people who help a member but don't have the right to do this. */
  noRight: string;
  askAgain: string;
  loadEarlier: string;
  /** Replaces content that this version of the app can't show. */
  cannotShow: string;
  /** Opens the page that shows it. */
  openPage: string;
  /** The older conversation. */
  greeting: string;
  downloadConversation: string;
  label_loadMore: string;
  /** Asked when the member leaves. */
  beforeYouGo: string;
  downloadRecords: string;
  /** Shown while the answer is being carried out. */
  leaving: string;
  no: string;
  yes: string;
  /** Asks whether the assistant helped, with the meaning of thumbs up and thumbs down. */
  feedbackDesc: string;
  positive: string;
  nagative: string;
}
