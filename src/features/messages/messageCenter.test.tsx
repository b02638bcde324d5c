/*
 * Plays members' visits to the message centre in the running app, with a sandbox in the plan's
 * place. A test signs in, presses what it finds by its words or label, and then checks the screen,
 * the sandbox's letter box or both. The box is live: what a test changes there is what the app
 * loads next, and what the app sends ends up there. `orderMisbehaviour` makes an operation fail
 * and `hold` keeps an answer back until the test lets it go, so faults and delays must be arranged
 * before the press that meets them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { format } from 'date-fns/format';
import { subDays } from 'date-fns/subDays';
import type { Dispatch } from 'redux';
import { enter, openApp, pageIs } from '@/app/appForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { pushDevice } from '@/features/notifications/state';
import { switchAccount } from '@/member/plan/switchAccount';
import { placeOfLetter } from '@/member/unsavedDraft';
import { pickFile } from '@/native/files/pickFile';
import { NavigationService } from '@/navigation/NavigationService';
import { keepAll } from '@/navigation/unsent';
import { askAndSignOut } from '@/session/askAndSignOut';
import { keepForm } from '@/session/keptForms';
import { signOut } from '@/session/signOut';
import { claimsOf } from '../../../sandbox/members/claims/claimsOf';
import { members } from '../../../sandbox/members/members';
import { changeFlags } from '../../../sandbox/members/openPlan';
import { forgetAll, memoryOf } from '../../../sandbox/memory';
import { letterBoxOf } from '../../../sandbox/messages/letterBox';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { newDraft } from './drafts/drafts';
import { rescueDraft } from './drafts/interrupted';
import { getWritten } from './drafts/written';
import { messages } from './state';

// Jest's Babel plugin lifts these mocks above the imports, so the app's modules already get the
// replacements. For the same reason a factory calls `jest.requireActual` itself and can't use an
// imported name. `pickFile` returns nothing until a test gives it a file.
jest.mock('@/native/files/pickFile', () => ({ pickFile: jest.fn() }));
jest.mock('@/native/storage/secureStore', () => jest.requireActual('@/native/storage/secureStoreForTest'));
// The web variant takes the place of the native module, which Jest can't run.
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);

// Some tests order a fault without `once` and never take it back. It would otherwise last into the
// next test.
beforeEach(behaveWell);

/** Waits like a member who pauses while writing. */
const rest = () => act(() => new Promise(resolve => setTimeout(resolve, 500)));
/**
 * Replaces the whole text of a field and doesn't add to it. The field must already be on the page,
 * because `getByLabelText` throws at once and doesn't wait.
 */
const write = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

/**
 * Returns the box that the sandbox itself uses, so a draft pushed here shows up in the app at its
 * next load. An unknown id throws with that id as its message, which makes a typing error easy to
 * find.
 */
function boxOf(userId: string) {
  const member = members.find(one => one.userId === userId);
  if (!member) throw new Error(userId);
  return letterBoxOf({ member, memory: memoryOf(member) });
}

/**
 * Signs in and goes straight to the message centre. A test that must change the box or order a
 * fault before the first load can't use this: it calls `signIn` and navigates by itself.
 */
async function openMessages(userId: string, params?: object) {
  const app = await signIn(userId);
  await act(() => NavigationService.navigate('messageCenter', params));
  return app;
}

test('a conversation opens from the inbox, is read from then on, and takes one reply', async () => {
  const { hold } = await openMessages('ada');
  await shown('Unread: 2');
  await pressText('Why was my MRI not paid?');
  await pressText('Reply');
  await pressText('Send');
  await shown('Write your message first.');

  await write('Your message', 'Thank you!');
  // The answer is held back so that the second press falls into the time when the first request is
  // still under way.
  const answer = hold('POST /messagecentersvc/replyConversation');
  const send = screen.getByText('Send');
  await fireEvent.press(send);
  await fireEvent.press(send);
  await act(async () => answer());
  await shown('We have your message. Look for the answer in your inbox.');
  await pressText('OK');
  await shown('Unread: 1');
  const letters = boxOf('ada').conversations.flatMap(conversation => conversation.letters);
  // Counts in the sandbox's box and not on the screen, because a reply sent twice would be seen
  // there whatever the page shows.
  expect(letters.filter(({ text }) => text === 'Thank you!')).toHaveLength(1);
});

