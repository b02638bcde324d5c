import type { MemberAddress, MemberContact } from '../../src/services/member/account';
import type { DemoMember } from '../members/members';
import type { AccountBook } from './books';

const LINDEN: MemberAddress = {
  type: 'permanentAddress',
  addressLine1: '12 Harbor Street',
  city: 'Linden',
  state: 'KX',
  postalCode: '900120000',
  countyCode: '001',
  countyName: 'Linden',
};

/** The last two digits tell whose number it is. */
const numberOf = ({ memberNumber }: DemoMember) => `20255501${memberNumber.slice(-2)}`;

const notYet = (...types: string[]) => types.map(type => ({ type, optIn: false }));

const firstContacts = (member: DemoMember): MemberContact[] => [
  { type: 'email', value: `${member.userId}@example.com`, verified: true },
  { type: 'mobile', value: numberOf(member), verified: false },
];

/** Where somebody's account differs from everybody else's. */
const SPECIAL: Readonly<Record<string, (member: DemoMember) => Partial<AccountBook>>> = {
  bea: member => ({
    contacts: firstContacts(member).map(contact => ({ ...contact, verified: false })),
  }),
  // The plan knows where she lives, and nothing else.
  vera: () => ({ contacts: [] }),
  // The plan's network ends at the state line: she lives beyond it.
  dina: () => ({ addresses: [{ ...LINDEN, state: 'NX', postalCode: '804100000' }] }),
};

export const firstAccount = (member: DemoMember): AccountBook => ({
  addresses: [{ ...LINDEN }],
  contacts: firstContacts(member),
  preferences: notYet('EOB', 'MEC'),
  ...SPECIAL[member.userId]?.(member),
});
