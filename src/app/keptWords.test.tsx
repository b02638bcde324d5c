/*
 * Writes into forms, ends the session, signs in again and looks for the words. The table `forms`
 * says how to reach each form, `find` walks that way, and `interrupt` puts a sign-out and a
 * sign-in between two walks. The remaining tests cover how words end: discarded, given up, sent or
 * saved, they must be gone, but a session that ends during the sending must not lose them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { writeAddress } from '@/features/profile/contactForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { readForms } from '@/session/keptForms';
import { signOut } from '@/session/signOut';
import { providerNamed } from '../../sandbox/care/providers';
import { entryOf } from '../../sandbox/care/records';
import { behaveWell, orderMisbehaviour } from '../../sandbox/misbehaviour';
import { enter, pageIs } from './appForTest';
import { press, pressText, shown, signIn } from './signedInForTest';

jest.mock('@/native/storage/secureStore', () => jest.requireActual('@/native/storage/secureStoreForTest'));
// Native modules can't run in Jest, so the encryption uses the package's variant for browsers.
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);

// A slow or failing answer ordered by one test must not reach the next.
beforeEach(behaveWell);

interface Form {
  member: string;
  open: () => void;
  /** The presses that lead to the form. */
  way?: readonly (string | RegExp)[];
  /** The same after the next sign-in, if it is shorter. */
  wayBack?: Form['way'];
  field: string | RegExp;
}

const { navigate } = NavigationService;
/**
 * Returns a function, so that the navigation happens when `find` opens the form and not while the
 * table is being built.
 */
const account = (key: string) => () =>
  navigate('myAccount', { screen: 'myAccountDetailPages', data: { key } });
const provider = providerNamed('Dr. Ruth Okafor');
const address = entryOf({ provider, office: provider.offices[0] }, 'en');

/**
 * Kept apart from the table because several tests below use it by name. Its `wayBack` is empty
 * because "Keep writing" leads straight to the form, without choosing the picture again.
 */
const problem: Form = {
  member: 'ada',
  open: () =>
    navigate('feedbackTool', { screen: 'verifyScreenshot', imageData: 'data:image/png;base64,UA==' }),
  way: ['Use this picture'],
  wayBack: [],
  field: 'In your words (optional)',
};

const forms: Record<string, Form> = {
  'a problem report': problem,
  'a report about a doctor': {
    member: 'ada',
    open: () => navigate('feedbackTool', { providerDeatails: { displayName: 'Dr. Clara Winslow' } }),
    field: 'In your words (optional)',
  },
  'an appeal': {
    member: 'emil',
    open: () => navigate('claims'),
    way: [/Calvera Imaging Center/, 'Appeal this claim'],
    wayBack: [],
    field: 'Why should we look at it again?',
  },
  'a caregiver’s invitation': {
    member: 'ada',
    open: () => navigate('caregiver'),
    way: ['Invite a caregiver'],
    wayBack: [],
    field: 'First name',
  },
  'the reason of a visit': {
    member: 'ada',
    open: () => navigate('appointmentScheduling', { address }),
    field: /^What should the office know/,
  },
  'a new number': {
    member: 'ada',
    open: account('contactInformation'),
    way: ['Change: Mobile'],
    field: 'New mobile number',
  },
  'a new address': {
    member: 'ada',
    open: account('contactInformation'),
    way: ['Change address'],
    field: 'Street address',
  },
  'a review': {
    member: 'ada',
    open: () => navigate('providerReviews', { displayName: 'Dr. Ruth Okafor', providerNumber: '2901' }),
    way: ['Rate this provider', 'Yes'],
    wayBack: [],
    field: /^Screen name/,
  },
  'a note about legal papers': {
    member: 'ada',
    open: () => navigate('legalSettings'),
    way: ['Add a document'],
    field: 'Notes',
  },
};

async function find({ open, way = [], field }: Form) {
  await act(open);
  for (const step of way) {
    // Looks again at each call, since the page may still be loading or may have been redrawn. A
    // step can be a button or a link, and the first match is pressed, buttons before links.
    const found = () =>
      (['button', 'link'] as const).flatMap(role => screen.queryAllByRole(role, { name: step }));
    await waitFor(() => expect(found()).not.toEqual([]));
    await press(found()[0]);
  }
  return screen.findByLabelText(field);
}

