/*
 * Plays whole appeals through the signed-in app, from the claims list to what the sandbox's plan
 * has received. Each test starts with `openAppeal`, then `write` and `add` fill the form.
 * `orderMisbehaviour` makes a call fail, and `hold` keeps an answer back until the test releases
 * it. `received` reads the plan's side, so a test can tell an appeal that arrived from a screen
 * that merely says so.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { enter } from '@/app/appForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { myAccount } from '@/member/account';
import { type ChosenFile, type FileSource, pickFile } from '@/native/files/pickFile';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { forgetForms } from '@/session/keptForms';
import { signOut } from '@/session/signOut';
import { ask } from '@/slices/flowMiddleware';
import { accountOf } from '../../../../../sandbox/account/books';
import { sentAppeals } from '../../../../../sandbox/members/claims/claimsFor';
import { type DemoMember, members } from '../../../../../sandbox/members/members';
import { memoryOf } from '../../../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../../../sandbox/misbehaviour';

jest.mock('@/native/storage/secureStore', () => jest.requireActual('@/native/storage/secureStoreForTest'));
// Jest has no native modules, so the web build of the same package does the encryption.
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);
// Picks nothing until `add` gives it an answer.
jest.mock('@/native/files/pickFile', () => ({ pickFile: jest.fn() }));
// Everything but `sendEvent` stays real.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  sendEvent: jest.fn(),
}));

const REASON = 'Why should we look at it again?';

// An order without `once` could otherwise reach into the next test.
beforeEach(behaveWell);
// Kept forms outlive their screen, so the words of one test could otherwise appear in the next.
afterEach(() => forgetForms());

const emil = members.find(({ userId }) => userId === 'emil') as DemoMember;

/** The appeals that the plan has received from Emil. */
const received = () => sentAppeals({ member: emil, memory: memoryOf(emil) });

/**
 * Waits for the reason field, so that a test can write at once. The app is returned for its
 * `store` and `hold`.
 */
async function openAppeal() {
  const app = await signIn('emil');
  await act(() => NavigationService.navigate('claims'));
  await pressText('Calvera Imaging Center');
  await pressText('Appeal this claim');
  await screen.findByLabelText(REASON);
  return app;
}

const write = (text: string) => fireEvent.changeText(screen.getByLabelText(REASON), text);

/**
 * `size` can be set apart from the text, which lets a test reach the size limit without a large
 * file: 'knee' counts as 4 bytes unless it is given 999_501.
 */
const fileOf = (name: string, type: string, text: string, size = text.length): ChosenFile => ({
  name,
  type,
  size,
  isPhoto: type.startsWith('image/'),
  address: `file:///${name}`,
  read: async () => btoa(text),
});

async function add(source: FileSource, file: ChosenFile) {
  // Answers for the expected source alone. A button that asks for another one gets undefined, and
  // no file is added.
  jest.mocked(pickFile).mockImplementation(async asked => (asked === source ? file : undefined));
  await pressText(source === 'files' ? 'Choose a document' : 'Choose a photo');
}

test('what somebody wrote is still there when their session has ended, for this claim alone', async () => {
  const { store } = await openAppeal();
  await write('I was called away.');
  await add('gallery', fileOf('knee.jpg', 'image/jpeg', 'knee'));
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  await act(async () => signOut(store.dispatch, 'loginExpired', { endsByItself: true }));
  await enter(store, 'emil');
  await pressText('Keep writing');
  await pressText('Appeal this claim');
  // The text is back but the photo isn't, so the form also has to ask for the files again.
  expect((await screen.findByLabelText(REASON)).props.value).toBe('I was called away.');
  await shown(/^Your words are still here/);
});

