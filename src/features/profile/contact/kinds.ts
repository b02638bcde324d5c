import type { UnknownAction } from 'redux';
import type { PersonKind } from '@/components/form/person/kinds';
import { myAccount } from '@/member/account';
import { isSameNumber, plainNumber, writeNumber } from '@/member/account/contacts';
import { dashboard } from '@/member/dashboard';
import type { VerificationAnswer } from '@/services/member/contactData';
import type { Creator } from '@/slices/actions';
import type { StandardFailure } from '@/slices/call';

const { actions } = myAccount;

/** How the plan reaches a member. */
export type ContactKind = 'email' | 'mobile' | 'home';

/**
 * What a member does on a contact's card: `save` also when something is wrong with what they wrote, `send` when it leaves
 * and brings a code. Each page that shows the card has a log of its own.
 */
export type ContactPress = 'edit' | 'cancel' | 'save' | 'send' | 'resend' | 'check';
export type TellContact = (press: ContactPress, kind: ContactKind) => void;

// biome-ignore lint/suspicious/noExplicitAny: each kind has a request of its own
type ContactRequest = Creator<any, VerificationAnswer, StandardFailure>;

interface Kind {
  field: PersonKind;
  /** How the code comes that proves it. A number at home needs none: it is kept as soon as it is sent. */
  channel?: 'email' | 'text';
  request: (value: string) => object;
  send: ContactRequest;
  resend: ContactRequest;
  check: ContactRequest;
  isSame: (one?: string, other?: string) => boolean;
  write: (value: string) => string;
  /** Asks for what other pages show of it. */
  alsoShown: readonly UnknownAction[];
}

const phone = {
  field: 'phone',
  send: actions.actionVerifyMobileNumberRequest,
  resend: actions.actionResendVerifyMobileNumberRequest,
  check: actions.actionVerifyMobileNumberCodeRequest,
  isSame: isSameNumber,
  write: writeNumber,
  alsoShown: [actions.getPhoneRequest({})],
} as const;

export const contactKinds: Readonly<Record<ContactKind, Kind>> = {
  email: {
    field: 'email',
    channel: 'email',
    request: emailAddress => ({ emailAddress }),
    send: actions.actionVerifyEmailAddressRequest,
    resend: actions.actionResendVerifyEmailAddressRequest,
    check: actions.actionVerifyEmailAddressCodeRequest,
    isSame: (one = '', other = '') => one !== '' && one.toLowerCase() === other.toLowerCase(),
    write: value => value,
    alsoShown: [actions.getEmailRequest({}), dashboard.actions.getConfigRequest()],
  },
  mobile: {
    ...phone,
    channel: 'text',
    request: number => ({ phoneNumber: plainNumber(number), phoneType: 'MOB' }),
  },
  home: {
    ...phone,
    request: number => ({ phoneNumber: plainNumber(number), phoneType: 'HOM' }),
  },
};
