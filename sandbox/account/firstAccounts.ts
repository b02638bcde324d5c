import type { CommunicationPreference } from '../../src/services/member/aboutMember';
import type { MemberAddress, MemberContact } from '../../src/services/member/account';
import type { DemoMember } from '../members/members';
import type { AccountBook } from './books';

const HOUSE = '12 Harbor Street';

/** The last four digits of a ZIP code, which members omit and the post office adds. They differ by house. */
export const zipEndOf = (addressLine1 = '') =>
  `${Number.parseInt(addressLine1, 10) || 0}07`.slice(-4).padStart(4, '0');

const LINDEN: MemberAddress = {
  type: 'mailingAddress',
  addressLine1: HOUSE,
  city: 'Linden',
  state: 'KX',
  postalCode: `90012${zipEndOf(HOUSE)}`,
  countyCode: '001',
  countyName: 'Linden',
};

/** The last two digits show whose number it is. */
const numberOf = ({ memberNumber }: DemoMember) => `20255501${memberNumber.slice(-2)}`;

const notYet = (...types: string[]) => types.map(type => ({ type, optIn: false }));

/** For letters and tax forms without paper, the plan's news, and calls with offers. */
const firstPreferences = (member: DemoMember): CommunicationPreference[] => [
  ...notYet('EOB', 'MEC'),
  {
    type: 'MYPLAN',
    channels: [
      { type: 'myPlanEmail', optIn: true },
      { type: 'myPlanSms', optIn: false, value: numberOf(member) },
    ],
  },
  { type: 'TCPA', channels: notYet('MOBILE', 'HOME') },
];

const firstContacts = (member: DemoMember): MemberContact[] => [
  { type: 'email', value: `${member.userId}@example.com`, verified: true },
  { type: 'mobile', value: numberOf(member), verified: false },
];

/** How some members' accounts differ from all others. */
const SPECIAL: Readonly<Record<string, (member: DemoMember) => Partial<AccountBook>>> = {
  bea: member => ({
    contacts: firstContacts(member).map(contact => ({ ...contact, verified: false })),
  }),
  // The plan only knows her address.
  vera: () => ({ contacts: [] }),
  // He gets calls at home and on his mobile phone.
  carl: member => ({
    addresses: [{ ...LINDEN, type: 'permanentAddress' }],
    contacts: [...firstContacts(member), { type: 'home', value: '2025550183', verified: false }],
    preferences: [
      ...firstPreferences(member).filter(({ type }) => type !== 'TCPA'),
      {
        type: 'TCPA',
        channels: [
          { type: 'MOBILE', optIn: true, value: numberOf(member) },
          { type: 'HOME', optIn: true, value: '2025550183' },
        ],
      },
    ],
  }),
  ivo: member => ({ preferences: [...firstPreferences(member), ...notYet('ZEROZUZ')] }),
  // She lives in another state, outside the plan's network.
  dina: member => ({
    addresses: [{ ...LINDEN, state: 'NX', postalCode: `80410${zipEndOf(HOUSE)}` }],
    preferences: [...firstPreferences(member), ...notYet('ZEROZUZ')],
  }),
};

export const firstAccount = (member: DemoMember): AccountBook => ({
  addresses: [{ ...LINDEN }],
  contacts: firstContacts(member),
  preferences: firstPreferences(member),
  ...SPECIAL[member.userId]?.(member),
});
