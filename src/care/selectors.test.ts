import { myAccount } from '@/member/account';
import { member } from '@/member/plan/olderMember';
import type { ProviderEntry } from '@/services/member/providerRecords';
import { login } from '@/session/login';
import {
  addToCompareProvider,
  getNetworkCodes,
  getPermanentAddress,
  getProviderListData,
  getRelationships,
  isFavorite,
  withFavorite,
} from './selectors';
import { myCareTeam } from './state';

const withCare = (care: object, other: object = {}) => ({
  myCareTeam: { ...myCareTeam.initialState, ...care },
  ...other,
});
const listOf = (...providerList: object[]) => ({ provider: { providerList } });

test('two people of one name are told apart where one of them is chosen', () => {
  const person = (firstName: string, dob: string) => ({ firstName, dob, label: `${firstName} Sample` });
  const relationships = [
    person('Ada', '1988-04-12'),
    person('Ben', '1986-07-25'),
    person('Ben', '2017-07-25'),
  ];
  const known = withCare({ findCareInitSuccess: { data: { relationships } } });
  expect(getRelationships(known).map(({ label }) => label)).toEqual([
    'Ada Sample',
    'Ben (1986)',
    'Ben (2017)',
  ]);
});

test('providers come with numbers as numbers, and each place once', () => {
  const found = listOf(
    { providerKey: 'a', latitude: '10.5', longitude: -20, distance: '0' },
    { providerKey: 'b', latitude: null, distance: null, estimatedCostShare: null },
    { providerKey: 'c', latitude: 10.5, longitude: -20, estimatedCostShare: '0' },
    { providerKey: 'd', estimatedCostShare: 'unknown' },
  );
  expect(getProviderListData(withCare({ findCareSuccess: found }))).toMatchObject({
    providerList: [
      { distance: 0 },
      { distance: null },
      { estimatedCostShare: 0 },
      { estimatedCostShare: null },
    ],
    locations: [
      { latitude: 10.5, longitude: -20 },
      { latitude: null, longitude: null },
    ],
  });
});

test.each<[string, boolean, object | null, string | undefined]>([
  ['in the state', false, listOf({ providerKey: 'far' }), 'near'],
  ['outside of it', true, listOf({ providerKey: 'far' }), 'far'],
  ['outside, where nobody was found', true, listOf(), 'near'],
  ['outside, before the answer', true, null, 'near'],
])('a search %s', (_where, isOutOfState, oosFindCareSuccess, providerKey) => {
  const locationStateIndexSuccess = { data: { isOutOfState } };
  const findCareSuccess = listOf({ providerKey: 'near' });
  const root = withCare({ locationStateIndexSuccess, oosFindCareSuccess, findCareSuccess });
  expect(getProviderListData(root)?.providerList[0]?.providerKey).toBe(providerKey);
});

const NETWORKS = [
  { networkCode: 'H1', health: true },
  { networkCode: 'D1', dental: true },
  { networkCode: 'D2', dental: true },
];

test.each([
  ['Health', NETWORKS, 'H1,D1,D2'],
  ['Dental', NETWORKS, 'D1'],
  ['Dental', NETWORKS.slice(0, 1), ''],
  ['Health', null, ''],
  ['Health', undefined, undefined],
])('networks of a %s plan: %j', (planInclude, memberNetworkList, codes) => {
  const userInterstitialSuccess = { mobileContracts: [{ planInclude }] };
  const networkCodesSuccess =
    memberNetworkList === undefined ? null : { data: { networks: { memberNetworkList } } };
  const root = withCare(
    { networkCodesSuccess },
    { login: { ...login.initialState, userInterstitialSuccess } },
  );
  expect(getNetworkCodes(root)).toBe(codes);
});

const homeAddress = { addressline1: '1 Main St', city: 'Calvera', state: 'KX', zipCode: '300010000' };

test.each<[string, object[] | null, object | null, (string | null)[][]]>([
  [
    'the account',
    [{ type: 'mail', postalCode: '300020000' }],
    { isMPP: true, homeAddress },
    [[null, '30002']],
  ],
  ['an employer’s contract', [], { isASOGroup: true, homeAddress }, [['1 Main St', '30001']]],
  ['no other contract', null, { homeAddress }, []],
  ['no contract', null, null, []],
])('addresses from %s', (_source, addresses, defaultContract, expected) => {
  const root = {
    myAccount: { ...myAccount.initialState, myAccountSuccess: addresses && { data: { addresses } } },
    member: { ...member.initialState, defaultContract },
  };
  expect(getPermanentAddress(root).map(({ addressLine1, zipCode }) => [addressLine1, zipCode])).toEqual(
    expected,
  );
});

const provider = (providerKey: string, more: ProviderEntry = {}) => ({
  providerKey,
  providerAddressKey: 0,
  ...more,
});

test('up to three providers are compared, each once, whatever it costs by now', () => {
  const [a, b, c, d] = ['a', 'b', 'c', 'd'].map(key => provider(key));
  const two = [a, b].flatMap(one => one ?? []);
  expect(addToCompareProvider(two, provider('a', { estimatedCostShare: 20 }))).toEqual(two);
  expect(addToCompareProvider(two, provider('a', { providerAddressKey: 1 }))).toHaveLength(3);
  const three = addToCompareProvider(two, c ?? provider('c'));
  expect(addToCompareProvider(three, d ?? provider('d'))).toEqual(three);
  expect(addToCompareProvider(null, provider('a'))).toEqual([a]);
});

test('a heart shows what the member did last', () => {
  const doctor = provider('a', { isFavoriteProvider: true });
  const removed = withFavorite([], doctor, false);
  expect([isFavorite(doctor, []), isFavorite(doctor, removed)]).toEqual([true, false]);
  expect(isFavorite(doctor, withFavorite(removed, doctor, true))).toBe(true);
});