test('a reply whose answer was lost stands in its conversation, and the same words again are another one', async () => {
  await openMessages('ada');
  await pressText('My card has a stain');
  // With `done`, the sandbox carries the operation out and only then answers with the error. The
  // reply has arrived, but the app can't know that.
  orderMisbehaviour({ operation: 'postReplyConversation', done: true, status: 504, once: true });
  const reply = async () => {
    await pressText('Reply');
    await write('Your message', 'Yes, please.');
    await pressText('Send');
  };
  await reply();
  await shown(/^We don’t know yet whether your message arrived/);
  await press(screen.getByLabelText('Back'));
  await pressText('Leave');
  await shown('Yes, please.');
  // The same words, written afresh, are a second letter. Whatever keeps a repeated sending from
  // arriving twice must therefore not go by the text alone.
  await reply();
  await pressText('OK');
  const letters = boxOf('ada').conversations.flatMap(conversation => conversation.letters);
  expect(letters.filter(({ text }) => text === 'Yes, please.')).toHaveLength(2);
});

test('the letter box opens at the inbox, whichever folder was open last', async () => {
  const { store } = await signIn('ada');
  // The other folder is chosen before the page opens, so it's the opening that has to bring the
  // inbox back.
  await act(() => void store.dispatch(messages.actions.actionSelectedIndexProp(3)));
  await act(() => NavigationService.navigate('messageCenter'));
  await shown('My card has a stain');
  expect(messages.read(store.getState()).conversationsRequest?.convMode).toBe('inbox');
});

test('the plan’s letters stand in their order, with their tables, and with links that open after a notice', async () => {
  await openMessages('ada');
  await pressText('Why was my MRI not paid?');
  await shown('Who writes it');
  const ends = [/^My claim for the MRI/, /^I’m sorry/, 'Here is the letter.', /^Thank you\. Our/];
  const words = screen.getAllByText(/^My claim for the MRI|^I’m sorry|^Here is the letter|^Thank you\. Our/);
  // `getAllByText` returns its finds in the order of the page. Comparing them with the same
  // elements, found one by one in the expected order, proves that the letters stand in that order.
  expect(words).toEqual(ends.map(end => screen.getByText(end)));
  await pressText('this form');
  await shown('You are leaving the app');
});

test('what the plan answers joins the open conversation, which stays read', async () => {
  const { store } = await openMessages('ada');
  await pressText('My card has a stain');
  await shown('Reply');
  const letters = boxOf('ada').conversations.find(
    ({ subject }) => subject === 'My card has a stain',
  )?.letters;
  // Goes into the box behind the app's back. The app learns of it only through the next step,
  // which counts an arrival as a push message would.
  letters?.push({ by: 'plan', time: Date.now(), text: 'The new card is on its way.', files: [] });
  await act(() => void store.dispatch(pushDevice.actions.countArrival()));
  await shown('The new card is on its way.');
  await press(screen.getByLabelText('Back'));
  // Two is what Ada starts with. The new letter would make it three if it counted as unread
  // although its conversation was open when it came.
  await shown('Unread: 2');
});

test('a question about a claim knows its topic, claim and patient, and is kept as a draft when it is refused', async () => {
  const { id, facility = '' } = claimsOf('C1001', 'en')[0]?.record ?? {};
  // These become the page's parameters, as if the member came from a claim: the topic is chosen
  // already, and the claim and the person go along.
  const matter = { topicKey: 'Claim Status', claimNumber: id, person: 'Ben Sample' };
  await openMessages('ada', { screen: 'composeMail', ...matter });
  await press(await screen.findByLabelText('What is it about?, Claim Status'));
  await pressText('Billing and Payments');
  await screen.findByLabelText('What is it about?, Billing and Payments');
  // Another topic must not drop the claim: its facility still stands on the page.
  await shown(new RegExp(facility));
  await pressText('Write your message');
  await write('Subject', 'My bill');
  await write('Your message', 'Do I owe this?');
  await pressText('Check your message');
  // A 400 is a plain refusal, so the app may say that nothing was sent and keep a draft. After a
  // 504, as in the test of the lost answer, it can't say so.
  orderMisbehaviour({ operation: 'sendMessage', status: 400, once: true });
  await pressText('Send');
  await shown('Your message was not sent. We kept it among your drafts.');
  await pressText('OK');
  await pressText('Drafts');
  await pressText('My bill');
  await pressText('Keep writing');
  await pressText('Send');
  await shown('We have your message. Look for the answer in your inbox.');
  await pressText('OK');
  const { conversations, drafts } = boxOf('ada');
  // The draft was sent, so it has to be gone. Only the one that Ada had from the start is left.
  expect(drafts.map(({ subject }) => subject)).toEqual(['Glasses for Ben']);
  // New conversations are added at the end of the box. The person, given as one name, arrives as
  // first and last name.
  expect(conversations.at(-1)).toMatchObject({
    subject: 'My bill',
    topic: { name: 'Billing and Payments' },
    person: { memberfirstname: 'Ben', memberlastname: 'Sample' },
  });
});

