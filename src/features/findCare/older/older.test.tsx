import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import type { SuggestedTerm } from '@/services/member/findCareChoices';
import { settings } from '@/session/settings';
import { providers } from '../../../../sandbox/care/providers';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';
import { displayData, isExplained, isOffered, kindOfList, wishesIn } from './lists';
import { provider } from './search/state';

jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

beforeEach(behaveWell);

async function open() {
  const app = await signIn('emil');
  await act(() => NavigationService.navigate('findCare'));
  await screen.findByText('Near your home');
  return app;
}

test('a kind of care and a specialty find doctors, and one of them is kept for another time', async () => {
  await open();
  await press(await screen.findByText('Specialists'));
  await press(await screen.findByText('Cardiology'));
  const name = String((await screen.findByText(/^1\. Dr\. /)).props.children).slice(3);
  await press(screen.getByLabelText(`Save, ${name}`));
  await screen.findByLabelText(`Saved, ${name}`);
  for (let page = 0; page < 2; page++) await press(screen.getByLabelText('Back'));
  await press(screen.getByText('Doctors you saved'));
  await press(await screen.findByLabelText(`Saved, ${name}`));
  await press(await screen.findByLabelText(`Save, ${name}`));
  await screen.findByLabelText(`Saved, ${name}`);
});

test.each([
  ['getConfig', { status: 500 }],
  ['postNetworkList', { status: 500 }],
  ['postNetworkList', { spoilt: 'empty' }],
] as const)('what %s doesn’t tell (%j) is asked for again', async (operation, fault) => {
  await signIn('emil');
  orderMisbehaviour({ operation, ...fault });
  await act(() => NavigationService.navigate('findCare'));
  await screen.findByText('Near your home');
  await fireEvent.changeText(screen.getByLabelText(/symptom/), 'cardio');
  if (operation === 'postNetworkList') await press(await screen.findByText('Cardiology'));
  const again = await screen.findByText('Try again');
  expect(screen.queryByText(/not part of your plan/)).toBeNull();
  behaveWell();
  await press(again);
  await screen.findByText(operation === 'getConfig' ? 'Cardiology' : /^1\. Dr\. /);
});

test.each(['me quiero matar', 'i woke up and my ear is ringing'])(
  'who writes "%s" and is quicker than the suggestions reads whom to call above the list',
  async words => {
    await open();
    const field = screen.getByLabelText(/symptom/);
    await fireEvent.changeText(field, words);
    await fireEvent(field, 'submitEditing');
    await screen.findByText(/^1\. /);
    expect(screen.getByText('Call 988')).toBeOnTheScreen();
  },
);

test.each(['family medicine', 'ptsd'])('"%s" is searched for by what it is, not as a name', async words => {
  await open();
  const field = screen.getByLabelText(/symptom/);
  await fireEvent.changeText(field, words);
  await fireEvent(field, 'submitEditing');
  expect((await screen.findAllByText(/^\d+\. (Dr\. )?\S+ \S+$/)).length).toBeGreaterThan(3);
});

test('kinds of care that did not come are not taken for none', async () => {
  orderMisbehaviour({ operation: 'getCareTypes', spoilt: 'empty', once: true });
  await open();
  await press(await screen.findByText('Try again'));
  await screen.findByText('Specialists');
});

test('a doctor is kept at the office where the member found them', async () => {
  const { key, name, offices } = providers.find(({ person, offices }) => person && offices.length > 1) ?? {};
  const { store } = await open();
  const locationKey = offices?.[1]?.key;
  await act(
    () => void store.dispatch(provider.actions.sendSavedProviderRequest({ providerKey: key, locationKey })),
  );
  await press(screen.getByText('Doctors you saved'));
  await screen.findByText(new RegExp(String(name)));
  expect(screen.getByText(new RegExp(`^${offices?.[1]?.place.addressLine1}`))).toBeOnTheScreen();
});

test('what the app adds to a list of specialties has its name in the member’s language', async () => {
  const { store } = await open();
  await press(await screen.findByText('Pharmacies'));
  await screen.findByText('Medicines by mail');
  await act(() => void store.dispatch(settings.actions.contentManagementRequest({ language: 'es' })));
  await screen.findByText('Medicinas por correo postal');
});

