/*
 * Checks the myCareTeam slice from outside: each test gets its own store from setUp with made-up
 * answers, dispatches actions or asks for a call, and then looks at the state or at the requests
 * sent. Calls are awaited through ask, so their effects on the state are in place before the
 * checks. Several tests give one answer to every request, which therefore carries the fields that
 * all of the calls involved read.
 */
import { storeForTest } from '@/app/storeForTest';
import type { FinalCost, OutOfStateList } from '@/services/member/findCare';
import type { ServiceResponse } from '@/services/response';
import { settings } from '@/session/settings';
import { myCareTeam } from './state';

const { actions } = myCareTeam;

/**
 * Without an argument, each request gets a bare success with no data, which is enough for tests
 * that only dispatch.
 */
function setUp(answer: Parameters<typeof storeForTest>[0] = () => ({ ok: true, status: 200 })) {
  const { store, ask, sent } = storeForTest(answer);
  // care is a function because state is read at the time of the call; a result kept from before a
  // dispatch would be out of date.
  return { store, ask, sent, care: () => myCareTeam.read(store.getState()) };
}

/**
 * Success at the level of HTTP only. The data may still report an error, which some tests below
 * rely on.
 */
const ok = (data: unknown): ServiceResponse => ({ ok: true, status: 200, data });

// The expected values stand for p1 to p4, with 3 to 4 on show. So p3 and p4 test both ends of the
// range, and p1 lies before it. Undefined means that no cost was written, null that an answer came
// without an estimate, and 0 must survive as a cost.
test.each<[string, FinalCost, (number | null | undefined)[]]>([
  ['a cost', { providerKey: 'p3', finalCostEstimate: 80 }, [undefined, undefined, 80, undefined]],
  ['a cost of 0', { providerKey: 'p4', finalCostEstimate: 0 }, [undefined, undefined, undefined, 0]],
  ['no cost', { providerKey: 'p3' }, [undefined, undefined, null, undefined]],
  ['a page that was left', { providerKey: 'p1', finalCostEstimate: 80 }, Array(4).fill(undefined)],
])('outside of the state: %s', async (_case, cost, expected) => {
  const { store, ask, care } = setUp(() => ok(cost));
  const providerList = ['p1', 'p2', 'p3', 'p4'].map(providerKey => ({ providerKey }));
  // The list and the range have to be in the state before the cost is asked for, since the answer
  // is placed by them.
  store.dispatch(actions.actionOOSFindCareSuccess({ hashValue: 'h', provider: { providerList } }));
  store.dispatch(actions.changeStartNumber(3));
  store.dispatch(actions.changeEndNumber(4));
  await ask(actions.actionOOSFinalCostRequest({ providerKey: cost.providerKey }));
  const { oosFindCareSuccess, oosFinalCostFetchCount } = care();
  const list: OutOfStateList['provider'] = oosFindCareSuccess?.provider;
  expect(list?.providerList?.map(({ estimatedCostShare }) => estimatedCostShare)).toEqual(expected);
  // Holds for the dropped cost too: an answer counts as received even if it changes nothing in the
  // list.
  expect(oosFinalCostFetchCount).toBe(0);
});

// The status is 200 and ok is true, yet the error inside the response makes the call end as
// failed.
test('an error that repeats the request is no answer', async () => {
  const { ask } = setUp(() => ok({ request: {}, response: { error: 'E1' } }));
  expect(await ask(actions.getCommonSearchesRequest({ type: 'All' }))).toMatchObject({ ended: 'failed' });
});

// The procedure code comes back as the hash, which tells the costs apart, and the code 'none'
// makes the request fail with 500.
test('the member goes back from one procedure to the one before it, and a failed one changes nothing', async () => {
  const { ask, store, care } = setUp((_operation, request) => {
    const { procedureCode } = request as { procedureCode: string };
    return procedureCode === 'none' ? { ok: false, status: 500 } : ok({ hash: procedureCode });
  });
  await ask(actions.postCostDetailsRequest({ procedureCode: 'knee', providerToProcedure: true }));
  // Nothing was on show before the first cost, so there was nothing to store.
  expect(care().prevCostDetails).toEqual([]);
  await ask(actions.postCostDetailsRequest({ procedureCode: 'hip', providerToProcedure: true }));
  await ask(actions.postCostDetailsRequest({ procedureCode: 'none', providerToProcedure: true }));
  // The failed third request leaves hip on show and adds nothing to the history. As it was made
  // with providerToProcedure, its failure lands in providerToProcedureFailure, and
  // postCostDetailsError stays null.
  expect(care()).toMatchObject({
    postCostDetailsSuccess: { hash: 'hip' },
    prevCostDetails: [{ hash: 'knee' }],
    postCostDetailsError: null,
    providerToProcedureFailure: { response: { status: 500 } },
  });
  // Takes knee off the history and puts it in place of hip, which is not kept.
  store.dispatch(actions.actionPopPrevCostDetails());
  expect(care()).toMatchObject({ postCostDetailsSuccess: { hash: 'knee' }, prevCostDetails: [] });
});