test('a draft that was sent in another window leaves a second time only when its writer wants that', async () => {
  await openMessages('ada');
  await pressText('Drafts');
  await pressText('Glasses for Ben');
  await pressText('Keep writing');
  const box = boxOf('ada');
  const before = box.conversations.length;
  // Plays the other window: the draft is gone from the plan, while this page still shows it and
  // offers to send it.
  box.drafts = [];
  await pressText('Send');
  await shown(/^This draft isn’t among your drafts any more/);
  await pressText('Cancel');
  // Cancelling must send nothing, so the count is compared before the question is asked a second
  // time.
  expect(box.conversations).toHaveLength(before);
  await pressText('Send');
  await shown(/^This draft isn’t among your drafts any more/);
  // The page and the question over it both have a “Send”. The last one found is the question's.
  await press(screen.getAllByText('Send').at(-1));
  await shown('We have your message. Look for the answer in your inbox.');
  await pressText('OK');
  // The draft was already gone, so there is none left over to tell the member about.
  expect(screen.queryByText(/its draft is still among your drafts/)).toBeNull();
  expect(box.conversations).toHaveLength(before + 1);
});

test('whoever’s only plan has ended can still ask about it', async () => {
  forgetAll();
  // Uses `enter` on a newly opened app and not `signIn`, because the plan is picked by hand in the
  // next step, here by its member ID.
  await enter((await openApp()).store, 'gus');
  await pressText('Member ID KX1007');
  await pageIs('home');
  await act(() =>
    NavigationService.navigate('messageCenter', { screen: 'composeMail', topicKey: 'Claim Status' }),
  );
  await pressText('Write your message');
  await write('Subject', 'My last bill');
  await write('Your message', 'Is it paid?');
  await pressText('Check your message');
  await pressText('Send');
  await shown('We have your message. Look for the answer in your inbox.');
  await pressText('OK');
  await shown('My last bill');
});

test('whoever could not learn what to write about tries again', async () => {
  // Without `once` the fault lasts until `behaveWell`, so it's still there however often the
  // topics are asked for. It must be lifted before “Try again” is pressed.
  orderMisbehaviour({ operation: 'getMessageTopics', status: 500 });
  await openMessages('ada');
  await pressText('Write a message');
  await shown('Try again');
  behaveWell();
  await pressText('Try again');
  await press(await screen.findByLabelText(/^What is it about/));
  await shown('General Question');
});

// The number tells how often the notice of the end may appear. Both kinds lack a “Reply”, but only
// a closed conversation has ended; a notice never was one to answer, so it says nothing of the
// kind.
test.each([
  ['isClosed', 1],
  ['isNotice', 0],
] as const)(
  'of two letters that take no reply, a conversation says that it has ended: %s',
  async (kind, times) => {
    await signIn('ada');
    // Changes the conversation before the message centre opens, so that the first load already
    // brings the new state.
    Object.assign(boxOf('ada').conversations[0] ?? {}, { [kind]: true });
    await act(() => NavigationService.navigate('messageCenter'));
    await pressText('Why was my MRI not paid?');
    // Waits for the letter itself. Before it has loaded, “Reply” would be missing anyway, and the
    // next check would prove nothing.
    await shown('Who writes it');
    expect(screen.queryByText('Reply')).toBeNull();
    expect(screen.queryAllByText(/^This conversation has ended/)).toHaveLength(times);
  },
);