/** Writes into a form, and goes back to it after the next sign-in. */
async function interrupt(form: Form) {
  const { store } = await signIn(form.member);
  await fireEvent.changeText(await find(form), 'Walter');
  // The session ends as if it had expired, not because the member chose to sign out. This is the
  // case in which the words have to survive.
  await act(async () => signOut(store.dispatch, 'loginExpired', { endsByItself: true }));
  await enter(store, form.member);
  await pageIs('home');
  const goOn = await screen.findByText('Keep writing');
  // An empty `wayBack` means no presses at all, and `??` keeps it. Only a form without one repeats
  // its `way`: for a new number, 'Change: Mobile' is pressed a second time.
  const way = form.wayBack ?? form.way;
  // The second walk reuses `find`, but "Keep writing" takes the place of the link that opened the
  // form at first.
  return find({ ...form, way, open: () => void fireEvent.press(goOn) });
}

test.each(Object.entries(forms))('the next sign-in leads back to %s', async (_name, form) => {
  expect((await interrupt(form)).props.value).toBe('Walter');
});

test('nothing leads back to what was discarded', async () => {
  // Emptying the field discards the words, so going back meets no question, and home no longer
  // offers to continue.
  await fireEvent.changeText(await interrupt(problem), '');
  await act(() => NavigationService.goBack());
  await pageIs('home');
  await waitFor(() => expect(screen.queryByText('Keep writing')).toBeNull());
});

test.each(['given up', 'sent', 'sent while they were elsewhere'])('what was %s is gone', async end => {
  await signIn('ada');
  const words = await find(problem);
  await fireEvent.changeText(words, 'The map is empty');
  await press(screen.getByText('A page doesn’t work'));
  if (end !== 'given up') {
    // With 0 the report arrives while the member is still on the page. With 500 they are gone
    // before the answer. `once` keeps later requests at their normal speed.
    orderMisbehaviour({ operation: 'postFeedbackSmartIT', slow: end === 'sent' ? 0 : 500, once: true });
    // The member doesn't wait for the answer.
    await act(async () => {
      await fireEvent.press(screen.getByText('Send report'));
    });
  }
  if (end === 'sent') await screen.findByText('Thank you for telling us');
  await act(() => NavigationService.goBack());
  // Leaving is confirmed in two of the three cases: when the words were never sent, and when they
  // are still on their way. After a finished report nobody asks.
  if (end === 'given up') await press(await screen.findByText('Leave'));
  if (end === 'sent while they were elsewhere') {
    await press(await screen.findByText('Leave'));
    await screen.findByText('Thank you for telling us');
  }
  await pageIs('home');
  // Walks the full way again, as for a new report. An empty field shows that no draft was put
  // back.
  expect((await find(problem)).props.value).toBe('');
});

test('a saved address leaves nothing to write on', async () => {
  const { store } = await signIn('ada');
  await find(forms['a new address'] as Form);
  await writeAddress();
  await pressText('Save address');
  await shown('Your new address is saved.');
  // Checks the kept forms themselves and not the page, so a leftover draft would show even if no
  // form displayed it.
  expect(await readForms(store.getState())).toEqual([]);
});

test('what was on its way when the session ended is still there', async () => {
  const { store } = await signIn('ada');
  await fireEvent.changeText(await find(problem), 'The map is empty');
  await press(screen.getByText('A page doesn’t work'));
  // The refusal is delayed so that the session ends while the report is under way. `once` spares
  // the requests of the next sign-in.
  orderMisbehaviour({ operation: 'postFeedbackSmartIT', slow: 500, status: 401, once: true });
  await act(async () => {
    await fireEvent.press(screen.getByText('Send report'));
  });
  await act(async () => signOut(store.dispatch, 'loginExpired', { endsByItself: true }));
  await enter(store, 'ada');
  await pageIs('home');
  // Opens the form by its usual way and not through "Keep writing": the words have to be there on
  // either path.
  expect((await find(problem)).props.value).toBe('The map is empty');
});
