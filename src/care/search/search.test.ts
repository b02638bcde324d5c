import { storeForTest } from '@/app/storeForTest';
import type { ProviderSearch } from '@/services/member/findCare';
import type { ServiceResponse } from '@/services/response';
import { creatorOf, type PayloadAction } from '@/slices/actions';
import { getSubCategoryCodesData } from '../selectors';
import { myCareTeam } from '../state';
import { loadCosts } from './loadCosts';
import { outOfStateRequestOf } from './outOfState';
import { searchRequestOf } from './searchRequest';
import type { Wanted } from './wanted';
import { withCosts } from './withCosts';

const { actions } = myCareTeam;
const asker = { networkList: 'N1,N2', plan: 'HMO' as const, language: 'EN', applicationId: 'pellar' };

function soughtAfter(wanted: Omit<Wanted, 'title'>, ...changes: PayloadAction[]) {
  const { store } = storeForTest(() => ({ ok: true, status: 200 }));
  store.dispatch(actions.beginSearch({ title: 'Care', ...wanted }));
  for (const change of changes) store.dispatch(change);
  return myCareTeam.read(store.getState());
}

const knee = { searchTerm: { code: '73721', type: 'procedure' }, categoryCode: 'All' };

test.each<[string, Partial<ProviderSearch>, Omit<Wanted, 'title'>, PayloadAction[]]>([
  [
    'the usual search',
    { searchRange: 20, sortColumn: 'PROGRAM', sortType: 'ASCENDING', start: 1, end: 10, gender: null },
    {},
    [],
  ],
  [
    'a specialty',
    { categoryCode: '02', subCategoryCode: '020' },
    { categoryCode: '02', subCategoryCode: '020' },
    [],
  ],
  [
    'a condition, which several specialties treat',
    { categoryCode: '02', subCategoryCode: null, conditionSpecialtyList: ['020', '042'] },
    {
      categoryCode: '02',
      searchTerm: { code: 'C1', type: 'condition' },
      conditionSpecialtyList: ['020', '042'],
    },
    [],
  ],
  [
    'the same in an older list',
    { subCategoryCode: 'All', conditionSpecialtyList: ['020'] },
    {
      isOlder: true,
      searchTerm: { code: 'C1', type: 'condition' },
      conditionSpecialtyList: ['020'],
    },
    [],
  ],
  [
    'preferred providers only, wherever they are',
    { searchRange: 100, sortColumn: 'DISTANCE', sortType: 'ASCENDING', filterPpnProviders: true },
    {},
    [
      actions.actionChangeSelectedSortColumn('COST'),
      actions.actionChangeSelectedSortType('DESCENDING'),
      actions.selectedTriageCategories({ employerPreferredProvider: true }),
    ],
  ],
  [
    'an order that was chosen out of state',
    { sortColumn: 'COST', sortType: 'DESCENDING' },
    {},
    [actions.actionChangeSelectedSortColumn('price'), actions.actionChangeSelectedSortType('DESC')],
  ],
  [
    'filters',
    {
      gender: null,
      providerLanguage: 'es',
      acceptingPatientsIndicator: 'OP',
      providerName: 'Lee',
      isVCO: 'Y',
    },
    {},
    [
      actions.actionChangeSelectedGenderType('A'),
      actions.actionChangeSelectedProviderLanguage({ value: 'es', label: 'Spanish' }),
      actions.actionChangeSelectedPatientType({ value: 'OP' }),
      actions.actionChangeDoctorName('Lee'),
      actions.changeVisitPreference('Y'),
    ],
  ],
])('%s', (_case, expected, wanted, changes) =>
  expect(searchRequestOf(soughtAfter(wanted, ...changes), asker)).toMatchObject(expected),
);

test('the entry for all specialties has the same value in Spanish', () => {
  const { store } = storeForTest(() => ({ ok: true, status: 200 }));
  const planSubCategoryList = [{ subCategoryCode: 'Todos', subCategoryName: 'Todos' }];
  store.dispatch(
    actions.actionFindCareSubCategoryCodesSuccess({ subCategoryCode: { planSubCategoryList } } as never),
  );
  expect(getSubCategoryCodesData(store.getState())).toEqual([{ label: 'Todos', value: 'All' }]);
});

test('a dental plan searches for dentists, whatever else is chosen', () =>
  expect(searchRequestOf(soughtAfter({ categoryCode: '02' }), { ...asker, networkList: 'DC' })).toMatchObject(
    {
      categoryCode: '08',
    },
  ));