test('a folder that the last message has left is empty', async () => {
  await openMessages('ada');
  await pressText('Archive');
  await press(await screen.findByLabelText('Options: We have moved'));
  await pressText('Move out of the archive');
  await shown('No messages here');
  await pressText('Drafts');
  await press(await screen.findByLabelText('Options: Glasses for Ben'));
  await pressText('Discard the draft');
  // The words of the menu's entry come back on the button that confirms. The last one found is the
  // button.
  await press(screen.getAllByText('Discard the draft').at(-1));
  await shown('No messages here');
});

test('a folder that the plan refuses in a good answer isn’t told as empty', async () => {
  await signIn('ada');
  // The request itself succeeds and the refusal stands inside the answer, so looking at the status
  // alone would take the folder for an empty one.
  orderMisbehaviour({ operation: 'getConversations', refuses: true });
  await act(() => NavigationService.navigate('messageCenter'));
  await shown('We can’t load this right now');
  expect(screen.queryByText('No messages here')).toBeNull();
});

test('a reply waits for its file, and leaves with it', async () => {
  const { hold } = await openMessages('ada');
  await pressText('My card has a stain');
  await pressText('Reply');
  await write('Your message', 'Look at this stain.');
  const file = {
    name: 'stain.pdf',
    type: '',
    size: 4,
    isPhoto: false,
    address: '',
    read: async () => 'AAAA',
  };
  // Stands for the member's choice, for no dialog can open in a test.
  jest.mocked(pickFile).mockResolvedValue(file);
  // Keeps the upload unfinished while “Send” is pressed. Once the answer is let go, the reply has
  // to leave by itself: the test doesn't press “Send” again.
  const answer = hold('POST /messagecentersvc/addAttachment');
  await pressText('Choose a document');
  await pressText('Send');
  await shown('We’ll continue as soon as your files have arrived.');
  await act(async () => answer());
  await shown('We have your message. Look for the answer in your inbox.');
  await pressText('OK');
  const letters = boxOf('ada').conversations.flatMap(conversation => conversation.letters);
  // The file must be on the same letter as the words. A reply that left too early would have
  // arrived without it.
  expect(letters.find(({ text }) => text === 'Look at this stain.')?.files).toMatchObject([
    { fileName: 'stain.pdf' },
  ]);
});

test('who leaves a message can save it as a draft', async () => {
  await openMessages('ada');
  await pressText('Write a message');
  await press(await screen.findByLabelText(/^What is it about/));
  await pressText('General Question');
  await press(screen.getByLabelText(/Ada Sample$/));
  await pressText(/^Cleo Marguerite/);
  await pressText('Write your message');
  await write('Your message', 'Half a thought');
  // Two steps back: the first goes from the text to the page with topic and person, and the second
  // leaves the message, which brings up the question about a draft.
  await press(screen.getByLabelText('Back'));
  await press(await screen.findByLabelText('Back'));
  await pressText('Save as a draft');
  await shown('Your draft is saved.');
  await pressText('OK');
  expect(boxOf('ada').drafts.at(-1)).toMatchObject({
    message: 'Half a thought',
    topic: 'General Question',
    plantype: 'Sample HMO',
  });
  await pressText('Drafts');
  // The message has no subject, so the folder lists the draft by how it begins.
  await pressText('Half a thought');
  await pressText('Keep writing');
  // The person chosen before must come back with the draft, and not Ada, who was chosen at first.
  await screen.findByLabelText(/Cleo Marguerite Sample-Featherstonehaugh$/);
});

test('a drafted reply leaves once, though its plan takes a while to say that it is still a draft', async () => {
  const { hold } = await signIn('ada');
  const { conversations, drafts } = boxOf('ada');
  // A drafted reply names the conversation that it answers. It's put into the box before the
  // message centre opens, so the app finds it like one saved on an earlier visit.
  const reply = { editdraftmode: 'reply', caseid: conversations[0]?.id, message: 'Thank you!' } as const;
  drafts.push({ draftid: 'D9', time: 0, status: 'open', ...reply });
  await act(() => NavigationService.navigate('messageCenter'));
  await pressText('Drafts');
  await pressText('Thank you!');
  await pressText('Keep writing');
  // Held only now, when the folder has loaded. What it catches is the request that “Send” makes
  // first, to learn whether the draft is still there.
  const answer = hold('POST /messagecentersvc/getConversations');
  await pressText('Send');
  // During that wait the button must be busy, or an impatient second press could send the reply
  // again.
  expect(screen.getByRole('button', { name: 'Send' })).toBeBusy();
  await act(async () => answer());
  await shown('We have your message. Look for the answer in your inbox.');
  await pressText('OK');
  expect(conversations[0]?.letters.filter(({ text }) => text === 'Thank you!')).toHaveLength(1);
});

