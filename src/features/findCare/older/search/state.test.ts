/*
 * Tests the search slice through a test store whose service answers are supplied by each test.
 * Requests go through `ask`, which resolves when the call has ended, and the tests then look at
 * the slice's state or at the requests in `sent`. The first test needs no store and checks only
 * the order of languages.
 */
import { storeForTest } from '@/app/storeForTest';
import { myCareTeam } from '@/care/state';
import type { ServiceResponse } from '@/services/response';
import { inOrderOfDemand } from './answers';
import { keptProviders } from './keptProviders';
import { provider } from './state';

const { actions } = provider;
const ok = (data: unknown): ServiceResponse => ({ ok: true, status: 200, data });

/**
 * `older` is a function so that each call reads the state as it is then, not as it was at the
 * start.
 */
function setUp(answer: Parameters<typeof storeForTest>[0]) {
  const { store, ask, sent } = storeForTest(answer);
  return { store, ask, sent, older: () => provider.read(store.getState()) };
}

const spoken = (names: string) => names.split(' ').map(label => ({ value: label, label }));

// The expected text has the languages in demand first and then the whole given list again, so
// Spanish appears twice. ENGLISH shows that case is ignored in matching but kept in the label. No
// Preference is added even when none of the languages is in demand, as with Arabic alone.
test.each([
  [
    'Arabic Creole English French German Italian Spanish Tagalog',
    'English,Spanish,Creole,French,German,Italian,No Preference,Arabic,Creole,English,French,German,Italian,Spanish,Tagalog',
  ],
  ['Arabic ENGLISH French Spanish', 'ENGLISH,Spanish,No Preference,French,Arabic,ENGLISH,French,Spanish'],
  ['Arabic', 'No Preference,Arabic'],
])('of %s', (given, expected) => {
  expect(
    inOrderOfDemand(spoken(given))
      .map(({ label }) => label)
      .join(),
  ).toBe(expected);
});

const types = [{ categoryCode: '07', subCategoryCode: '700', subCategoryName: 'Retail' }];

// Both rows get the same answer with the one code 700, so the extra codes are added on this side:
// an empty one in front for category 01, and 999 at the end for 07.
test.each([
  ['01', ['', '700']],
  ['07', ['700', '999']],
])('the kinds in category %s', async (categoryCode, codes) => {
  const { ask, older } = setUp(() => ok({ data: { planSubCategoryList: types } }));
  await ask(actions.sendSpecialityTypeRequest({ categoryCode }));
  expect(older()).toMatchObject({ categoryCode });
  expect(older().planSubCategoryList?.map(({ subCategoryCode }) => subCategoryCode)).toEqual(codes);
});

// The first request asks for the kinds in the category. Only 700 is among them, so only that row
// goes on to a second request, the search.
test.each([
  ['700', 'searched for', 2],
  ['702', 'not searched for', 1],
])('a pharmacy of the kind %s is %s', async (id, _outcome, requests) => {
  const { ask, sent } = setUp(() => ok({ data: { planSubCategoryList: types } }));
  const specialtyData = { categoryCode: '07' };
  await ask(
    actions.sendAdvancedSpecialityTypeRequest({ specialtyData, pharmacySearchData: { id, data: {} } }),
  );
  expect(sent).toHaveLength(requests);
});

// The first row gives the association as a number and the last as a string, since both forms
// occur. The last also shows that 202 alone is not enough without the preference.
test.each([
  ['preferred, of the one association', { prefProviderEnabled: true, groupIpa: 202 }, '202'],
  ['preferred, of another', { prefProviderEnabled: true, groupIpa: 203 }, ''],
  ['of all', { prefProviderEnabled: false, groupIpa: '202' }, ''],
])('a search for providers %s', async (_kind, { prefProviderEnabled, groupIpa }, number) => {
  // The answer plays no part here, as only the first request sent is examined.
  const { ask, sent } = setUp(() => ok(null));
  await ask(actions.sendProviderSearchRequest({ prefProviderEnabled, defaultContract: { groupIpa } }));
  expect(sent[0]?.request).toMatchObject({
    employerPreferredProvider: prefProviderEnabled,
    employerPreferredProviderIPANumber: number,
  });
});

test('a web page is no result', async () => {
  const { ask, older } = setUp(() => ok('<!DOCTYPE html>'));
  expect(await ask(actions.sendUrgentSearchRequest({}))).toMatchObject({ ended: 'failed' });
  expect(older().data).toBeNull();
});

/**
 * The same provider has two locations, so a mark set by `providerKey` alone would show up twice.
 * The empty second place checks that a location without a `providerList` is tolerated.
 */
const found = {
  data: {
    totalCount: 2,
    providerList: [
      { providerKey: 'p', providerLocationKey: '1' },
      { providerKey: 'p', providerLocationKey: '2' },
    ],
    providerLocationList: [{ providerList: [{ providerKey: 'p', providerLocationKey: '1' }] }, {}],
  },
};

test('a provider is kept at one place, at once, and no longer when that was refused', async () => {
  // The answering function reads this variable when it is called, so changing it between the two
  // requests accepts the saving and refuses the removal.
  let isRefused = false;
  const { store, ask, older } = setUp(() => (isRefused ? { ok: false, problem: 'CLIENT_ERROR' } : ok({})));
  const marks = () => older().data?.data?.providerList?.map(({ isMyProvider }) => Boolean(isMyProvider));
  // Fills in the results directly, without a search request.
  store.dispatch(actions.sendProviderSearchSuccess(found));
  const kept = { providerKey: 'p', locationKey: '1' };

  // Not awaited yet: the next checks must see the mark while the request is still under way.
  const saving = ask(actions.sendSavedProviderRequest(kept));
  expect(marks()).toEqual([true, false]);
  expect(older().data?.data).toMatchObject({
    totalCount: 2,
    providerLocationList: [{ providerList: [{ isMyProvider: true }] }, {}],
  });
  await saving;

  isRefused = true;
  const removing = ask(actions.sendUnSavedProviderRequest({ ...kept, networkCodeList: ['A'] }));
  // The mark is gone before the answer arrives. After the refusal it is back at location 1 only.
  expect(marks()).toEqual([false, false]);
  await removing;
  expect(marks()).toEqual([true, false]);
});

test('looking up a place for older pages says nothing to the newer ones', async () => {
  // The answer -1 means that no office was found, which the call treats as a failure. The error
  // must appear in this slice and stay null in `myCareTeam`, although both have an action of this
  // name.
  const { store, ask, older } = setUp(() => ok(-1));
  await ask(actions.closestLocationFilteredRequest({ id: '1' }));
  expect(older().closestLocationFilteredError).toBe(true);
  expect(myCareTeam.read(store.getState()).closestLocationFilteredError).toBeNull();
});

test('providers kept on the device', () => {
  const { store } = setUp(() => ok(null));
  const { addProviderRequest, removeProviderRequest } = keptProviders.actions;
  for (const providerKey of ['1', '2', '3']) store.dispatch(addProviderRequest({ providerKey }));
  // Removing an unknown key must change nothing, and the remaining providers keep their order.
  for (const key of ['2', 'unknown']) store.dispatch(removeProviderRequest(key));
  expect(keptProviders.read(store.getState()).data).toEqual([{ providerKey: '1' }, { providerKey: '3' }]);
});
