import { act, screen } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { isGone, press, pressText, shown, signIn } from '@/app/signedInForTest';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { changeFlags } from '../../../sandbox/members/openPlan';
import { forgetAll, memoryOf } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

beforeEach(behaveWell);

async function open(member: string) {
  const backEnd = await signIn(member);
  await act(() => NavigationService.navigate('careLaunchpad', { screen: '/careplan' }));
  return backEnd;
}

test('a lesson that the member takes off the list stays off, whatever they filter by, and the rest stays', async () => {
  const { asked } = await open('ada');
  await shown('4 things to do');
  await pressText('Filter');
  await press(await screen.findByRole('checkbox', { name: 'Heart health' }));
  await pressText('Apply');
  await shown('1 thing to do');
  await shown('What’s good for your health this year. You see only: Heart health.');

  orderMisbehaviour({ operation: 'deleteCarePlanTask', status: 500, once: true });
  await pressText('Take off my list');
  await shown('We couldn’t confirm that it’s off your list. Please try again.');
  await pressText('OK');
  await shown('Check your blood pressure at home');
  await pressText('Take off my list');
  await shown('Nothing fits these filters');
  expect(asked.filter(call => call.startsWith('PUT /careplan/tasks/'))).toHaveLength(2);
  await press(screen.getAllByText('Clear').at(-1));
  await shown('3 things to do');
});

test('each of the family has a list of their own', async () => {
  await open('ada');
  await shown('Call a pharmacist about your pills');
  await press(await screen.findByRole('tab', { name: 'Ben' }));
  await shown('2 things to do');
  expect(screen.queryByText('Call a pharmacist about your pills')).toBeNull();
  await shown('Earns 2,500 points');
});

test('a child earns nothing by a check-up, and the doctors to choose from are the child’s', async () => {
  await open('ada');
  await press(await screen.findByRole('tab', { name: 'Cleo Marguerite' }));
  await shown('2 things to do');
  expect(screen.queryByText(/^Earns |Earn \$/)).toBeNull();
  await pressText('Find a doctor');
  await pressText('Primary care');
  await shown('Primary care for Cleo Marguerite');
});

test('the list begins with the member, also where the plan belongs to somebody else', async () => {
  forgetAll();
  changeFlags(memoryOf({ userId: 'dina' }), { touAccepted: true });
  await enter((await openApp()).store, 'dina');
  await pressText('Sample Group PPO');
  await pageIs('home');
  await act(() => NavigationService.navigate('careLaunchpad', { screen: 'careChecklist' }));
  await screen.findByRole('tab', { name: 'Dina', selected: true });
});

test('who goes to see a doctor has still to go', async () => {
  await open('ada');
  await pressText('Find a doctor');
  expect(navigationRef.getCurrentRoute()?.name).toBe('findCare');
  await act(() => navigationRef.goBack());
  await shown('4 things to do');
});

test('nobody leaves the talks about medicines by a single press', async () => {
  forgetAll();
  const { store, asked } = await openApp();
  await enter(store, 'bea');
  await pageIs('pendingEmailVerification');
  await act(() => NavigationService.navigate('careLaunchpad', { screen: '/careplan' }));
  const optOuts = () => asked.filter(call => call.includes('mtmOptOut'));
  await shown('Earns $5');
  await pressText('Your yearly talk about medicines');
  await pressText('I don’t want this call');
  await pressText('Keep the call');
  expect(optOuts()).toHaveLength(0);
  await pressText('I don’t want this call');
  await pressText('I don’t want the call');
  await shown('Nobody will call you about your medicines this year.');
  await pressText('OK');
  await isGone('Your yearly talk about medicines');
  expect(optOuts()).toHaveLength(1);
});

test.each([
  [{ status: 500 }, 'Try again'],
  [{ spoilt: 'nulls' }, 'Try again'],
  [{ spoilt: 'empty' }, 'Try again'],
] as const)('nothing came, and nobody says that all is done: %j', async (answer, words) => {
  orderMisbehaviour({ operation: 'getCareLaunchTasks', ...answer });
  await open('ada');
  await shown(words);
  expect(screen.queryByText('All done for now')).toBeNull();
});

test('a plan without tasks says so, and leads to no rewards that it doesn’t have', async () => {
  forgetAll();
  await enter((await openApp()).store, 'dina');
  await pressText('Sample Dental');
  await pageIs('home');
  await act(() => NavigationService.navigate('careLaunchpad', { screen: 'careChecklist' }));
  await shown('Nothing to do right now');
  expect(screen.queryByText('Explore my rewards')).toBeNull();
});

test('who may only look at somebody’s plan sees nothing of their health', async () => {
  await open('fay');
  await shown('You can’t see this');
  expect(screen.queryByText('Filter')).toBeNull();
});
