/*
 * Drives the older doctor match through a test store with one answer object that is changed
 * between requests, and checks the analytics labels, the saved flag, the added transaction and the
 * stored failure.
 */
import { storeForTest } from '@/app/storeForTest';
import { sendOlderEvent } from '@/services/analytics';
import type { ServiceResponse } from '@/services/response';
import { olderMatch } from './olderDoctorMatch';

// Jest hoists this above the imports. That matters because the slice's module hands
// `sendOlderEvent` to its counter while loading.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  sendOlderEvent: jest.fn(),
}));

const { actions } = olderMatch;

test('the older platform’s matches are counted by how well they fit, and a failure is kept whole', async () => {
  const answer: ServiceResponse = { ok: true, status: 200, data: {} };
  const { store, ask, sent } = storeForTest(() => answer);
  // `splice(0)` empties the record as it reads, so each check sees only the events since the last
  // one.
  const labels = () =>
    jest
      .mocked(sendOlderEvent)
      .mock.calls.splice(0)
      .map(([, , label]) => label);

  // The two 5s and the single 4 are counted; 3.5 and 1 fall into none of the four groups.
  answer.data = { providerList: [5, 5, 4, 3.5, 1].map(ratingNumber => ({ ratingNumber })) };
  await ask(actions.actionDoctorMatchRequest({}));
  expect(labels()).toEqual(['', '', '5/5matches - 2 4/5matches - 1 3/5matches - 0 2/5matches - 0']);
  answer.data = {};
  await ask(actions.actionDoctorMatchRequest({}));
  await ask(actions.actionDoctorMatchSeeAllRequest({}));
  expect(labels()).toEqual(['0results', '0-results']);

  await ask(actions.actionSaveDoctorMatchProviderRequest({}));
  expect(olderMatch.read(store.getState()).saveDoctorMatchProviderSuccess).toBe(true);
  await ask(actions.actionPcpRequest({ cipId: '1' }));
  expect(sent.at(-1)?.request).toEqual({ cipId: '1', transaction: expect.stringMatching(/^[\da-f-]{36}$/) });

  Object.assign(answer, { ok: false, status: 503, problem: 'SERVER_ERROR' });
  await ask(actions.actionDoctorMatchRequest({}));
  expect(olderMatch.read(store.getState()).doctorMatchFailure).toMatchObject({ status: 503 });
});
