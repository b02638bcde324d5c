import { getEventObject } from './medcNavEvents';

const post = jest.fn(async (_address: string, _letter: { body: string }) => new Response());
const sent = () => post.mock.calls.map(([, { body }]) => JSON.parse(body));

function loadAnalytics(): typeof import('@/services/analytics') {
  jest.resetModules();
  Object.assign(process.env, {
    EXPO_PUBLIC_ANALYTICS_URL: 'https://count.example',
    EXPO_PUBLIC_EXPERIENCE_URL: 'https://know.example',
  });
  globalThis.fetch = post as never;
  return require('@/services/analytics');
}

test('each helper writes the names of events in its own way, and says only what is known', () => {
  const log = jest.spyOn(console, 'log').mockReturnValue();
  const analytics = loadAnalytics();
  const { sendEvent, sendOlderEvent, sendUserProperties, sendOlderUserProperties } = analytics;
  sendEvent('Find Doctor Match scenario', 'open');
  expect(log).not.toHaveBeenCalled();
  sendEvent('Delegate Registraion or my account scenario', {});
  expect(log.mock.calls.flat().join()).toContain('[Delegate Registraion or my account scenario]');
  sendEvent('login');
  sendOlderEvent('Book Appointment', 'Cancel', 'Clicked ok');
  sendOlderEvent('Book Appointment');
  sendUserProperties({ group_type: '' });
  sendUserProperties({});
  sendOlderUserProperties([{ key: 'plan', value: 'HMO' }, { key: 'group', value: '' }, { value: 1 }]);
  sendOlderUserProperties([]);
  expect(sent()).toEqual([
    { event: 'Find_Doctor_Match_scenario', params: { eventAction: 'open', eventLabel: '' } },
    { event: 'Delegate_Registraion_or_my_accou', params: {} },
    { event: 'book_appointment', params: { eventAction: 'Cancel', eventLabel: 'Clicked ok' } },
    { event: 'book_appointment', params: {} },
    { userProperties: { group_type: '' } },
    { userProperties: { plan: 'HMO' } },
  ]);
});

test.each([
  ['', '', 'ID_CARD'],
  ['TILE', '', 'ID_CARD'],
  ['TILE', 'HOME', 'HOME_TILE_ID_CARD'],
])('part "%s" of page "%s" makes the event "%s"', (part, page, subSubCapability) => {
  expect(getEventObject(part, page, 'idCard')).toMatchObject({ capability: 'COVERAGE', subSubCapability });
  expect(getEventObject(part, page, 'nobody counts this')).toBeUndefined();
});
