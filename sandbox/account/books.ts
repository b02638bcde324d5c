import type { CommunicationPreference } from '../../src/services/member/aboutMember';
import type { MemberAddress, MemberContact } from '../../src/services/member/account';
import { type Asking, refuse } from '../answering';
import { type DemoMember, members } from '../members/members';
import { ownerOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { firstAccount } from './firstAccounts';

/** What the plan knows of one person, whichever of their plans is open and whoever looks at it. */
export interface AccountBook {
  addresses: MemberAddress[];
  /** The e-mail address, and a phone number of each kind, in ten digits. */
  contacts: MemberContact[];
  /** What the plan may send without paper, and for what it may write or call: each with the person's consent. */
  preferences: CommunicationPreference[];
}

/** The person's own book. Change it in place. */
export const accountOf = (member: DemoMember): AccountBook =>
  memoryOf(member).get('account', () => firstAccount(member));

/** The book of whoever the open plan belongs to: those who act for somebody read and write that person's. */
export const accountFor = (asking: Asking) => accountOf(ownerOf(asking));

/** Older records hold phone numbers as somebody once wrote them down. */
const WRITTEN_BY_HAND = ['carl', 'emil'];

/** The same person's contacts, as the plan's records tell them. */
export function contactsFor(asking: Asking): MemberContact[] {
  const { contacts } = accountFor(asking);
  if (!WRITTEN_BY_HAND.includes(ownerOf(asking).userId)) return contacts;
  return contacts.map(({ value = '', ...contact }) => ({
    ...contact,
    value: value.replace(/^(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3'),
  }));
}

/** New records take ten digits, and nothing else. */
export function tenDigits(number = '') {
  if (!/^\d{10}$/.test(number)) throw refuse(400, 'A phone number has ten digits');
  return number;
}

/** One, and nothing that a mail service would take for several. */
export const isOneAddress = (email: string) => /^ *[^\s,;<>"@]+@[^\s,;<>"@]+ *$/.test(email);

export function oneAddress(email: string) {
  if (!isOneAddress(email)) throw refuse(400, 'This is no email address');
  return email;
}

const contactOf = (member: DemoMember, kind: string): MemberContact =>
  accountOf(member).contacts.find(({ type }) => type === kind) ?? { type: kind };

const plainEmail = (email: string) => email.trim().toLowerCase();

/** A number that somebody has given up is soon somebody else's: the plan writes and calls there no more. */
function endConsents(member: DemoMember, number: string) {
  const { contacts, preferences } = accountOf(member);
  if (contacts.some(({ value }) => value === number)) return;
  for (const { channels = [] } of preferences)
    for (const channel of channels) if (channel.value === number) channel.optIn = false;
}

interface KeptContact {
  type: 'email' | 'mobile' | 'home';
  value: string;
  verified: boolean;
}

export function keepContact(member: DemoMember, { type, value, verified }: KeptContact) {
  const { contacts } = accountOf(member);
  const known = contacts.find(contact => contact.type === type);
  const before = known?.value;
  if (known) Object.assign(known, { value, verified });
  else contacts.push({ type, value, verified });
  if (before) endConsents(member, before);
}

export const emailOf = (member: DemoMember) => contactOf(member, 'email').value ?? '';
export const hasConfirmedEmail = (member: DemoMember) => contactOf(member, 'email').verified === true;
export const phoneOf = (member: DemoMember) => contactOf(member, 'mobile').value ?? '';

/** The address of somebody who has no plan of their own. */
export const emailOfPerson = ({ firstName, lastName }: Record<'firstName' | 'lastName', string>) =>
  `${firstName}.${lastName}@example.com`.toLowerCase();

/** Whoever reads mail at this address. */
export function memberAt(email = '') {
  const wanted = plainEmail(email);
  return wanted ? members.find(member => plainEmail(emailOf(member)) === wanted) : undefined;
}

/** Where somebody lives, or gets mail, as the older services and the ID cards write it. */
export function homeOf(member: DemoMember, kind = 'permanentAddress') {
  const { addresses } = accountOf(member);
  const home = addresses.find(({ type }) => type === kind) ?? addresses[0];
  const { addressLine1 = '', addressLine2, city = '', state = '', postalCode = '' } = home ?? {};
  return {
    addressline1: addressLine1,
    addressline2: addressLine2,
    city,
    state,
    zipCode: postalCode.slice(0, 5),
    countyCode: home?.countyCode,
    countyName: home?.countyName,
  };
}

/** The same in one line, as it stands on an envelope. */
export function homeLine(member: DemoMember, kind?: string) {
  const { addressline1, addressline2, city, state, zipCode } = homeOf(member, kind);
  return [addressline1, addressline2, city, `${state} ${zipCode}`].filter(Boolean).join(', ');
}
