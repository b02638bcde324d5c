import type { CommunicationPreference } from '../../src/services/member/aboutMember';
import type { MemberAddress, MemberContact } from '../../src/services/member/account';
import { type Asking, refuse } from '../answering';
import { type DemoMember, members } from '../members/members';
import { ownerOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { imitates } from '../writing';
import { firstAccount } from './firstAccounts';

/** What the plan knows about a person. It is the same for each of their plans, and for everybody who views it. */
export interface AccountBook {
  addresses: MemberAddress[];
  /** One email address, and one phone number of each kind, with ten digits. */
  contacts: MemberContact[];
  /** What the plan may send without paper, and why it may contact the person, each with their consent. */
  preferences: CommunicationPreference[];
}

/** The person's own record. Change it in place. */
export const accountOf = (member: DemoMember): AccountBook =>
  memoryOf(member).get('account', () => firstAccount(member));

/** The record of the open plan's owner, also for helpers who read or change it. */
export const accountFor = (asking: Asking) => accountOf(ownerOf(asking));

/** In older records, phone numbers are written as people wrote them down. */
const WRITTEN_BY_HAND = ['carl', 'emil'];

/** The same contacts, written as in the plan's own records. */
export function contactsFor(asking: Asking): MemberContact[] {
  const { contacts } = accountFor(asking);
  if (!WRITTEN_BY_HAND.includes(ownerOf(asking).userId)) return contacts;
  return contacts.map(({ value = '', ...contact }) => ({
    ...contact,
    value: value.replace(/^(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3'),
  }));
}

/** New records only accept ten digits. */
export function tenDigits(number = '') {
  if (typeof number !== 'string' || !/^\d{10}$/.test(number))
    throw refuse(400, 'A phone number has ten digits');
  return number;
}

/** Accepts one address, and nothing that a mail server would read as several. */
export const isOneAddress = (email: unknown) =>
  typeof email === 'string' && /^ *[^\s,;<>"@]+@[^\s,;<>"@]+ *$/.test(email);

export function oneAddress(email: string) {
  if (!isOneAddress(email)) throw refuse(400, 'This is no email address');
  return email.trim();
}

/** José, O’Brien, Anne-Marie, Fco. Javier, María de los Ángeles, but no sentence. */
const NAME = /^(?!.*\p{L}{4}\. )(?!(\S+ +){4}\S)[\p{L}\p{M}\p{Pd} '’‘`´.]{0,40}$/u;

/** The plan's emails contain these names. Whoever could write anything there would speak in its name. */
export function checkNames(...names: readonly (string | undefined)[]) {
  const isName = (name = '') => typeof name === 'string' && NAME.test(name) && !imitates(name);
  if (!names.every(name => isName(name ?? undefined))) throw refuse(400, 'This is no name');
}

const contactOf = (member: DemoMember, kind: string): MemberContact =>
  accountOf(member).contacts.find(({ type }) => type === kind) ?? { type: kind };

const plainEmail = (email: string) => email.trim().toLowerCase();

/** With another accent, it is somebody else's address. `other` comes from a request, so it may be anything. */
export const isSameEmail = (one: string, other: unknown) =>
  typeof other === 'string' && plainEmail(one) === plainEmail(other) && plainEmail(one) !== '';

/** The number for each consent. Home numbers need no code, so they could be somebody else's mobile phones. */
export const CONSENT_PHONES: Readonly<Record<string, 'mobile' | 'home'>> = {
  myPlanSms: 'mobile',
  MOBILE: 'mobile',
  HOME: 'home',
};

/** A number that a member gives up soon belongs to somebody else, so the plan stops texting and calling it. */
function endConsents(member: DemoMember, kind: MemberContact['type'], number: string) {
  // Without the number, nobody can agree to it again.
  for (const { channels = [] } of accountOf(member).preferences)
    for (const channel of channels)
      if (CONSENT_PHONES[channel.type] === kind && channel.value === number)
        Object.assign(channel, { optIn: false, value: '' });
}

interface KeptContact {
  type: 'email' | 'mobile' | 'home';
  value: string;
  verified: boolean;
}

/** The addresses and numbers that a member has given up. A form that was open before may still send them. */
const givenUp = (member: DemoMember) => memoryOf(member).get('contacts given up', () => new Set<string>());

export const hasGivenUp = (member: DemoMember, place: string) =>
  givenUp(member).has(place) && !isReachedAt(member, place);

export function keepContact(member: DemoMember, { type, value, verified }: KeptContact) {
  const { contacts } = accountOf(member);
  const known = contacts.find(contact => contact.type === type);
  const before = known?.value;
  if (known) Object.assign(known, { value, verified });
  else contacts.push({ type, value, verified });
  if (!before || before === value) return;
  endConsents(member, type, before);
  givenUp(member).add(before);
}

export const emailOf = (member: DemoMember) => contactOf(member, 'email').value ?? '';
export const hasConfirmedEmail = (member: DemoMember) => contactOf(member, 'email').verified === true;
/** The mobile number or, without one, the home number. */
export const phoneOf = (member: DemoMember) =>
  contactOf(member, 'mobile').value || contactOf(member, 'home').value || '';
export const isReachedAt = (member: DemoMember, place: string, kind?: KeptContact['type']) =>
  accountOf(member).contacts.some(({ type, value }) => value === place && type === (kind ?? type));

/** The address of somebody who doesn't have a plan of their own. */
export const emailOfPerson = ({ firstName, lastName }: Record<'firstName' | 'lastName', string>) =>
  `${firstName}.${lastName}@example.com`.toLowerCase();

/** The member with this email address. */
export function memberAt(email = '') {
  const wanted = plainEmail(email);
  return wanted ? members.find(member => plainEmail(emailOf(member)) === wanted) : undefined;
}

/** Where somebody lives or gets mail, in the format of the older services and the ID cards. */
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

/** The same in one line, as on an envelope. */
export function homeLine(member: DemoMember, kind?: string) {
  const { addressline1, addressline2, city, state, zipCode } = homeOf(member, kind);
  return [addressline1, addressline2, city, `${state} ${zipCode}`].filter(Boolean).join(', ');
}