test('a suggested doctor opens where they are nearest, and is not opened where that is unknown', async () => {
  const { store } = await open();
  await fireEvent.changeText(screen.getByLabelText(/symptom/), 'brandt');
  orderMisbehaviour({ operation: 'getClosestLocationFiltered', status: 500 });
  await press(await screen.findByText('Brandt'));
  await press(await screen.findByText('OK'));
  behaveWell();
  await press(screen.getByText('Brandt'));
  await screen.findByText('In your network');
  expect(store.getState()).toMatchObject({ provider: { addressKey: expect.anything() } });
});

test('a doctor whose office is found late opens for nobody who looks elsewhere by then', async () => {
  const { hold } = await open();
  await fireEvent.changeText(screen.getByLabelText(/symptom/), 'brandt');
  const answer = hold('GET /search/closest-location-filtered');
  await fireEvent.press(await screen.findByText('Brandt'));
  await fireEvent.changeText(screen.getByLabelText(/symptom/), '');
  await press(await screen.findByText('Pharmacies'));
  await screen.findByText('Medicines by mail');
  await act(async () => answer());
  expect(screen.getByText('Medicines by mail')).toBeOnTheScreen();
});

test('a kind of pharmacy is searched for only where the plan has it', async () => {
  await open();
  await fireEvent.changeText(screen.getByLabelText(/symptom/), 'specialty drugs');
  await press(await screen.findByText('Specialty pharmacy'));
  await screen.findByText(/not part of your plan/);
  await press(screen.getByLabelText('Back'));
  await fireEvent.changeText(screen.getByLabelText(/symptom/), 'drugstore');
  await press(await screen.findByText('Pharmacy'));
  await screen.findByText(/^1\. .*Pharmacy/);
});

test('who looks for medicines by mail reads how to order them, instead of where a shop is', async () => {
  await open();
  await fireEvent.changeText(screen.getByLabelText(/symptom/), 'mail order');
  await press(await screen.findByText('Home delivery pharmacy'));
  await screen.findByText('Order medicines by mail');
});

test.each([
  ['700', 'U65', 'PHARMACY'],
  ['700', 'O65', 'DOCTORLIST'],
  ['702', 'U65', 'DOCTORLIST'],
] as const)('pharmacies of the kind %s for members of %s are a %s', (subCategoryCode, segment, kind) => {
  const member = { visibilityRules: { segment } };
  expect(kindOfList({ categoryCode: '07', subCategoryCode, member })).toBe(kind);
});

test.each([
  [[], '02', '', false, false],
  [['A'], '02', '', true, true],
  [['A'], '07', '', true, false],
  [['A'], '02', '701', true, false],
  [['A'], '07', '701', false, true],
])('with the networks %j, %s %s is offered (state group: %s): %s', (networkCodeList, ...rest) => {
  const [categoryCode, subCategoryCode, isStateGroup, offered] = rest;
  expect(isOffered({ networkCodeList, categoryCode, subCategoryCode }, isStateGroup)).toBe(offered);
});

test.each([
  ['07', '999', true],
  ['02', '999', false],
  ['02', '701', true],
])('%s %s is explained instead of searched for: %s', (categoryCode, subCategoryCode, explained) => {
  expect(isExplained(categoryCode, subCategoryCode)).toBe(explained);
});

test.each<[Partial<SuggestedTerm>, object]>([
  [
    { type: 'condition', parent: '02', specialties: ['006'] },
    { subCategoryCode: 'All', conditionSpecialtyList: ['006'] },
  ],
  [
    { type: 'specialty', parent: '02' },
    { categoryCode: '02', subCategoryCode: 'x', conditionSpecialtyList: [] },
  ],
  [
    { type: 'type', parent: null },
    { categoryCode: 'x', subCategoryCode: '' },
  ],
  [{ type: 'type' }, {}],
])('the suggestion %j searches for %j', (term, wishes) => {
  expect(wishesIn({ id: 'x', term: '', ...term })).toMatchObject(wishes);
});

const some = (count: number) => Array.from({ length: count }, (_one, place) => place);

test.each([
  [3, 4, [5, 3, 4]],
  [12, 0, [0, 11, 0]],
  [6, 6, [0, 6, 6]],
])('%i specialties and %i conditions leave room for this many: %j', (specialties, conditions, shown) => {
  const data = displayData(some(20), some(specialties), some(conditions));
  expect([data.providerList, data.specialitiesList, data.conditionsList].map(list => list.length)).toEqual(
    shown,
  );
});
