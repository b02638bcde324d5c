import { type CountedEvent, sendEvent } from '@/services/analytics';
import type { ContactKind, ContactPress, TellContact } from '../contact/kinds';

const SCENARIO = 'my account scenario';

const phone: Partial<Record<ContactPress, CountedEvent>> = {
  send: [SCENARIO, 'contact info', 'mobile verification update'],
  resend: [SCENARIO, 'contact info', 'mobile update and verify'],
  check: [SCENARIO, 'contact info', 'mobile and verification code'],
};

/** The names in events for presses on the page that confirms a contact. */
const PRESSES: Readonly<Record<ContactKind, typeof phone>> = {
  email: {
    resend: [
      'Delegate Registraion or my account scenario',
      'Personal Info or contact info',
      'enter verification code to verify the email',
    ],
    check: [SCENARIO, 'contact information', 'user has to verify email to get verification code'],
    cancel: [
      'Delegate Registration or my account scenario',
      'Personal Info or contact info',
      'Cancelled verification for email',
    ],
  },
  mobile: phone,
  home: phone,
};

export const countPress: TellContact = (press, kind) => {
  const event = PRESSES[kind][press];
  if (event) sendEvent(...event);
};

export const countOptIn = (kind: 'email' | 'mobile') =>
  sendEvent(SCENARIO, 'contact info', `${kind} optin update`);

export const countAcceptedTerms = () =>
  sendEvent('my account Email scenario', 'email update management', 'user updating email');
