/*
 * Runs the app against the sandbox and talks to the assistant through the screen, as a member
 * would. A test opens the chat, says something and waits for words to appear. Some tests hold back
 * a response and release it later to choose the order of events, or order a failure for one
 * operation. The recorded calls show how many requests went out. Tests that depend on waiting
 * switch to fake timers after signing in and must put the real ones back at the end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { enter, openApp } from '@/app/appForTest';
import { holdClock } from '@/app/clockForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import * as dates from '@/format/formatDate';
import * as announcing from '@/native/speech/announce';
import { NavigationService } from '@/navigation/NavigationService';
import { changeFlags } from '../../../sandbox/members/openPlan';
import { forgetAll, memoryOf } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { ask, openChat, say } from './chatForTest';
import { isGoingOn, resetChatBot } from './conversation/session';
import { chatBot } from './state';

// Phones display documents with native code, which tests lack.
jest.mock('@/components/files/PdfFrame', () => ({ PdfFrame: () => null }));

// Some orders for misbehaviour have no limit of once and would otherwise reach the next test.
beforeEach(behaveWell);

test('a question in the member’s own words gets an answer, which a screen reader hears', async () => {
  holdClock('12-20');
  const announce = jest.spyOn(announcing, 'announce');
  const { asked } = await openChat();
  await say('how much of my deductble is left');
  await shown('how much of my deductble is left');
  await shown(/Paid so far: \$1,125 of \$1,500/);
  expect(screen.queryByText('The assistant is writing')).toBeNull();
  // One question makes one request. Opening the chat goes to another address, so it doesn't count
  // here.
  expect(asked.filter(call => call.includes('/chat/conversation'))).toHaveLength(1);
  // $1,125 of $1,500 is paid, so $375 is left, and the announcement has to begin with that.
  expect(announce).toHaveBeenLastCalledWith(expect.stringMatching(/^\$375 left/));
});

test('of two questions at once each gets its answer, also when the first comes last', async () => {
  const { hold } = await openChat();
  // Only the first response is held: "thanks" waits for its release, while "emergency" is answered
  // at once.
  const answer = hold('POST /chat/conversation');
  await say('thanks');
  await say('emergency');
  await shown(/may be an emergency/);
  // One answer is here, but the other question is still open, so the sign of writing must stay
  // until both are done.
  await shown('The assistant is writing');
  await act(async () => answer());
  await shown(/You’re welcome/);
  await waitFor(() => expect(screen.queryByText('The assistant is writing')).toBeNull());
});

test('a question whose answer is lost can be asked again, and nothing is done twice', async () => {
  const { store } = await openChat();
  // The first attempt ends with a 502, and the repeat gets through.
  orderMisbehaviour({ operation: 'chatBot', status: 502, done: true, once: true });
  await say('emergency');
  await pressText('Ask again');
  await shown(/may be an emergency/);
  const said = chatBot.read(store.getState()).chatConversation.map(({ text }) => text);
  // Asking again must reuse the message that is already in the conversation. Adding it anew would
  // make two.
  expect(said.filter(text => text === 'emergency')).toHaveLength(1);
  expect(screen.queryByText('Ask again')).toBeNull();
});

test('the conversation is still there after a look elsewhere', async () => {
  const { asked, hold } = await openChat();
  const answer = hold('POST /chat/conversation');
  await say('emergency');
  await act(() => NavigationService.replaceWith('home'));
  await act(() => NavigationService.navigate('chatView'));
  // The answer is released only after the member has left and come back, so the open question has
  // to survive the change of page.
  await act(async () => answer());
  await shown(/may be an emergency/);
  expect(screen.getAllByText('emergency')).toHaveLength(1);
  await say('thanks');
  await shown(/You’re welcome/);
  await act(() => NavigationService.replaceWith('home'));
  await act(() => NavigationService.navigate('chatView'));
  await shown(/You’re welcome/);
  expect(screen.queryByText(/trigger/i)).toBeNull();
  // Coming back twice goes on with the same session. A second call here would mean that the
  // conversation had begun again.
  expect(asked.filter(call => call.includes('/chat/initsession'))).toHaveLength(1);
});

test('a half-written question waits for its writer', async () => {
  await openChat();
  await fireEvent.changeText(screen.getByLabelText('Ask a question'), 'What about my');
  await act(() => NavigationService.replaceWith('home'));
  await act(() => NavigationService.navigate('chatView'));
  // The draft must outlast the replaced page and be in the field again on return.
  expect((await screen.findByLabelText('Ask a question')).props.value).toBe('What about my');
});

test('a new message redraws itself only', async () => {
  const { store } = await ask('emergency');
  await shown(/may be an emergency/);
  const before = chatBot.read(store.getState()).chatConversation.map(({ createdAt }) => createdAt);
  // Each drawn message formats its time, so these calls show which messages are drawn. The spy
  // starts after the first answer, which leaves out earlier drawing.
  const drawTime = jest.spyOn(dates, 'formatDate');
  await say('I feel sick');
  await shown(/^Is it sudden/);
  const drawn = drawTime.mock.calls.map(([date]) => Number(date));
  // Without this check the next one would also pass if formatDate were never called.
  expect(drawn.length).toBeGreaterThan(0);
  expect(drawn.filter(time => before.includes(time))).toEqual([]);
});

test('while a form waits, nothing is typed beside it', async () => {
  await ask('send me a summary by email');
  // The field's label changes while a form is open, which is how the test finds it.
  const field = await screen.findByLabelText('Submit or cancel above first');
  await fireEvent(field, 'submitEditing');
  await pressText('Submit');
  // An incomplete form stays open after the error. It takes "Cancel" to get the normal field back.
  await shown(/^Error: Please fill this in/);
  await pressText('Cancel');
  await shown(/What else can I do/);
  expect(screen.getByLabelText('Ask a question')).toBeOnTheScreen();
});

test('the older conversation knows words and links only', async () => {
  await signIn('emil');
  // The container picks 'frognew' by itself, so the older conversation has to be named in the
  // link.
  await act(() => NavigationService.navigate('chatView', { layout: 'frog', screen: 'chatBot' }));
  await screen.findByLabelText('Ask a question');
  await say('show my id card');
  await shown('Open the page');
  await say('discounts');
  await pressText('Discounts for members');
  // Pressing the link doesn't leave the chat yet: the member is first asked to agree.
  expect(NavigationService.getRouteName()).toBe('chatView');
  await shown('Agree');
});

test('a helper without the right is told so, not asked to try again', async () => {
  // This concerns the questions, not the start of the session, so the chat opens normally and only
  // the request for autopay is refused. Unlike a 502, a 451 offers no repeat.
  orderMisbehaviour({ operation: 'chatBot', status: 451, once: true });
  await ask('turn on autopay', 'fay');
  await shown(/can’t do this for the person you act for/);
  expect(screen.queryByText('Ask again')).toBeNull();
});

// 204 is a successful status without content. With nothing to begin a conversation from, it has to
// be treated like the 500.
test.each([500, 204])('without the assistant (%p) the member can try again', async status => {
  await signIn('ada');
  orderMisbehaviour({ operation: 'chatbotInit', status, once: true });
  await act(() => NavigationService.navigate('chatView'));
  await pressText('Try again');
  await shown(/what can I do for you/);
});

test('a helper who may not ask the assistant is told so', async () => {
  await signIn('fay');
  // Without a limit of once, a silent repeat would be refused as well and couldn't hide the
  // message.
  orderMisbehaviour({ operation: 'chatbotInit', status: 451 });
  await act(() => NavigationService.navigate('chatView'));
  await shown('You can’t see this');
});

test('a spouse who has pressed “Make a payment” reads what there is to pay', async () => {
  forgetAll();
  // The flag is set after forgetAll, which would undo it, and before the app opens, so that it
  // applies from the start.
  changeFlags(memoryOf({ userId: 'dina' }), { touAccepted: true });
  await enter((await openApp()).store, 'dina');
  await pressText('Sample Group PPO');
  await pressText('Make a payment');
  await shown(/to pay/);
});

test('whoever leaves while the conversation begins, and comes back, is greeted once', async () => {
  const { hold } = await signIn('ada');
  const answer = hold('POST /chat/initsession');
  await act(() => NavigationService.navigate('chatView'));
  // Lets waiting promises run, so that the request for the session is under way before the member
  // leaves.
  await act(async () => {});
  await act(() => NavigationService.replaceWith('home'));
  await act(() => NavigationService.navigate('chatView'));
  await shown(/what can I do for you/);
  // The second visit has been greeted by now. The late answer to the first must not add another
  // greeting.
  await act(async () => answer());
  expect(await screen.findAllByText(/what can I do for you/)).toHaveLength(1);
});

test('a conversation that didn’t begin is not taken for the one before', async () => {
  const { store } = await openChat();
  const { sessionIDValue } = chatBot.read(store.getState());
  orderMisbehaviour({ operation: 'chatbotInit', status: 500, once: true });
  await act(() => resetChatBot(store));
  // A failed start must not leave the old session's id behind, or later questions would seem to
  // belong to a conversation that is over.
  expect(chatBot.read(store.getState()).sessionIDValue).not.toBe(sessionIDValue);
  expect(isGoingOn(store)).toBe(false);
});

test('whoever leaves the conversation by a link from outside comes to its page', async () => {
  const { store } = await signIn('ada');
  jest.useFakeTimers();
  await act(() => NavigationService.navigate('chatView'));
  await shown(/what can I do for you/);
  await act(() => void store.dispatch(chatBot.actions.changeExitAlert(true)));
  // The pages don't open at once. The question before leaving comes first, and after "No" the app
  // must still remember where the link was going.
  await act(() => NavigationService.openPages({ name: 'home' }, { name: 'claims' }));
  await shown('Before you go');
  // More than one "No" can be on the screen, so the last one is taken.
  await press(screen.getAllByText('No').at(-1));
  await act(() => jest.advanceTimersByTimeAsync(4100));
  expect(NavigationService.getRouteName()).toBe('claims');
  jest.useRealTimers();
});

test('who leaves before the answer comes finds nobody writing in the next conversation', async () => {
  const { hold } = await signIn('ada');
  jest.useFakeTimers();
  await act(() => NavigationService.navigate('chatView'));
  await shown(/what can I do for you/);
  // This answer stays back until the next conversation has begun.
  const answer = hold('POST /chat/conversation');
  await say('emergency');
  await shown('The assistant is writing');
  await press(screen.getByLabelText('Back'));
  await press((await screen.findAllByText('No')).at(-1));
  await act(() => jest.advanceTimersByTimeAsync(4100));
  await act(() => NavigationService.navigate('chatView'));
  await shown(/what can I do for you/);
  expect(screen.queryByText('The assistant is writing')).toBeNull();
  // The late answer belongs to the conversation that has ended, so it must not appear in the new
  // one.
  await act(async () => answer());
  expect(screen.queryByText(/may be an emergency/)).toBeNull();
  jest.useRealTimers();
});

test('nobody is asked whether they are still there while a form waits for them', async () => {
  const { asked } = await signIn('ada');
  jest.useFakeTimers();
  await act(() => NavigationService.navigate('chatView'));
  await shown(/what can I do for you/);
  await say('send me a summary by email');
  await shown('Submit');
  // Six minutes is longer than the five after which the assistant would normally ask.
  await act(() => jest.advanceTimersByTimeAsync(6 * 60_000));
  // The one call is the request for the summary. A question about still being there would have
  // added a second.
  expect(asked.filter(call => call.includes('/chat/conversation'))).toHaveLength(1);
  jest.useRealTimers();
});

test('after five quiet minutes the assistant asks, and whoever leaves may take the conversation along', async () => {
  await signIn('ada');
  jest.useFakeTimers();
  await act(() => NavigationService.navigate('chatView'));
  await shown(/what can I do for you/);
  // Four minutes are too few, and the fifth, added below, brings the question. Together the two
  // steps fix the limit.
  await act(() => jest.advanceTimersByTimeAsync(4 * 60_000));
  expect(screen.queryByText('Are you still there?')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  await shown('Are you still there?');
  // If the assistant doesn't ask for feedback, the app does.
  orderMisbehaviour({ operation: 'chatBot', status: 502, once: true });
  await pressText('No');
  await press(await screen.findByLabelText('Yes, this helped'));
  await shown('Thank you for telling me.');

  await press(screen.getByLabelText('Back'));
  await shown('Before you go');
  await press(screen.getAllByText('Yes').at(-1));
  // After 3.9 seconds the transcript isn't there yet, and 0.2 seconds later it is, so the change
  // of page falls between 3.9 and 4.1 seconds. The other tests wait 4.1 seconds for the same
  // reason.
  await act(() => jest.advanceTimersByTimeAsync(3900));
  expect(screen.queryByText('Your conversation')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(200));
  await shown('Your conversation');
  await press(screen.getByLabelText('Back'));
  // Back from the transcript leads home, not into the conversation that has ended.
  expect(NavigationService.getRouteName()).toBe('home');
  jest.useRealTimers();
});
