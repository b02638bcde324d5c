/*
 * Runs the older message centre inside the whole app, from signing in to what the screen shows.
 * The tests order the sandbox to refuse, delay or drop single operations and then check what the
 * member still sees. Several of them leave a page while its request is under way, because a late
 * answer must not disturb the page the member is on by then.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { pickFile } from '@/native/files/pickFile';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';

// Replaces the device's file picker. A test has to queue a result first, since a bare `jest.fn()`
// returns undefined.
jest.mock('@/native/files/pickFile', () => ({ pickFile: jest.fn() }));

beforeEach(behaveWell);

/**
 * Opens the older layout for a signed-in member. `params` can name a screen to start on, and the
 * returned app gives tests its `asked` and `hold`.
 */
async function openOlder(params?: object) {
  const app = await signIn('ada');
  await act(() => NavigationService.navigate('messageCenter', { layout: 'frog', ...params }));
  return app;
}

test('a thread is read once it is shown, leads to the next one, and can be deleted', async () => {
  await openOlder();
  await shown('2 unread');
  await pressText('Why was my MRI not paid?');
  await shown('Here is the letter.');
  // The first thread in the folder has nothing before it, so there is no button for a previous
  // one.
  expect(screen.queryByText(/Previous/)).toBeNull();
  await pressText(/Next/);
  await shown('Here it is. Keep it with your tax records.');
  // Refuses the first deletion only, so that the same thread can be deleted later in this test.
  orderMisbehaviour({ operation: 'deleteMessage', status: 400, once: true });
  await pressText('Delete');
  await pressText('Delete it');
  await shown('The message was not deleted');
  await pressText('OK');
  // Two threads have been opened by now, which takes the count from 2 to 0.
  await shown('0 unread');
  await pressText('My tax form');
  await pressText('Delete');
  await pressText('Delete it');
  await shown('My card has a stain');
  expect(screen.queryByText('My tax form')).toBeNull();
});

test('a thread whose deletion was not answered is gone where the folder says so', async () => {
  await openOlder();
  await pressText('My card has a stain');
  // The answer is a 504 although the deletion has been carried out. The folder then shows the
  // outcome, and no failure may be reported.
  orderMisbehaviour({ operation: 'deleteMessage', status: 504, done: true, once: true });
  await pressText('Delete');
  await pressText('Delete it');
  await shown('Your messages');
  expect(screen.queryByText('My card has a stain')).toBeNull();
  expect(screen.queryByText('The message was not deleted')).toBeNull();
});

test('whoever goes back while a thread is being deleted stays among their messages', async () => {
  await openOlder();
  await pressText('My card has a stain');
  // The delay leaves time to go back before the refusal arrives.
  orderMisbehaviour({ operation: 'deleteMessage', status: 400, slow: 500, once: true });
  await pressText('Delete');
  await pressText('Delete it');
  await press(screen.getByLabelText('Back'));
  await pressText('OK');
  // Closing the alert must not take the member out of the message centre a second time.
  expect(NavigationService.getRouteName()).toBe('messageCenter');
  await shown('My card has a stain');
});

test('a reply that arrives after its writer has left joins the thread', async () => {
  await openOlder();
  await pressText('My card has a stain');
  await pressText('Reply');
  await fireEvent.changeText(screen.getByLabelText('Your message'), 'It has come, thank you.');
  // The reply is still under way when the member confirms leaving, so its success is handled after
  // the page has gone.
  orderMisbehaviour({ operation: 'replyMessage', slow: 500, once: true });
  await fireEvent.press(await shown('Send'));
  await press(screen.getByLabelText('Back'));
  await pressText('Leave');
  await pressText('OK');
  await shown('It has come, thank you.');
});