test.each<[string, Partial<ProviderSearch>, Omit<Wanted, 'title'>, PayloadAction[]]>([
  [
    'the people who do a procedure',
    { searchTerm: knee.searchTerm, procedurecode: '73721', claimType: 'P', categoryCode: 'All' },
    knee,
    [],
  ],
  ['the hospitals that do it', { claimType: 'I' }, knee, [actions.changeClaimType('I')]],
  [
    'a procedure after all filters were taken off',
    { searchTerm: knee.searchTerm, categoryCode: 'All', subCategoryCode: undefined, searchRange: null },
    knee,
    [
      actions.clearFilters(),
      actions.actionChangeSelectedProviderType(null),
      actions.actionChangeSelectedDistance(null),
    ],
  ],
  ['no distance', { searchRange: 20 }, knee, [actions.actionChangeSelectedDistance(null)]],
  [
    'a surgery center',
    { code: 'S1', searchRange: '20', searchTerm: { code: 'S1', type: 'procedure' } },
    { ...knee, ambulatorySurCenterCode: 'S1' },
    [],
  ],
  [
    'a specialty, which is no procedure',
    { searchTerm: undefined, claimType: undefined, ageAcceptance: undefined },
    { categoryCode: '02', subCategoryCode: '020', searchTerm: { code: '020', type: 'specialty' } },
    [],
  ],
])('with costs: %s', (_case, expected, wanted, changes) => {
  const sought = soughtAfter(wanted, ...changes);
  const request = withCosts(searchRequestOf(sought, asker), sought, { individualptyid: 'P1' });
  expect(request).toMatchObject({ partyId: 'P1' });
  for (const [field, value] of Object.entries(expected))
    expect([field, Reflect.get(request, field)]).toEqual([field, value]);
});

test('out of state the same order has other words', () => {
  const sought = soughtAfter(
    knee,
    actions.actionChangeSelectedSortColumn('COST'),
    actions.actionChangeSelectedSortType('DESCENDING'),
  );
  expect(outOfStateRequestOf(sought, { city: 'Linden', state: 'NX' }, { language: 'EN' })).toMatchObject({
    billingCode: '73721',
    city: 'Linden',
    state: 'NX',
    radius: 20,
    sortBy: 'price',
    sortType: 'DESC',
  });
});

describe('the wait for costs', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const ok = (data: unknown): ServiceResponse => ({ ok: true, status: 200, data });
  const listAgain = creatorOf<object>('ACTION_FIND_CARE_REQUEST')({ start: 1 });

  /**
   * Answers the checks in turn and repeats the last answer. Returns the number of checks, and when the list was
   * reloaded.
   */
  async function waitFor(hash: string, answers: readonly ServiceResponse[]) {
    const start = Date.now();
    const searchedAfter: number[] = [];
    let looks = 0;
    const { ask } = storeForTest((_operation, request) => {
      if ('start' in (request as object)) {
        searchedAfter.push((Date.now() - start) / 1000);
        return ok({});
      }
      looks += 1;
      return answers[looks - 1] ?? answers.at(-1) ?? ok(null);
    });
    void ask(loadCosts({ list: 'A', request: { hash }, listAgain }));
    await jest.advanceTimersByTimeAsync(100_000);
    return { looks, searchedAfter };
  }

  test.each<[string, string, ServiceResponse[], number, number]>([
    ['nothing to wait for', '', [], 0, 0],
    ['all there at once', 'h', [ok({ max: 5, progress: 5 })], 1, 5],
    ['half, then all', 'h', [ok({ max: 5, progress: 2 }), ok({ max: 5, progress: 5 })], 2, 10],
    ['never more than half', 'h', [ok({ max: 5, progress: 2 })], 12, 60],
    ['nothing twice', 'h', [ok({ max: 0 }), ok({ max: 5, progress: 2 }), { ok: false, status: 500 }], 3, 15],
  ])('%s', async (_case, hash, answers, looks, seconds) =>
    expect(await waitFor(hash, answers)).toEqual({ looks, searchedAfter: [seconds] }),
  );

  test('is void once the member searches for something else', async () => {
    const { ask, store, sent } = storeForTest(() => ok({ max: 5, progress: 5 }));
    void ask(loadCosts({ list: 'A', request: { hash: 'h' }, listAgain }));
    await jest.advanceTimersByTimeAsync(1000);
    store.dispatch(actions.changeCostWait(null));
    await jest.advanceTimersByTimeAsync(9000);
    expect(sent).toHaveLength(1);
  });
});
