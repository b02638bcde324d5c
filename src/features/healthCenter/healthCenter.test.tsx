import { act, screen, waitFor } from '@testing-library/react-native';
import { press, signIn } from '@/app/signedInForTest';
import { NavigationService, navigationRef } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

beforeEach(behaveWell);

const shown = (text: string | RegExp) => screen.findByText(text);
const pressText = async (text: string | RegExp) => press(await shown(text));
const isGone = (text: string | RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

async function open(member: string, page?: string) {
  const backEnd = await signIn(member);
  act(() => NavigationService.navigate('careLaunchpad', { screen: page }));
  return backEnd;
}

test.each([
  ['ada', ['Hello, Ada', 'Have a check-up', 'Metformin, 500 mg', 'Less stress'], ['Talk with a nurse']],
  ['carl', ['Answer your yearly health questions', 'Talk with a nurse', 'Help at home'], ['Your medicines']],
  ['fay', ['Hello, Fay', 'You can’t see this', 'A nurse will call you'], ['Your medicines', 'See all']],
])('%s sees what comes next for them', async (member, texts, others) => {
  await open(member);
  await shown('Video visits');
  for (const text of texts) expect((await screen.findAllByText(text)).length).toBeGreaterThan(0);
  for (const text of others) await isGone(text);
});

test('what is taken off the checklist has left the first page, too', async () => {
  await open('ada');
  await pressText('Call a pharmacist about your pills');
  await pressText('See all');
  await pressText('Check your blood pressure at home');
  await pressText('Take off my list');
  await shown('3 things to do');
  await press(screen.getByLabelText('Back'));
  await shown('Hello, Ada');
  await shown('Have a check-up');
  expect(screen.queryByText('Check your blood pressure at home')).toBeNull();
});

test('medicines that didn’t come are asked for again', async () => {
  orderMisbehaviour({ operation: 'getActivePrescriptions', status: 500, once: true });
  await open('ada');
  await pressText('Try again');
  await shown('Metformin, 500 mg');
});

test('check-ups are for the one whom the member chooses, and help is a press away', async () => {
  await open('ada', '/healthAndWellness');
  await shown('Cervical cancer screening, every three to five years');
  await pressText('Ada');
  await pressText('Ben');
  await isGone('Cervical cancer screening, every three to five years');
  await pressText('Look after how you feel');
  await pressText('See types of care');
  expect(navigationRef.getCurrentRoute()?.name).toBe('findCare');
});
