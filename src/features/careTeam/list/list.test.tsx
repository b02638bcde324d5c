import { act, fireEvent, screen } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { forgetAll } from '../../../../sandbox/memory';
import { behaveWell, type Misbehaviour, orderMisbehaviour } from '../../../../sandbox/misbehaviour';

beforeEach(behaveWell);

async function openAs(member: string, plan: string) {
  forgetAll();
  const { store } = await openApp();
  await enter(store, member);
  await press(await screen.findByText(plan));
}

const openTeam = () => act(() => NavigationService.navigate('careTeam'));

test('members who pay less at some doctors read it once', async () => {
  await openAs('dina', 'Sample Group PPO');
  const terms = await screen.findByLabelText('Terms of use');
  await fireEvent(terms, 'layout', { nativeEvent: { layout: { height: 300 } } });
  await fireEvent(terms, 'contentSizeChange', 300, 200);
  await press(screen.getByRole('checkbox'));
  await press(screen.getByRole('button', { name: 'Agree' }));
  await pageIs('home');
  await openTeam();
  await press(await screen.findByText('Not now'));
  expect(screen.getByText('You pay less at doctors marked as preferred.')).toBeOnTheScreen();
  await press(screen.getByLabelText('Close'));
  expect(screen.queryByText('You pay less at doctors marked as preferred.')).toBeNull();

  // Members who have postponed choosing a doctor aren't asked again when the team reloads.
  await press(screen.getAllByLabelText(/^Remove, /)[0] ?? screen.root);
  await press(screen.getAllByText('Remove').at(-1) ?? screen.root);
  await screen.findByText(/ is off your care team\.$/);
  await press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Not now')).toBeNull();
});

test('a team that the plan’s systems are too slow for is explained, and comes with another try', async () => {
  orderMisbehaviour({ operation: 'getMyCareTeam', status: 504 });
  await signIn('ada');
  await openTeam();
  await screen.findByText(/^Our systems are slow right now/);
  behaveWell();
  await press(screen.getByText('Try again'));
  await screen.findByText('Dr. Nadia Brandt');
});

test.each<[string, Partial<Misbehaviour>, string | RegExp, boolean]>([
  ['was lost on its way', { done: true, status: 504 }, 'Dr. Ruth Okafor is off your care team.', false],
  ['never came to be', { status: 500 }, /^We don’t know yet whether this was changed/, true],
])('a removal whose answer %s is looked up', async (_how, fault, told, isHere) => {
  forgetAll();
  await signIn('ada');
  await openTeam();
  orderMisbehaviour({ operation: 'deleteFavoriteProvider', ...fault });
  await press(await screen.findByLabelText('Remove, Dr. Ruth Okafor'));
  await press(screen.getAllByText('Remove').at(-1) ?? screen.root);
  await screen.findByText(told);
  expect(screen.queryByText('Dr. Ruth Okafor') !== null).toBe(isHere);
});