test('an appeal that fails keeps all that was written and added, and then arrives once', async () => {
  const { hold } = await openAppeal();
  // With nothing written, the form's own check has to stop this.
  await pressText('Send the appeal');
  await shown('Tell us why you disagree.');

  await write('My doctor called you before.');
  await add('gallery', fileOf('holiday.jpg', 'image/jpeg', 'holiday'));
  await add('gallery', fileOf('knee.jpg', 'image/jpeg', 'knee'));
  // Names are given when a file is added and don't move up. The two photos became 'Attached-file
  // 0' and 'Attached-file 1'. Once the first is gone, the letter is added with one file before it
  // and becomes 'File1'.
  await press(screen.getByLabelText('Remove holiday.jpg'));
  expect(sendEvent).toHaveBeenCalledWith(
    'Claims scenario',
    'remove Attachment',
    ' attachment Attached-file 0',
  );
  // Longer than what a connection buffers before anybody reads it.
  const letter = 'letter '.repeat(60_000);
  // The picker gives no type here, so 'pdf' can only come from the name's ending, in lower case.
  await add('files', fileOf('Letter.PDF', '', letter));

  // A 400 is a clear refusal: the plan must have nothing, and the form must still hold everything
  // for the second try.
  orderMisbehaviour({ operation: 'getSubmitAppeal', status: 400, once: true });
  await pressText('Send the appeal');
  await shown('Your appeal was not sent');
  expect(received()).toEqual([]);

  // With the answer held back, the second press comes while the first sending is still under way.
  const answer = hold('POST /authappeals/submitAppeal');
  const send = screen.getByText('Send the appeal');
  await fireEvent.press(send);
  await fireEvent.press(send);
  await shown(/^On its way: \d+%$/);
  await act(async () => answer());
  await shown(/^We have your appeal.*\d{4}/);
  // `toMatchObject` also compares the length of an array, so a second appeal from the double press
  // would fail here.
  expect(received()).toMatchObject([
    {
      memberDetails: {
        firstName: 'Emil',
        lastName: 'Sample',
        productName: 'DORIZ544',
        contractNumber: 'C1005',
      },
      type: 'Appeal',
      generalComments: 'My doctor called you before.',
      attachmentDetails: [
        { docName: 'Attached-file 1', docType: 'png', encodedContent: btoa('knee') },
        { docName: 'File1', docType: 'pdf', docUrl: '', encodedContent: btoa(letter) },
      ],
    },
  ]);

  // OK leads back to the claims list, and from there the same claim must no longer offer an
  // appeal.
  await pressText('OK');
  await pressText('Calvera Imaging Center');
  await shown('You have appealed this decision.');
  expect(screen.queryByText('Appeal this claim')).toBeNull();
});

test('whoever left while their appeal was sent gets back to it, as long as nobody knows how that ended', async () => {
  const { hold } = await openAppeal();
  await write('I was called away.');
  orderMisbehaviour({ operation: 'getSubmitAppeal', status: 500, once: true });
  const answer = hold('POST /authappeals/submitAppeal');
  await fireEvent.press(screen.getByText('Send the appeal'));
  await press(screen.getByLabelText('Back'));
  await pressText('Leave');
  // The form is gone by now, so the outcome arrives as an alert with a way back.
  await act(async () => answer());
  await shown(/^We don’t know yet whether your appeal has reached us/);
  await pressText('Back to my appeal');
  expect((await screen.findByLabelText(REASON)).props.value).toBe('I was called away.');
  // The failure was ordered once, so this sending gets through and the plan ends up with a single
  // appeal.
  await pressText('Send the appeal');
  await pressText('OK');
  await shown('Calvera Imaging Center');
  expect(received()).toHaveLength(1);
});

test('a member learns why a photo is not taken, and that the plan has their appeal already', async () => {
  await openAppeal();
  // One byte above the limit for photos is refused, and exactly 999_500 is taken.
  await add('gallery', fileOf('knee.jpg', 'image/jpeg', 'knee', 999_501));
  await shown('We can’t take this file');
  await pressText('OK');
  await add('gallery', fileOf('knee.jpg', 'image/jpeg', 'knee', 999_500));
  await shown('knee.jpg');

  await add('files', fileOf('letter.jpg', 'image/jpeg', 'letter'));
  await add('files', fileOf('bill.pdf', '', 'bill'));
  await shown('bill.pdf');
  // Three files are held already, yet the member hears about the size first. The picture was
  // chosen as a document, so the limit follows the kind of file and not the button.
  await add('files', fileOf('scan.jpg', 'image/jpeg', 'scan', 999_501));
  await shown('It is too large. Choose one of up to 1 MB.');
  await pressText('OK');
  await add('files', fileOf('note.pdf', '', 'note'));
  await shown('There is room for 3. Remove a file first.');
  await pressText('OK');

  await write('Again');
  // Without `once` this order stands until the 500 below replaces it.
  orderMisbehaviour({ operation: 'getSubmitAppeal', status: 409 });
  await pressText('Send the appeal');
  await shown(/^We have an appeal for this claim already/);
  expect(screen.queryByText('Your appeal was not sent')).toBeNull();

  await press(screen.getByLabelText('Back'));
  await pressText('Keep writing');
  expect(screen.getByLabelText(REASON).props.value).toBe('Again');

  // It may have arrived before the failure.
  orderMisbehaviour({ operation: 'getSubmitAppeal', status: 500 });
  await pressText('Send the appeal');
  await shown(/^We don’t know yet whether your appeal has reached us/);
});

test('the answer comes by email once the plan has agreed to that, not with the press', async () => {
  const { store } = await openAppeal();
  const isTicked = () =>
    screen.getByRole('checkbox', { name: /^Send me an email/ }).props.accessibilityState.checked;
  // The press only opens the account setting. Coming back without having agreed to anything must
  // leave the box empty.
  await pressText(/^Send me an email/);
  await pressText('Done');
  expect(isTicked()).toBe(false);

  const { preferences } = accountOf(emil);
  for (const preference of preferences) preference.optIn ||= preference.type === 'EOB';
  // The opt-in was changed in the sandbox behind the app's back, so the store has to ask for it
  // again.
  await act(() => ask(store, myAccount.actions.actionOptInRequest({})));
  expect(isTicked()).toBe(true);
});