test('a message that misses something stays; one that is refused keeps all that was written', async () => {
  const { asked } = await openOlder({ screen: 'composeMail', topicKey: 'Claim Status' });
  await pressText('Send');
  await shown('Give your message a subject.');
  // The missing subject is noticed before anything is sent to the service.
  expect(asked.filter(call => call.includes('sendMessage'))).toEqual([]);
  await fireEvent.changeText(screen.getByLabelText('Subject'), 'My bill');
  await fireEvent.changeText(screen.getByLabelText('Your message'), 'Do I owe this?');
  orderMisbehaviour({ operation: 'sendMessage', status: 400, once: true });
  await pressText('Send');
  await pressText('OK');
  // Nothing is typed again before this second attempt, so it can only succeed if the subject and
  // the text were kept.
  await pressText('Send');
  await shown('Your message is sent');
});

test.each([
  ['a tax form, which has a topic of its own', { taxStatementsScenario: true }, 'Request My 1095-B Tax Form'],
  ['what an earlier version left on the device', {}, 'Claim Status'],
])('a new message knows its topic: %s', async (_case, params, topic) => {
  // Both cases start with a topic on the device. The tax form's own topic is saved in the store
  // and therefore outranks it; without parameters the one on the device is used.
  await AsyncStorage.setItem('topicKey', 'Claim Status');
  await openOlder({ screen: 'composeMail', ...params });
  await screen.findByLabelText(new RegExp(topic));
  await press(screen.getByLabelText('Back'));
  // Going back also removes the stored topic, so it does not turn up in the next message.
  expect(await AsyncStorage.getItem('topicKey')).toBeNull();
});

test('whoever has gone back reads on, though nobody could say what a message can be about', async () => {
  const { hold } = await openOlder();
  orderMisbehaviour({ operation: 'getMessageTopics', status: 400 });
  // Holds the answer back until the member is reading a thread.
  const answer = hold('GET /messagecentersvc/getMessageTopics');
  await pressText('Compose');
  await press(screen.getByLabelText('Back'));
  await pressText('Why was my MRI not paid?');
  // The refusal arrives only now. `useMailTopics` must neither pop the thread nor show its alert.
  await act(async () => answer());
  await shown('Here is the letter.');
});

// Each call of `pick` queues one file for one press of the button. The first upload is refused,
// and the second has to go through and stay listed in the message.
test('a file that did not arrive keeps no other from being attached', async () => {
  const pick = (name: string) =>
    jest.mocked(pickFile).mockResolvedValueOnce({
      name,
      type: '',
      size: 4,
      isPhoto: false,
      address: '',
      read: async () => 'AAAA',
    });
  await openOlder({ screen: 'composeMail' });
  await pressText('Photos and documents');
  orderMisbehaviour({ operation: 'uploadFile', status: 400, once: true });
  pick('lost.pdf');
  await pressText('Attach a document');
  await pressText('OK');
  pick('bill.pdf');
  await pressText('Attach a document');
  await shown('bill.pdf');
  await pressText('Attach to the message');
  await screen.findByLabelText('Your message');
  await shown('bill.pdf');
});

test('an empty message says that all of it is missing', async () => {
  const { asked } = await openOlder({ screen: 'composeMail' });
  await pressText('Send');
  await shown('All fields are required.');
  expect(asked.filter(call => call.includes('sendMessage'))).toEqual([]);
});

test('whose email address is not confirmed can do that before they wait for an answer', async () => {
  await openOlder({ screen: 'composeMail' });
  await shown('Send');
  expect(screen.queryByText('Confirm your email address')).toBeNull();
  // The first member's app is closed before another one is opened for a member with an unconfirmed
  // address.
  await screen.unmount();

  const { store } = await openApp();
  await enter(store, 'bea');
  await pageIs('pendingEmailVerification');
  await act(() => NavigationService.navigate('messageCenter', { layout: 'frog', screen: 'composeMail' }));
  await pressText('Confirm your email address');
  expect(NavigationService.getRouteName()).not.toBe('messageCenter');
});

test('a folder that does not come says so and leads out', async () => {
  // Ordered before the app opens, because the folder is requested as soon as it is shown. Without
  // `once`, a repeated request fails as well.
  orderMisbehaviour({ operation: 'getMessagesParent', status: 500 });
  await openOlder();
  await shown('That didn’t work');
  await pressText('OK');
  expect(NavigationService.getRouteName()).toBe('home');
});