test('a draft that nobody can send any more is thrown away on its own page, which closes', async () => {
  await signIn('ada');
  const { conversations, drafts } = boxOf('ada');
  // The draft answers a conversation that has ended, which takes no more replies. That leaves
  // throwing it away.
  const reply = {
    editdraftmode: 'reply',
    caseid: conversations.find(({ isClosed }) => isClosed)?.id,
  } as const;
  drafts.push({ draftid: 'D9', time: 0, status: 'open', message: 'And if I change?', ...reply });
  await act(() => NavigationService.navigate('messageCenter'));
  await pressText('Drafts');
  await pressText('And if I change?');
  await pressText('Discard the draft');
  await press(screen.getAllByText('Discard the draft').at(-1));
  // Another draft from the folder shows that the page has closed and the member is back in the
  // list.
  await shown('Glasses for Ben');
  expect(screen.queryByText('And if I change?')).toBeNull();
});

test('whoever has gone on to write is not called back once a conversation is filed away', async () => {
  const { hold } = await openMessages('ada');
  await pressText('My card has a stain');
  // Holds the archiving back, so that the member can close the menu and begin a reply before it's
  // done.
  const answer = hold('PUT /messagecentersvc/archiveConversation');
  await press(await screen.findByLabelText('Options'));
  const archive = await shown('Move to the archive');
  await fireEvent.press(archive);
  await press(screen.getByLabelText('Close'));
  await pressText('Reply');
  await act(async () => answer());
  // The late answer must not close the page that's open by now, or the member would lose the field
  // they are writing in.
  await screen.findByLabelText('Your message');
});

// Three ways in which an answer tells nothing of use. In the last two the reply has been taken
// before the answer goes wrong, so a retry that counted as a new letter would leave two of them.
test.each([
  ['says nothing', { spoilt: 'empty' }],
  ['breaks off', { done: true, broken: true }],
  ['is empty', { done: true, status: 204 }],
] as const)('a reply arrives once, also when its answer %s', async (_how, fault) => {
  await openMessages('ada');
  await pressText('My card has a stain');
  await pressText('Reply');
  await write('Your message', 'A new one, please.');
  orderMisbehaviour({ operation: 'postReplyConversation', ...fault, once: true });
  await pressText('Send');
  await shown('We don’t know yet whether your message arrived. Try again: it can’t arrive twice.');
  // Repeats the same sending. Writing the same words in a new reply would make another letter, as
  // an earlier test shows.
  await pressText('Try again');
  await shown('We have your message. Look for the answer in your inbox.');
  await pressText('OK');
  const letters = boxOf('ada').conversations.flatMap(conversation => conversation.letters);
  expect(letters.filter(({ text }) => text === 'A new one, please.')).toHaveLength(1);
});

test('a draft that is saved again is sent with its new words', async () => {
  await openMessages('ada');
  await pressText('Drafts');
  await pressText('Glasses for Ben');
  await pressText('Keep writing');
  await pressText('Change what you wrote');
  await write('Your message', 'Ben needs sunglasses.');
  await pressText('Check your message');
  await press(await screen.findByLabelText('Back'));
  // Saving works but loading the folder again doesn't. The new words, shown below, must therefore
  // come from what the app has just saved and not from a fresh list.
  orderMisbehaviour({ operation: 'getConversations', status: 500 });
  await pressText('Save as a draft');
  await shown('Your draft is saved.');
  await pressText('OK');
  await pressText('Glasses for Ben');
  await shown('Ben needs sunglasses.');
  // Must come before sending, because sending a draft first asks for the folder, which would still
  // fail.
  behaveWell();
  await pressText('Keep writing');
  await pressText('Send');
  await shown('We have your message. Look for the answer in your inbox.');
  await pressText('OK');
  expect(boxOf('ada').conversations.at(-1)?.letters[0]).toMatchObject({ text: 'Ben needs sunglasses.' });
});