// Success depends on the code in the data, not on the status: both 0 and 'ENB000' pass, while a
// missing code fails. Of the failures, 101145 has a text of its own, and the others share the
// general one.
test.each([
  [0, 'succeeded', undefined],
  ['ENB000', 'succeeded', undefined],
  [undefined, 'failed', 'Try later'],
  [101145, 'failed', 'Yours already'],
  ['NF99', 'failed', 'Try later'],
])('a new doctor, answered well with the code %p: %s', async (responseCode, ended, message) => {
  const { store, ask, care } = setUp(() => ok({ data: { responseCode } }));
  const texts = { careTeam: { providerSame: 'Yours already', oppsError: 'Try later' } };
  // The texts must be loaded before the request, because the error message is taken from them.
  store.dispatch(settings.actions.contentManagementSuccess({ language: 'en', texts }));
  expect(await ask(actions.actionAddHMORequest({ plan: 'HMO' }))).toMatchObject({ ended });
  expect(care().AddHMOError?.message).toBe(message);
});

/**
 * Paths are compared as patterns, so {providerKey} stays unfilled here.
 */
const FAVORITE = '/mycareteam/favoriteProvider';
const TEAM = '/mycareteam/careTeams';
const DETAILS = '/pss/providers/search/{providerKey}';

// The order of the paths counts: first the removal, then the provider's details if the member came
// from that page, then the team. Without data in the answer, nothing is read again.
test.each([
  ['the list', undefined, { responseCode: 0 }, [FAVORITE, TEAM]],
  ['its own page', 'ProviderDetailsPage', { responseCode: 0 }, [FAVORITE, DETAILS, TEAM]],
  ['a page, without an answer', 'ProviderDetailsPage', undefined, [FAVORITE]],
])('a provider taken from the team on %s is shown so', async (_page, comingFrom, data, paths) => {
  const { ask, sent } = setUp(() => ok(data));
  // The key 0 is falsy but valid: the details are still asked for with it.
  const providerDetailsRequest = { providerKey: 'p', addressKey: 0 };
  await ask(actions.deleteFavoriteProviderRequest({ providerKey: 'p', comingFrom, providerDetailsRequest }));
  expect(sent.map(({ path }) => path)).toEqual(paths);
});

// The ended doctor comes first in the list, and the child before the member, so taking the first
// entry would fail in both halves of the test.
test('a visit online starts with the active doctor, and the care team with the member', async () => {
  const location = [{ cityNm: 'Calvera', line1Ad: '', zipCd: '30001' }];
  const primaryCarePhysician = [
    { providerStatus: 'Ended', providerID: '1', location },
    { providerStatus: 'Active', providerID: '2', providerFirstName: 'Lea', location },
  ];
  const relationships = [
    { relationship: 'CHILD' },
    { relationship: 'SELF', firstName: 'Ada', personNo: '01' },
  ];
  const { ask, sent, care } = setUp(() =>
    ok({ data: { primaryCarePhysician, personNo: '01', relationships } }),
  );
  await ask(actions.actionFindCareInitRequest({ isVirtualVisit: true }));
  // This is the second request, built from the answer to the first: the number is that of the
  // active doctor, and the empty address line has become null.
  expect(sent[1]?.request).toEqual({
    city: 'Calvera',
    providerAddressLine1: null,
    providerOSTRELNumber: '2',
    providerName: null,
    zipCode: '30001',
    personNo: '01',
  });
  await ask(actions.actionCareTeamInitRequest({}));
  expect(care().PeoplePickerValue).toEqual({ label: 'Ada', value: '01' });
});

// One distance is text and one is missing. Compared as numbers they give 1, 3, 5, with the missing
// one last, where Number(undefined) shows up as NaN. The networks go out as an array though they
// were given as 'A,B'.
test('suggestions come nearest first, for each of the member’s networks', async () => {
  const providers = [{ distance: 5 }, { distance: '1' }, {}, { distance: 3 }];
  const { ask, sent, care } = setUp(() => ok({ providers }));
  const question = { language: 'en', distance: 20, latitude: 1, longitude: 2, term: 'lee' };
  await ask(actions.epsPredictiveSearchRequest({ ...question, networks: 'A,B' }));
  expect(sent[0]?.request).toMatchObject({ networks: ['A', 'B'] });
  expect(care().predictiveSearch?.providers?.map(({ distance }) => Number(distance))).toEqual([1, 3, 5, NaN]);
});

// The distance is moved to 5 first, so that finding 20 again proves the clearing. The same
// expectations hold after both actions; just the place differs.
test('clearing filters keeps the kind of provider, and in the filter sheet the place too', () => {
  const { store, care } = setUp();
  const place = { address: 'Calvera', selectedLocation: 'city/zip' } as const;
  store.dispatch(actions.actionChangeSelectedLocation(place));
  store.dispatch(actions.actionChangeSelectedProviderType({ value: '01' }));
  store.dispatch(actions.actionChangeSelectedDistance(5));
  store.dispatch(actions.clearAdvanceSearchFilters());
  const cleared = { ChangeSelectedDistance: 20, ChangeSelectedProviderType: { value: '01' } };
  expect(care()).toMatchObject({ ...cleared, ChangeSelectedLocation: place });
  store.dispatch(actions.clearAllFilters());
  expect(care()).toMatchObject({ ...cleared, ChangeSelectedLocation: null });
});
