import { act, screen, waitFor } from '@testing-library/react-native';
import type { Store } from 'redux';
import { press, shown, signIn } from '@/app/signedInForTest';
import { myCareTeam } from '@/care/state';
import { myAccount } from '@/member/account';
import { readPosition } from '@/native/device/position';
import { NavigationService } from '@/navigation/NavigationService';
import type { MatchedProvider } from '@/services/member/doctorMatch';
import { ask } from '@/slices/flowMiddleware';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { careTeam } from '../../../sandbox/texts/en/careTeam';
import { doctorMatch as texts } from '../../../sandbox/texts/en/doctorMatch';
import { judge } from './results/judge';
import { pdm } from './state';

jest.mock('@/native/device/position', () => ({ readPosition: jest.fn(async () => 'denied') }));

beforeEach(behaveWell);

const next = async () => press(await shown('Next'));

/** Chooses the device's position as the place of the search. */
const searchAt = ({ dispatch }: Store, position: { latitude: number; longitude: number }) =>
  act(() => {
    const address = `${position.latitude},${position.longitude}`;
    dispatch(myCareTeam.actions.changeCurrentLocation(position));
    dispatch(
      myCareTeam.actions.actionChangeSelectedLocation({ address, selectedLocation: 'currentLocation' }),
    );
  });

/** Answers all five questions, with wishes in the last three. */
async function askForSpanishWoman(member = 'ada') {
  const app = await signIn(member);
  await act(() => NavigationService.navigate('doctorMatch'));
  await press(await shown('A specialist'));
  await press(await screen.findByLabelText(/^Which one/));
  await press(screen.getByText('Orthopedics'));
  await next();
  await shown('Near your home');
  await next();
  await press(await screen.findByLabelText(/^Language/));
  await press(screen.getByText('Spanish'));
  await next();
  await press(await shown('A woman'));
  await next();
  await press(await shown('Open in the evening'));
  await next();
  return app;
}

test('five answers lead to the doctors who fit best, and all others are a few presses away', async () => {
  const { store } = await askForSpanishWoman();
  await shown('Your 3 best matches');
  expect(store.getState()).toMatchObject({
    pdm: {
      doctorMatchRequest: {
        categoryCode: '02',
        subCategoryCode: '020',
        searchRange: 20,
        languageType: 'SPA',
        gender: 'F',
        officeHours: 'evening',
      },
    },
  });
  await press(screen.getByText('See All Matches'));
  const total = Number(/^10 of (\d+)$/.exec(String((await shown(/^10 of/)).props.children))?.[1]);
  expect(total).toBeLessThan(20);
  await press(screen.getByText('View more'));
  await waitFor(() => expect(screen.getAllByText('Fits')).toHaveLength(total));
  expect(screen.queryByText('View more')).toBeNull();
  // The back button returns to the best matches, instead of leaving the search.
  await press(screen.getByLabelText('Back'));
  expect(await shown('Your 3 best matches')).toBeOnTheScreen();
});

test('whoever edits their preferences finds them as they were, and a new search begins without any', async () => {
  const { store } = await askForSpanishWoman();
  await press(await shown('Edit Your Preferences'));
  expect(screen.getByRole('radio', { name: 'A specialist' })).toBeChecked();
  await next();
  await next();
  await screen.findByLabelText(/^Language.* Spanish$/);
  await press(screen.getByLabelText('Back'));
  await press(screen.getByLabelText('Back'));
  await press(screen.getByLabelText('Back'));
  await shown('Your 3 best matches');
  await press(screen.getByText('Start a new search'));
  expect(await screen.findByRole('radio', { name: 'A specialist' })).not.toBeChecked();
  expect(store.getState()).toMatchObject({ pdm: { saveLanguageType: '', saveGenderType: '' } });
});

test.each([[{ status: 500 }], [{ spoilt: 'nulls' as const }], [{ spoilt: 'hollow' as const }]])(
  'matches that end with %o can be asked for again, and are never taken for none',
  async fault => {
    orderMisbehaviour({ operation: 'getMatchResults', once: true, ...fault });
    await askForSpanishWoman();
    await press(await shown('Try again'));
    expect(screen.queryByText(texts.noneTitle)).toBeNull();
    expect(await shown('Your 3 best matches')).toBeOnTheScreen();
  },
);

test('the plan’s own care centers are named to those who look for a specialist and have them', async () => {
  await askForSpanishWoman('ivo');
  await shown('Your 3 best matches');
  expect(screen.getByText(careTeam.specialistBanner, { exact: false })).toBeOnTheScreen();
});

test('the place is the member’s home, wherever they are, until they choose another', async () => {
  const { store } = await signIn('ada');
  const away = { latitude: 38.5, longitude: -75.7 };
  await searchAt(store, away);
  await act(() => NavigationService.navigate('doctorMatch'));
  await press(await shown('A specialist'));
  await next();
  await shown('Near your home');
  await searchAt(store, away);
  await next();
  await shown('Which language should the doctor speak?');
  await press(screen.getByLabelText('Back'));
  await shown('Near where you are');
});