test('the words of a new message are among the drafts once, however suddenly the app has closed', async () => {
  const { store } = await openMessages('ada');
  await pressText('Write a message');
  await press(await screen.findByLabelText(/^What is it about/));
  await pressText('General Question');
  await pressText('Write your message');
  await write('Subject', 'My knee');
  await write('Your message', 'It hurts');
  // The sign-out below comes without a call to `keepAll`, so only what the app has kept by itself
  // during this pause can be rescued.
  await rest();
  await act(async () => signOut(store.dispatch, 'loginExpired', { endsByItself: true }));
  // Another member's visit must not remove anything.
  await enter(store, 'jo');
  await act(async () => signOut(store.dispatch));
  await enter(store, 'ada');
  await shown(/^Your last session ended while you were writing to us/);
  await pressText('Open my drafts');
  await pressText('My knee');
  await shown('It hurts');
  // Ada has come back and her words were looked for again, which must not save them a second time.
  expect(boxOf('ada').drafts.filter(({ subject }) => subject === 'My knee')).toHaveLength(1);
});

// A letter that was only being written can't have arrived, so the app says plainly that it wasn't
// sent. With the flow at `sending` it may have, so the member is told to look in “Sent” first.
// Both end up as drafts.
test.each([
  ['written', null, 'Your message was not sent. We kept it among your drafts.'],
  ['sent', 'sending', /^No answer came, .* Look in “Sent” before you send it again\.$/],
] as const)(
  'a letter that was being %s when its page failed is among the drafts',
  async (_what, flow, words) => {
    const { store } = await signIn('ada');
    // Puts the letter straight into the store, with no page that owns it, as a page that failed
    // would leave it. Opening the message centre has to find it there.
    await act(() => void store.dispatch(messages.actions.actionComposeMessageRequest('Lost and found')));
    await act(() => void store.dispatch(messages.actions.actionChangeComposeFlow(flow)));
    await act(() => NavigationService.navigate('messageCenter'));
    await shown(words);
    await pressText('OK');
    expect(boxOf('ada').drafts.at(-1)).toMatchObject({ message: 'Lost and found' });
  },
);

test('a letter that could be neither sent nor saved behind the member’s back is saved when they return', async () => {
  const { hold } = await openMessages('ada');
  await pressText('Why was my MRI not paid?');
  await pressText('Reply');
  await write('Your message', 'Never lost');
  orderMisbehaviour({ operation: 'postReplyConversation', status: 400, once: true });
  // Both orders hold once: the sending and the first attempt to save fail, and the next attempt to
  // save succeeds. That's the one made when the member comes back.
  orderMisbehaviour({ operation: 'postSaveDraftMessage', status: 400, once: true });
  // Lets the member leave while the sending is still open, so the refusal arrives when the reply's
  // page is gone.
  const answer = hold('POST /messagecentersvc/replyConversation');
  const send = screen.getByText('Send');
  await fireEvent.press(send);
  await press(screen.getByLabelText('Back'));
  await pressText('Leave');
  await act(async () => answer());
  await shown(/^Something went wrong with your message/);
  await pressText('OK');
  await press(screen.getByLabelText('Back'));
  await shown('Your message was not sent. We kept it among your drafts.');
  await pressText('OK');
  expect(boxOf('ada').drafts.at(-1)).toMatchObject({ message: 'Never lost', editdraftmode: 'reply' });
});

test('a message about another plan leaves the first one’s claim and people behind', async () => {
  forgetAll();
  await enter((await openApp()).store, 'dina');
  await pressText('Sample Retiree Plan');
  await pageIs('home');
  const matter = { topicKey: 'Claim Status', claimNumber: '42', person: 'Eli Sample' };
  await act(() => NavigationService.navigate('messageCenter', { screen: 'composeMail', ...matter }));
  await shown('Claim 42');
  await press(screen.getByLabelText(/Sample Retiree Plan$/));
  await pressText('Sample Group PPO');
  // Waits until the other plan is chosen, as the claim may rightly be on the page until then.
  await screen.findByLabelText(/Sample Group PPO$/);
  expect(screen.queryByText('Claim 42')).toBeNull();
  await pressText('Write your message');
  await write('Subject', 'My other plan');
  await write('Your message', 'Is it still running?');
  await pressText('Check your message');
  await pressText('Send');
  await pressText('OK');
  await pressText('My other plan');
  // The letter has to reach the plan chosen last, so its conversation is listed under that plan's
  // name.
  await shown(/^Sample Group PPO/);
});

