import { storeForTest } from '@/app/storeForTest';
import { comparisonRequest, getIsRenewed, Prebill, stepEvent } from './state';

const lists = { pageId: ['P0', 'P1', 'P2'], activityId: ['A0', 'A1', 'A2'], eventId: ['E0'] };
const plan = (planId: string) => ({ planId, planVariation: '01', planName: 'Sample' });
const having = (data: object) => ({ Prebill: { ...Prebill.initialState, data: { data } } });

test.each([
  ['opened', 'P0', 'A1'],
  ['comparesPlans', 'P2', 'A2'],
  ['renews', 'P1', 'A0'],
] as const)('%s is told by its place in the lists', (step, pageId, activityId) => {
  const told = (root: object) => stepEvent(root, step).payload;
  expect(told(having({ prebillContent: lists }))).toEqual({ pageId, activityId, eventId: 'E0' });
  expect(told({})).toEqual({ pageId: '', activityId: '', eventId: '' });
});

test('only two plans can be compared', () => {
  const ask = (...ids: string[]) => comparisonRequest(having({ memberPlans: ids.map(plan) }));
  expect(ask('now', 'then')?.payload).toEqual([
    { planId: 'now', planVariation: '01' },
    { planId: 'then', planVariation: '01' },
  ]);
  expect([ask('now'), ask('now', 'then', 'more'), comparisonRequest({})]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test.each([
  [{ ok: true, status: 200, data: null }, true],
  [{ ok: true, status: 200, data: { responseCode: -1 } }, false],
  [{ ok: false, status: 400 }, false],
])('after the answer %j the plan is kept: %s', async (answer, isRenewed) => {
  const { store, ask } = storeForTest(() => answer);
  await ask(Prebill.actions.messageCenterRequest());
  expect(getIsRenewed(store.getState())).toBe(isRenewed);
});
