import { getEventObject } from './links/medcNavEvents';

const post = jest.fn(async (_address: string, _letter: { body: string }) => new Response());
const sent = () => post.mock.calls.map(([, { body }]) => JSON.parse(body));

function loadAnalytics(at: string): typeof import('@/services/analytics') {
  jest.resetModules();
  post.mockClear();
  Object.assign(process.env, {
    EXPO_PUBLIC_SERVER: 'https://plan.example',
    EXPO_PUBLIC_ANALYTICS_URL: `${at}/count`,
    EXPO_PUBLIC_EXPERIENCE_URL: `${at}/know`,
  });
  globalThis.fetch = post as never;
  return require('@/services/analytics');
}

test('each helper writes the names of events in its own way, and says only what is known', () => {
  const log = jest.spyOn(console, 'log').mockReturnValue();
  const analytics = loadAnalytics('https://plan.example');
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

test('another company learns that something was used, and never what somebody suffers from', () => {
  const { sendAdobePageView, sendEvent, sendUserProperties } = loadAnalytics('https://elsewhere.example');
  sendUserProperties({ care_level: 'high' });
  sendEvent('link_click', { link_type: 'smart search', link_text: 'all > counseling and therapy' });
  sendEvent('provider search', 'selected speciality type', 'user selected: Oncology');
  sendAdobePageView({ title: 'Expecting a child', siteSection: 'Videos', externalPartyId: 'X1001' });
  expect(sent()).toEqual([
    { event: 'link_click', params: { link_type: 'smart search' } },
    { event: 'provider_search', params: {} },
    { pageView: { siteSection: 'Videos', externalPartyId: 'X1001' } },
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