test('whoever has written nothing goes back to their claim without a question', async () => {
  const { id } = claimsOf('C1001', 'en')[0]?.record ?? {};
  await openMessages('ada', { screen: 'composeMail', topicKey: 'Claim Status', claimNumber: id });
  await pressText('Write your message');
  await press(screen.getByLabelText('Back'));
  await press(await screen.findByLabelText('Back'));
  // Topic and claim came with the page and not from the member, so they don't count as something
  // written. A question about a draft would keep the route from becoming `home`.
  await waitFor(() => expect(NavigationService.getRouteName()).toBe('home'));
});

test('whoever opens another plan while their letter is on its way learns where it is', async () => {
  forgetAll();
  // Has to follow `forgetAll`, because the flag is kept in the sandbox's memory.
  changeFlags(memoryOf({ userId: 'dina' }), { touAccepted: true });
  const { store, hold } = await openApp();
  await enter(store, 'dina');
  await pressText('Sample Dental');
  await pageIs('home');
  await act(() =>
    NavigationService.navigate('messageCenter', { screen: 'composeMail', topicKey: 'Claim Status' }),
  );
  await pressText('Write your message');
  await write('Subject', 'My crown');
  await write('Your message', 'Is it covered?');
  await pressText('Check your message');
  orderMisbehaviour({ operation: 'sendMessage', status: 400, once: true });
  // The refusal ordered above reaches the app only when `answer` is called. By then the other plan
  // is open, which is what this test is about.
  const answer = hold('POST /messagecentersvc/sendMessage');
  await fireEvent.press(await shown('Send'));
  await act(switchAccount);
  await pressText('Sample Group PPO');
  await pressText('Leave');
  await pageIs('home');
  await act(async () => answer());
  await shown(/You’ll find it among your drafts when you open its plan again/);
  await pressText('OK');
  // Nothing has been saved yet. The letter belongs to the plan that was left, and it must not land
  // among the drafts of the one that's open.
  expect(boxOf('dina').drafts.map(({ subject }) => subject)).not.toContain('My crown');
  await act(switchAccount);
  await pressText('Sample Dental');
  await shown(/We kept it among your drafts/);
  await pressText('Open my drafts');
  await shown('My crown');
  // Comparing with an array also checks its length: there's this one draft, saved once.
  expect(boxOf('dina').drafts).toMatchObject([{ subject: 'My crown' }]);
});

test('a letter that another one takes the place of is among the drafts', async () => {
  await openMessages('ada');
  await pressText('Why was my MRI not paid?');
  await pressText('Reply');
  await write('Your message', 'Covered by a notification');
  // Goes to another conversation the way a notification would, without the page of the reply being
  // closed first.
  await act(() => NavigationService.navigate('messageCenter', { caseId: boxOf('ada').conversations[1]?.id }));
  // The first conversation may still lie beneath the new one with a “Reply” of its own. The last
  // one found belongs to the page on top.
  await press((await screen.findAllByText('Reply')).at(-1));
  // It's beginning the second reply that moves the first one to the drafts, for there's room for
  // one unsent letter at a time.
  await shown('You had begun another message. We kept it among your drafts.');
  expect(boxOf('ada').drafts.at(-1)).toMatchObject({
    message: 'Covered by a notification',
    editdraftmode: 'reply',
  });
  await pressText('OK');
});

test.each<[string, (dispatch: Dispatch) => void]>([
  [
    'the session ended',
    dispatch => {
      // Keeps the words at once, before the sign-out, so this test needs no pause after writing.
      // The other way of ending, `askAndSignOut`, has to see to that by itself.
      keepAll();
      signOut(dispatch, 'loginExpired', { endsByItself: true });
    },
  ],
  ['its writer signed out', dispatch => askAndSignOut(dispatch)],
])(
  'a letter that was being written when %s is among the drafts once, and they learn so',
  async (_when, end) => {
    const { store } = await openMessages('ada');
    await pressText('Why was my MRI not paid?');
    await pressText('Reply');
    await write('Your message', 'I was called away');
    await act(async () => end(store.dispatch));
    await enter(store, 'ada');
    await shown(/^Your last session ended while you were writing to us/);
    await pressText('Open my drafts');
    // A draft of a reply is listed under the subject of its conversation, so the same words that
    // opened the conversation now open the draft.
    await pressText('Why was my MRI not paid?');
    await shown('I was called away');
    expect(boxOf('ada').drafts.filter(({ message }) => message === 'I was called away')).toHaveLength(1);
  },
);

