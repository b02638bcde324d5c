import { createSelector } from 'reselect';
import { digitsOf } from '@/format/digits';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import type { MemberContact } from '@/services/member/account';
import type { PhoneRecord } from '@/services/member/contactData';
import { myAccount } from '../account';

const NO_CONTACTS: readonly MemberContact[] = [];
const NO_PHONES: readonly PhoneRecord[] = [];

/** A phone number as it is sent: ten digits, however the plan has written it. */
export const plainNumber = (value?: string) => digitsOf(value).replace(/^1(?=\d{10}$)/, '');

/** A phone number as people write it. Anything that isn't a complete number stays as the plan has it. */
export const writeNumber = (value = '') => formatPhoneNumber(plainNumber(value)) ?? value;
/** The same for any contact. Email addresses are left alone, since they may contain ten digits too. */
export const writeContact = ({ type, value }: MemberContact) =>
  type === 'email' ? (value ?? '') : writeNumber(value);

/** Compares two phone numbers, however they are written. */
export const isSameNumber = (one?: string, other?: string) =>
  plainNumber(one) !== '' && plainNumber(one) === plainNumber(other);

const getEmailRecord = (root: object) => myAccount.read(root).getEmailSuccess?.data;

/** The email address that the plan writes to, and whether the member has confirmed it. */
export const getEmailInfo = createSelector([getEmailRecord], record => ({
  email: record?.email ?? '',
  verified: record?.isEmailVerified === true,
}));
export const getCurrentEmail = (root: object) => getEmailInfo(root).email;

/** The member's home and mobile numbers. */
export const getPhone = createSelector(
  [(root: object) => myAccount.read(root).getPhoneSuccess?.data ?? NO_PHONES],
  phones => phones.filter(({ telephoneTypeCode = '' }) => /HOM|MOB/.test(telephoneTypeCode)),
);

const contactsOf = (root: object) => myAccount.read(root).myAccountSuccess?.data?.contacts ?? NO_CONTACTS;

/** The member's contacts; undefined if one lacks its type, as it may be the very one that seems missing. */
export const knownContacts = (contacts?: readonly MemberContact[]) =>
  contacts?.every(({ type }) => type) ? contacts : undefined;

/** The member's email addresses and mobile numbers, with whether they have confirmed them. */
export const getVerifiedInfo = createSelector([contactsOf], contacts =>
  contacts.filter(({ type }) => type === 'email' || type === 'mobile'),
);

const offer = (phones: readonly PhoneRecord[]) =>
  phones.flatMap(({ fullNumber = '', telephoneTypeCode = '' }) =>
    fullNumber
      ? [{ label: fullNumber, type: telephoneTypeCode.includes('HOM') ? ('HOM' as const) : ('MOB' as const) }]
      : [],
  );

/** The numbers that the plan may call, and those to which it may send text messages. */
export const getTCPADropDown = createSelector([getPhone], offer);
export const getMyPlanSmsDropDown = createSelector([getTCPADropDown], phones =>
  phones.filter(({ type }) => type === 'MOB'),
);
