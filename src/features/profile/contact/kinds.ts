import type { PersonKind } from '@/components/form/person/kinds';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { myAccount } from '@/member/account';
import { isSameNumber } from '@/member/account/contacts';
import type { Creator } from '@/slices/actions';

const { actions } = myAccount;

/** How the plan reaches a member. */
export type ContactKind = 'email' | 'mobile' | 'home';

interface Kind {
  field: PersonKind;
  /** How the code comes that proves it. A number at home needs none: it is kept as soon as it is sent. */
  channel?: 'email' | 'text';
  request: (value: string) => object;
  send: Creator;
  resend: Creator;
  check: Creator;
  isSame: (one?: string, other?: string) => boolean;
  write: (value: string) => string;
  /** What the plan's log calls the presses. */
  events: { save: string; resend: string; cancel: string };
}

const phone = {
  field: 'phone',
  send: actions.actionVerifyMobileNumberRequest,
  resend: actions.actionResendVerifyMobileNumberRequest,
  check: actions.actionVerifyMobileNumberCodeRequest,
  isSame: isSameNumber,
  write: (value: string) => formatPhoneNumber(value) ?? value,
} as const;
const RESEND = 'EDIT PHONE NUMBER VERIFICATION RESEND CODE';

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
    events: {
      save: 'EDIT EMAIL SAVE',
      resend: 'EDIT EMAIL VERIFICATION RESEND CODE',
      cancel: 'EDIT EMAIL CANCEL',
    },
  },
  mobile: {
    ...phone,
    channel: 'text',
    request: phoneNumber => ({ phoneNumber, phoneType: 'MOB' }),
    events: {
      save: 'EDIT MOBILE CELL PHONE NUMBER SAVE',
      resend: RESEND,
      cancel: 'EDIT MOBILE CELL PHONE NUMBER CANCEL',
    },
  },
  home: {
    ...phone,
    request: phoneNumber => ({ phoneNumber, phoneType: 'HOM' }),
    events: {
      save: 'EDIT HOME LANDLINE NUMBER SAVE',
      resend: RESEND,
      cancel: 'EDIT HOME LANDLINE NUMBER CANCEL',
    },
  },
};
