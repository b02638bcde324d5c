import { digitsOf } from '@/format/digits';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import type { MemberContact } from '@/services/member/account';
import type { PhoneRecord } from '@/services/member/contactData';
import { createSelector } from '@/slices/createSelector';
import { myAccount } from '../account';

const NO_CONTACTS: readonly MemberContact[] = [];
const NO_PHONES: readonly PhoneRecord[] = [];

/** A number on file as it leaves: its ten digits, however the plan has written it. */
export const plainNumber = (value?: string) => digitsOf(value).replace(/^1(?=\d{10}$)/, '');

/** A number on file as people write it. What isn't one whole number stays as the plan has it. */
export const writeNumber = (value = '') => formatPhoneNumber(plainNumber(value)) ?? value;
/** The same for whatever reaches a member: an address may hold ten digits, too. */
export const writeContact = ({ type, value }: MemberContact) =>
  type === 'email' ? (value ?? '') : writeNumber(value);

/** Written as anybody writes it, a number stays the same number. */
export const isSameNumber = (one?: string, other?: string) =>
  plainNumber(one) !== '' && plainNumber(one) === plainNumber(other);

const getEmailRecord = (root: object) => myAccount.read(root).getEmailSuccess?.data;

/** The address that the plan writes to, and whether the member has confirmed it. */
export const getEmailInfo = createSelector([getEmailRecord], record => ({
  email: record?.email ?? '',
  verified: record?.isEmailVerified === true,
}));
export const getCurrentEmail = (root: object) => getEmailInfo(root).email;

/** The numbers of the member's phones, at home and in the pocket. */
export const getPhone = createSelector(
  [(root: object) => myAccount.read(root).getPhoneSuccess?.data ?? NO_PHONES],
  phones => phones.filter(({ telephoneTypeCode = '' }) => /HOM|MOB/.test(telephoneTypeCode)),
);

const contactsOf = (root: object) => myAccount.read(root).myAccountSuccess?.data?.contacts ?? NO_CONTACTS;

/** How the plan reaches the member. One without its kind may be the very one that seems to be missing: then nobody knows. */
export const knownContacts = (contacts?: readonly MemberContact[]) =>
  contacts?.every(({ type }) => type) ? contacts : undefined;

/** Whether the plan knows that an address or a number is the member's. */
export const getVerifiedInfo = createSelector([contactsOf], contacts =>
  contacts.filter(({ type }) => type === 'email' || type === 'mobile'),
);

const offer = (phones: readonly PhoneRecord[]) =>
  phones.flatMap(({ fullNumber = '', telephoneTypeCode = '' }) =>
    fullNumber
      ? [{ label: fullNumber, type: telephoneTypeCode.includes('HOM') ? ('HOM' as const) : ('MOB' as const) }]
      : [],
  );

/** The numbers that the plan may call, and those that it may write to. */
export const getTCPADropDown = createSelector([getPhone], offer);
export const getMyPlanSmsDropDown = createSelector([getTCPADropDown], phones =>
  phones.filter(({ type }) => type === 'MOB'),
);