test('a letter left by the last session is saved once, however many places look for it', async () => {
  const { store } = await signIn('ada');
  const root = store.getState();
  const draft = newDraft({ ...getWritten(root), message: 'I fell asleep' });
  // Leaves the letter where a session that broke off would have left it. `mayHaveArrived` is
  // false, so it's one that was never sent.
  await keepForm(placeOfLetter(root), { draft, transactionId: '1', mayHaveArrived: false }, root);
  const ends = await act(() => Promise.all([rescueDraft(store), rescueDraft(store)]));
  // Of two searches at the same time, one must take the letter and the other find nothing. Which
  // of them wins is left open, hence the sorting.
  expect(ends.sort()).toEqual(['kept', 'none']);
});

test('a reply whose answer was lost is told as such after a reload, too', async () => {
  const { store } = await openMessages('ada');
  await pressText('My card has a stain');
  await pressText('Reply');
  await write('Your message', 'A new one, please.');
  // Without `once`, so no later attempt can succeed and settle whether the reply arrived.
  orderMisbehaviour({ operation: 'postReplyConversation', status: 500 });
  await pressText('Send');
  await shown(/^We don’t know yet whether your message arrived/);
  await rest();
  await act(async () => signOut(store.dispatch, 'loginExpired', { endsByItself: true }));
  await enter(store, 'ada');
  // The doubt has to be kept along with the words. If only the words came back, the member might
  // send a reply that has arrived already.
  await shown(/Look in “Sent” before you send it again/);
  await pressText('OK');
});

// The older layout has its own page for writing, but its words must be kept and rescued in the
// same way, as a draft of a new message.
test('words for the older message centre are among the drafts, too, when the session has ended', async () => {
  const { store } = await openMessages('ada', { layout: 'frog', screen: 'composeMail' });
  await fireEvent.changeText(await screen.findByLabelText('Your message'), 'I had to run');
  await rest();
  await act(async () => signOut(store.dispatch, 'loginExpired', { endsByItself: true }));
  await enter(store, 'ada');
  await shown(/^Your last session ended while you were writing to us/);
  await pressText('OK');
  expect(boxOf('ada').drafts.at(-1)).toMatchObject({ message: 'I had to run', editdraftmode: 'compose' });
});

test('a message from long ago is found among a thousand', async () => {
  await openMessages('carl');
  await pressText('Filter');
  // The date fields take the digits alone, month first: 5 March 2024 is typed as 03052024.
  const typed = (daysAgo: number) => format(subDays(new Date(), daysAgo), 'MMddyyyy');
  await fireEvent.changeText(await screen.findByLabelText('From'), typed(301));
  await fireEvent.changeText(screen.getByLabelText('To'), typed(299));
  await pressText('Apply');
  // The filter first looks only through the messages loaded so far, and day 300 lies further back.
  // The older ones are fetched on request.
  await shown('Nothing found');
  await pressText('Look through older messages');
  // The range from 301 to 299 days ago covers three days, so one to three hits are right, out of
  // all 1,001 messages.
  await shown(/^Messages: [1-3] of 1,001/);
});

test('the plan’s news is new until somebody has seen it, and can be narrowed to the days that matter', async () => {
  await signIn('carl');
  await screen.findByLabelText('Messages, new messages');
  await pressText('There’s news from your plan');
  await shown('Our phone lines on holidays');
  // The mark goes only after the news has been shown, and no new text tells when, so the test
  // waits for it to vanish.
  await waitFor(() => expect(screen.queryByLabelText('Messages, new messages')).toBeNull());
  await pressText('Filter');
  // January 2020 has no news in the sandbox, so an empty list proves that the filter applies to
  // news as well.
  await fireEvent.changeText(await screen.findByLabelText('From'), '01012020');
  await fireEvent.changeText(screen.getByLabelText('To'), '01312020');
  await pressText('Apply');
  await shown('Nothing found');
  expect(screen.queryByText('Our phone lines on holidays')).toBeNull();
  // Messages open at the letters again.
  await act(() => NavigationService.navigate('messageCenter'));
  await shown(/^Unread:/);
});
