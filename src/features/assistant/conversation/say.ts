import { sendEvent } from '@/services/analytics';
import type { QuickReply } from '@/services/chat/reply';
import { askAssistant } from './askAssistant';
import { DONE } from './feedback';
import { rightMessage } from './messages';
import type { ChatStore } from './request';

const count = (action: string, label: string) => sendEvent('chatbot_scenario', action, label);

/** What the member has typed. The statistics learn that there was something, not what. */
export function onSend(store: ChatStore, text: string) {
  const message = rightMessage(text);
  count('on Send message ', `message to send ${message}`);
  return askAssistant(store, { message: text }, message);
}

export const IDLE = '/IdleTimeout';

/** Answers of which the service knows only these spellings: the member is done. */
const GONE = ['no', 'no1'];

type Pressed = Pick<QuickReply, 'value'> & Partial<QuickReply>;

export function onQuickReply(store: ChatStore, { value, title = '', isIdealTimeOut }: Pressed): unknown {
  count('on Quick Reply ', `quick reply payload${value}`);
  if (isIdealTimeOut && GONE.includes(value)) return onQuickReply(store, { value: DONE });
  const said = value === IDLE ? [] : [rightMessage(title.length > 1 ? title : value)];
  return askAssistant(store, { message: value }, ...said);
}

/** A card or an account, as the processor knows it. */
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

/** The answer of a form. What was typed into it stays out of the statistics. */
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