test('a home that is known late does not take the place of the one that the member chose', async () => {
  orderMisbehaviour({ operation: 'getMyAccount', status: 500 });
  const { store } = await signIn('ada');
  await act(() => NavigationService.navigate('doctorMatch'));
  await press(await shown('A specialist'));
  await next();
  jest.mocked(readPosition).mockResolvedValueOnce({ latitude: 38.5, longitude: -75.7 });
  await press(await shown('Where you are'));
  await shown('Near where you are');
  behaveWell();
  await act(() => ask(store, myAccount.actions.actionMyAccountRequest({})));
  expect(screen.getByText('Near where you are')).toBeOnTheScreen();
});

test('a video needs no place: it isn’t asked for, limits nobody, and shows in the comparison', async () => {
  const { store } = await signIn('ada');
  await act(() => NavigationService.navigate('doctorMatch'));
  await press(await shown('Someone for my mental health'));
  await screen.findByLabelText(/^Which one/);
  await next();
  expect(await screen.findByLabelText(/^How far would you go/)).toBeOnTheScreen();
  // Far away from all of the plan's doctors.
  await searchAt(store, { latitude: 21.3, longitude: -157.8 });
  await press(screen.getByText('By video'));
  expect(screen.queryByLabelText(/^How far would you go/)).toBeNull();
  expect(screen.queryByText('Change place')).toBeNull();
  await next();
  await shown('Which language should the doctor speak?');
  await next();
  await press(await shown('A woman'));
  await next();
  await shown('Open in the evening');
  await next();
  await shown('Your 3 best matches');
  expect(pdm.read(store.getState()).doctorMatchRequest).toMatchObject({ isVCO: true, latitude: '' });
  expect(pdm.read(store.getState()).doctorMatchRequest?.searchRange).toBeUndefined();

  for (const compare of screen.getAllByLabelText(/^Compare, /)) await press(compare);
  await press(screen.getByText('Compare 3'));
  await shown('What you asked for');
  expect(screen.getAllByRole('listitem', { name: 'By video' })).toHaveLength(3);
  expect(screen.getByLabelText(/^Gender\.( .+: A woman\.?){3}$/)).toBeOnTheScreen();
  for (const row of ['How you are seen', 'The staff speaks', 'Level 1 provider', 'On your care team'])
    expect(screen.getByText(row)).toBeOnTheScreen();
  expect(screen.getByText(/^We update this every night/)).toBeOnTheScreen();
});

test('whoever names no specialty is told so, and a new search looks within the usual distance', async () => {
  const { store } = await signIn('ada');
  await act(() => NavigationService.navigate('doctorMatch'));
  await press(await shown('A specialist'));
  await screen.findByLabelText(/^Which one/);
  await next();
  await press(await screen.findByLabelText(/^How far would you go/));
  await press(screen.getByText('Within 50 miles'));
  await next();
  await shown('Which language should the doctor speak?');
  await next();
  await shown('Would you rather see a man or a woman?');
  await next();
  await shown('When should the office be open?');
  await next();
  await press(await shown('Choose a specialty'));
  expect(await screen.findByRole('radio', { name: 'A specialist' })).toBeChecked();
  expect(pdm.read(store.getState()).searchRange).toBe(50);
  await press(screen.getByLabelText('Back'));
  await press(await shown('Start a new search'));
  await press(await shown('A primary care doctor'));
  await next();
  expect(await screen.findByLabelText(/^How far would you go.* Within 20 miles$/)).toBeOnTheScreen();
});

const wanted = { isByVideo: true, language: 'Spanish', gender: 'Female', hours: 'Late' } as const;
const byVideo = { associationProgramsList: [{ affiliationAssociationCode: 'vc' }] };

test.each<[string, MatchedProvider, string]>([
  [
    'all',
    { ...byVideo, languageCodes: ['Spanish'], gender: 'F', ratingNumber: 5 },
    '+By video +Speaks Spanish +A woman +Late',
  ],
  [
    'all but the hours',
    { ...byVideo, languageCodes: ['Spanish'], gender: 'F', ratingNumber: 4 },
    '+By video +Speaks Spanish +A woman -Other office hours',
  ],
  [
    'only the hours',
    { languageCodes: ['English'], gender: 'M', ratingNumber: 3 },
    '-In an office -Doesn’t speak Spanish -A man +Late',
  ],
  ['what nobody knows', byVideo, '+By video'],
])('a doctor who fulfils %s', (_what, doctor, told) => {
  const wishes = judge(doctor, wanted, texts).map(({ text, isMet }) => `${isMet ? '+' : '-'}${text}`);
  expect(wishes.join(' ')).toBe(told);
});
