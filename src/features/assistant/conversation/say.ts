import { sendEvent } from '@/services/analytics';
import type { QuickReply } from '@/services/chat/reply';
import { askAssistant } from './askAssistant';
import { DONE, IDLE } from './feedback';
import { rightMessage } from './messages';
import type { ChatStore } from './request';

const count = (action: string, label: string) => sendEvent('chatbot_scenario', action, label);

/** Sends what the member has typed. Events only say that there was a message, not its text. */
export function onSend(store: ChatStore, text: string) {
  const message = rightMessage(text);
  count('on Send message ', `message to send ${message}`);
  return askAssistant(store, { message: text }, message);
}

/** Replies that mean that the member is done. The service only knows these spellings. */
const GONE = ['no', 'no1'];

type Pressed = Pick<QuickReply, 'value'> & Partial<QuickReply>;

export function onQuickReply(store: ChatStore, { value, title = '', isIdealTimeOut }: Pressed): unknown {
  count('on Quick Reply ', `quick reply payload${value}`);
  if (isIdealTimeOut && GONE.includes(value)) return onQuickReply(store, { value: DONE });
  const said = value === IDLE ? [] : [rightMessage(title.length > 1 ? title : value)];
  return askAssistant(store, { message: value }, ...said);
}

/** A card or bank account, identified by the payment processor's token. */
interface ChatPaymentToken {
  stripeToken: string;
  lastFour: string;
  typeOfPayment: 'card' | 'bank';
  savePayment: boolean;
  defaultPayment: boolean;
}

type Consent = string | ChatPaymentToken | { guestPayData: unknown };

function customDataOf(consent?: Consent) {
  if (typeof consent !== 'object') return null;
  if ('guestPayData' in consent) return consent.guestPayData ?? null;
  const { stripeToken, lastFour, typeOfPayment, savePayment, defaultPayment } = consent;
  return stripeToken && lastFour && typeOfPayment
    ? { stripeToken, lastFour, type: typeOfPayment, savePayment, defaultPayment }
    : null;
}

/** Sends the answer from a form. Events don't include what was typed. */
export function addActionToConversation(
  store: ChatStore,
  message: string,
  apoConsent?: Consent,
  said = message,
) {
  count('on Dialogs Reply ', 'dialogs reply payload');
  const request = {
    message,
    UiCustomData: customDataOf(apoConsent),
    guestPayData:
      typeof apoConsent === 'object' && 'guestPayData' in apoConsent ? apoConsent.guestPayData : null,
    apoSetupData: { apoConsent },
  };
  return askAssistant(store, request, rightMessage(said));
}
