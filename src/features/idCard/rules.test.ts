import type { IdCardRecord, VirtualCard } from '@/services/member/idCard';
import { labelsOf } from './labelsOf';
import { mailRequest, virtualPassRequest } from './requests';
import { getIdCardLayout, getNameOn, getPhysicianOn } from './selectors';

const signedIn = (contract: object, flags: object = {}, more: object = {}) => ({
  login: { userInterstitialSuccess: { mobileContracts: [contract] }, isDigitalPlatform: false },
  dashboard: { config: { flags, data: { memberView: more } } },
});

test.each([
  [{ app: 'digital' }, {}, 'virtualcard'],
  [{ app: 'legacy' }, { isASOGroup: true }, 'virtualcard'],
  [{ app: 'legacy' }, {}, 'frog'],
  [{ app: 'pellar' }, {}, 'frog'],
])('a plan %j with %j has cards of the generation "%s"', (contract, flags, layout) => {
  expect(getIdCardLayout(signedIn(contract, flags))).toBe(layout);
});

test.each<[string, IdCardRecord, VirtualCard | null, object]>([
  ['both names', { memberFirstName: 'Ada', memberLastName: 'Sample' }, null, { memberName: 'Ada Sample' }],
  ['one name', { memberFirstName: 'Ada' }, null, { memberName: '' }],
  ['both plan codes', { tl: '400', vk: '401' }, null, { benefitPlan: 'TL400 VK401' }],
  ['one plan code', { tl: '400' }, null, { benefitPlan: '' }],
  ['prices', {}, { pcpBenefit: '$20' }, { pcpBenefit: '$20', uccBenefit: '' }],
])('the pass of a card with %s', (_name, card, costs, fields) => {
  expect(virtualPassRequest(card, costs, { tl: 'TL', vk: 'VK' })).toMatchObject(fields);
});

test('a card by mail goes to the whole address', () => {
  const address = { type: 'mailingAddress', addressLine1: '12 Harbor Street', city: 'Linden', state: 'KX' };
  expect(mailRequest({ ...address, postalCode: '90012' })).toEqual({
    addressType: 'mailingAddress',
    AddressLine1: '12 Harbor Street',
    AddressLine2: '',
    City: 'Linden',
    State: 'KX',
    ZipCode: '90012',
  });
});

test('a dependent reads their own name on the one card of a plan', () => {
  const subscribers: IdCardRecord = { memberFirstName: 'Tom', memberLastName: 'Sample' };
  const root = (role: string, ...others: IdCardRecord[]) => ({
    ...signedIn({ app: 'digital' }, {}, { role }),
    idCard: { idCards: [subscribers, ...others], virtualCard: { memberName: 'Dina Sample' } },
  });
  expect(getNameOn(root('SPOUSE'), subscribers)).toBe('Dina Sample');
  expect(getNameOn(root('MEM'), subscribers)).toBe('Tom Sample');
  expect(getNameOn(root('SPOUSE', { memberFirstName: 'Dina' }), subscribers)).toBe('Tom Sample');
});

test('the doctor of a member stands on all cards of their own, and on none of a son of the same name', () => {
  const card = (contractType: string): IdCardRecord => ({ memberFirstName: 'Ben', contractType });
  const cards = [card('HEALTH'), card('DENTAL'), card('HEALTH')];
  const root = { ...signedIn({}), idCard: { idCards: cards, pcp: { lastNameOrBusinessName: 'Dr. Ferrer' } } };
  expect(cards.map(one => getPhysicianOn(root, one))).toEqual(['Dr. Ferrer', 'Dr. Ferrer', '']);
});

test.each([
  [
    ['Ada Sample', 'Ben Sample'],
    ['Ada', 'Ben'],
  ],
  [
    ['Ben Sample', 'Ben Lane'],
    ['Ben Sample', 'Ben Lane'],
  ],
  [
    ['Ada Sample', 'Ada Sample dental'],
    ['Ada, Health', 'Ada, Dental'],
  ],
  [
    ['Ben Sample', 'Ada Sample', 'Ben Sample'],
    ['Ben, Health (1)', 'Ada', 'Ben, Health (2)'],
  ],
])('the cards of %j are told apart as %j', (people, labels) => {
  const cards = people.map(person => {
    const [memberFirstName, memberLastName, kind = 'health'] = person.split(' ');
    return { memberFirstName, memberLastName, contractType: kind.toUpperCase() } as IdCardRecord;
  });
  expect(labelsOf(cards, { HEALTH: 'Health', DENTAL: 'Dental' })).toEqual(labels);
});
