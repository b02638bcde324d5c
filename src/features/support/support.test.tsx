import { act, screen } from '@testing-library/react-native';
import { Dimensions, Linking } from 'react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, signIn } from '@/app/signedInForTest';
import { draw } from '@/components/drawForTest';
import { PhoneText } from '@/components/outside/PhoneText';
import { NavigationService } from '@/navigation/NavigationService';
import { forgetAll } from '../../../sandbox/memory';
import { contactWords } from './contact/useContactWords';

// By default, tests run as on a tablet.
jest.mock('@/themes/metrics', () => ({ ...jest.requireActual('@/themes/metrics'), isTablet: false }));
beforeAll(() => Dimensions.set({ window: { width: 375, height: 812, scale: 1, fontScale: 1 } }));

const NUMBER = '1-800-555-0100';
const openSupport = (params?: { screen: string }) =>
  act(async () => NavigationService.navigate('SupportScreen', params));
const findNumber = () => screen.findByText(NUMBER);

test.each([
  ['ada', /^For questions about your plan/, 'Write us a message'],
  ['carl', /^For questions about your Medicare plan/, 'Write us a message'],
  ['fay', /^For questions about Bea’s Medicare plan/, null],
  ['emil', /^For questions about your plan/, 'Send a message'],
])('%s finds the number of the plan, and a way to write where messages are theirs', async (...row) => {
  const [member, about, message] = row;
  await signIn(member);
  await openSupport();
  expect(await findNumber()).toBeOnTheScreen();
  expect(screen.getByText(about)).toBeOnTheScreen();
  const messages = screen.queryAllByText(/^(Write us|Send) a message$/).map(({ props }) => props.children);
  expect(messages).toEqual(message ? [message] : []);
});

test('a plan for teeth alone offers no nurse', async () => {
  forgetAll();
  await enter((await openApp()).store, 'dina');
  await press(await screen.findByText('Sample Dental'));
  await pageIs('home');
  await openSupport();
  await screen.findByText(/^For questions about your dental plan/);
  expect(screen.getByText('Call 911')).toBeOnTheScreen();
  expect(screen.queryByText('Ask a nurse, day and night')).toBeNull();
});

test('the number to call stands once, above the plans to buy', async () => {
  await signIn('ada');
  await openSupport();
  const found = await screen.findAllByText(/^(1-800-555-0100|Looking for another plan\?)$/);
  expect(found.map(({ props }) => props.children)).toEqual([NUMBER, 'Looking for another plan?']);
});

test('one press dials, and who can’t call is told', async () => {
  const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await signIn('ada');
  await openSupport();
  await press(await findNumber());
  await press(screen.getByText(/TTY/));
  expect(open.mock.calls).toEqual([[`tel:${NUMBER}`], ['tel:711']]);

  jest.spyOn(console, 'warn').mockImplementation(() => {});
  canOpen.mockResolvedValue(false);
  await press(await findNumber());
  expect(open).toHaveBeenCalledTimes(2);
  expect(await screen.findByText('Sorry, unable to complete your call at this time')).toBeOnTheScreen();
  await press(screen.getByText('OK'));
});

test('whoever is in danger calls with one press, and a device that can’t call leaves the number to read', async () => {
  const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue();
  await signIn('ada');
  await openSupport();
  for (const help of ['Call 911', 'Call 988', 'Ask a nurse, day and night'])
    await press(await screen.findByText(help));
  expect(open.mock.calls).toEqual([['tel:911'], ['tel:988'], ['tel:18005550140']]);

  jest.spyOn(console, 'warn').mockImplementation(() => {});
  canOpen.mockResolvedValue(false);
  await press(screen.getByText('Call 911'));
  expect(await screen.findByText('Please call this number from a phone.')).toBeOnTheScreen();
});

test('each number in a text dials', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue();
  await draw(<PhoneText>Call 911, or a nurse: 1-800-555-0140.</PhoneText>);
  await press(screen.getByText('911'));
  await press(screen.getByText('1-800-555-0140'));
  expect(open.mock.calls).toEqual([['tel:911'], ['tel:18005550140']]);
});

test('the link to partner apps opens them on the older platform, and support elsewhere', async () => {
  await signIn('emil');
  await openSupport({ screen: 'thirdPartyApps' });
  await press(await screen.findByText('See these apps'));
  expect(NavigationService.getRouteName()).toBe('myAccount');

  await signIn('ada');
  await openSupport({ screen: 'thirdPartyApps' });
  expect(await findNumber()).toBeOnTheScreen();
});

test.each([
  ['Health', 'plan'],
  ['Medicare', ''],
  ['Dental', 'plan'],
] as const)('words for Medicare are for %s plans: "%s"', (type, words) =>
  expect(contactWords({ phone: 'plan', phone_M: '' }, type)('phone')).toBe(words),
);
