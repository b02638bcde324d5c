import { act, screen } from '@testing-library/react-native';
import { signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

beforeEach(behaveWell);

async function open(member: string) {
  await signIn(member);
  act(() => NavigationService.navigate('ageInHub'));
}

const ADVISORS = '1-800-555-0130';

test.each([
  ['ada', /^Sign up by /, /^You turn 65 on/, ADVISORS],
  ['kay', /^Sign up by /, /^You turned 65 on/, '1-800-555-0165'],
  ['carl', 'You have Medicare', null, ADVISORS],
])('%s reads the day that counts first, and whom to call', async (member, title, birthday, number) => {
  await open(member);
  expect(await screen.findByText(title)).toBeOnTheScreen();
  expect(await screen.findByText(number)).toBeOnTheScreen();
  if (birthday) expect(screen.getByText(birthday)).toBeOnTheScreen();
  else expect(screen.queryByText(/Sign up by/)).toBeNull();
});

test('deadline and number stand when the plan’s rules don’t come', async () => {
  orderMisbehaviour({ operation: 'getMedicareAgeInInit', status: 500 });
  await open('ada');
  expect(await screen.findByText(/^Sign up by /)).toBeOnTheScreen();
  expect(await screen.findByText(ADVISORS)).toBeOnTheScreen();
});
