import type { UnknownAction } from 'redux';
import type { PersonKind } from '@/components/form/person/kinds';
import { myAccount } from '@/member/account';
import { isSameNumber, plainNumber, writeNumber } from '@/member/account/contacts';
import { dashboard } from '@/member/dashboard';
import type { VerificationAnswer } from '@/services/member/contactData';
import type { Creator } from '@/slices/actions';
import type { StandardFailure } from '@/slices/call';

const { actions } = myAccount;

/** The kinds of contact. */
export type ContactKind = 'email' | 'mobile' | 'home';

/**
 * The member's actions on a contact's card. `save` also counts if there are errors, and `send` means that a code is
 * requested. Each page with this card has its own log.
 */
export type ContactPress = 'edit' | 'cancel' | 'save' | 'send' | 'resend' | 'check';
export type TellContact = (press: ContactPress, kind: ContactKind) => void;

// biome-ignore lint/suspicious/noExplicitAny: each kind has a different request
type ContactRequest = Creator<any, VerificationAnswer, StandardFailure>;

interface Kind {
  field: PersonKind;
  /** How its code is sent. Landlines need none, and are saved immediately. */
  channel?: 'email' | 'text';
  request: (value: string) => object;
  send: ContactRequest;
  resend: ContactRequest;
  check: ContactRequest;
  isSame: (one?: string, other?: string) => boolean;
  write: (value: string) => string;
  /** Reloads data that other pages show. */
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
