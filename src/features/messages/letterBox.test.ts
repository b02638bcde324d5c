/** @jest-environment node */
import { startBackEnd, tokensOf } from '@/app/backEndForTest';
import { createStore } from '@/app/store';
import { notifications } from '@/features/notifications/state';
import { dashboard } from '@/member/dashboard';
import { UNREAD_MESSAGES } from '@/member/unreadMessages';
import { setRoute } from '@/services/platform';
import { storeAccessTokenForAPI } from '@/session/tokens';
import { resetMember } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';
import { forgetAll } from '../../../sandbox/memory';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';
import { archiveConversation, loadConversations, openFolder } from './conversation/conversationActions';
import { markConversation } from './conversation/readMarks';
import { isUnread, keyOf } from './conversations';
import { closeDraft, isAmongDrafts, saveDraft } from './drafts/draftActions';
import { closedDraft } from './drafts/drafts';
import { messageOf, replyOf } from './drafts/outgoing';
import { getWritten, reopenDraft } from './drafts/written';
import { acceptedFile } from './files/attachments';
import { newMail } from './older/compose/mails';
import { messages } from './state';

const { actions } = messages;

function open(member: string) {
  forgetAll();
  behaveWell();
  setRoute('digital');
  storeAccessTokenForAPI(tokensOf(member));
  const backEnd = startBackEnd();
  const store = createStore(backEnd.send);
  const state = () => messages.read(store.getState());
  const list = () => state().savedConversations.map(({ message }) => message);
  const about = (subject: string) => {
    const found = list().find(record => record.subject === subject);
    if (!found) throw new Error(`No "${subject}" among ${list().map(record => record.subject)}`);
    return found;
  };
  const hasNews = async () => {
    await ask(store, dashboard.actions.actionMessageCenterNotificationRequest(UNREAD_MESSAGES));
    const { messageCenterNotificationSuccess: news } = dashboard.read(store.getState());
    return news !== 'Error' && news?.data.hasUnreadMessages;
  };
  return { ...backEnd, store, state, list, about, hasNews };
}

const MRI = 'Why was my MRI not paid?';

test('a mark is right at once, is taken back when it is refused, and counts the same everywhere', async () => {
  const { store, list, about, hasNews } = open('ada');
  await openFolder(store, 0);
  const unread = () => list().filter(isUnread).length;
  expect([unread(), await hasNews()]).toEqual([2, true]);

  orderMisbehaviour({ operation: 'putUpdateConversation', status: 500 });
  const both = [markConversation(store, about(MRI), true), markConversation(store, about(MRI), false)];
  const last = markConversation(store, about(MRI), true);
  expect(unread()).toBe(1);
  await Promise.all([...both, last]);
  expect(unread()).toBe(2);

  behaveWell();
  for (const record of list()) await markConversation(store, record, true);
  expect([unread(), await hasNews()]).toEqual([0, false]);
  await markConversation(store, about(MRI), false);
  await loadConversations(store);
  expect([unread(), await hasNews()]).toEqual([1, true]);
});

test('a long folder comes page by page, each conversation once, though some leave it meanwhile', async () => {
  const { store, state, list } = open('carl');
  await openFolder(store, 0);
  await loadConversations(store, { more: true });
  for (const record of list().slice(3, 6)) await archiveConversation(store, record, true);
  expect(list()).toHaveLength(17);
  await loadConversations(store, { more: true });
  await loadConversations(store);
  expect(new Set(list().map(keyOf)).size).toBe(27);
  expect(state().conversationsSuccess?.totalListCount).toBe(998);

  await loadConversations(store, { searchText: 'premium is collected (17)' });
  expect(list()).toHaveLength(0);
  await loadConversations(store, { searchText: 'MY PREMIUM COLLECTED? (18)' });
  expect(list()).toHaveLength(1);
});

test('a conversation leaves its folder though the answer to that was lost, and stays when it is refused', async () => {
  const { store, list, about } = open('ada');
  await openFolder(store, 0);
  orderMisbehaviour({ operation: 'putArchiveConversation', status: 504, done: true, once: true });
  expect(await archiveConversation(store, about(MRI), true)).toMatchObject({ ended: 'succeeded' });
  expect(list().map(({ subject }) => subject)).not.toContain(MRI);

  orderMisbehaviour({ operation: 'putArchiveConversation', refuses: true });
  const [refused] = list();
  if (refused) expect(await archiveConversation(store, refused, true)).toMatchObject({ ended: 'failed' });
  expect(list()).toContain(refused);
});

test('a draft is saved, once, though the answer to that was lost', async () => {
  const { store, list } = open('ada');
  orderMisbehaviour({ operation: 'postSaveDraftMessage', status: 504, done: true, once: true });
  expect(await saveDraft(store, { subject: 'My crown', status: 'open' })).toBe(true);
  await openFolder(store, 2);
  expect(list().filter(({ subject }) => subject === 'My crown')).toHaveLength(1);
});

test('the same mail, written again after its answer was lost, arrives once', async () => {
  const { store, list } = open('ada');
  const write = () =>
    ask(
      store,
      actions.actionSendMessageRequest(
        newMail({
          subject: 'My crown',
          message: 'Is it covered?',
          topic: 'A',
          topicId: '1',
          claimNumber: null,
          files: [],
        }),
      ),
    );
  orderMisbehaviour({ operation: 'sendMessage', done: true, status: 504, once: true });
  expect(await write()).toMatchObject({ ended: 'failed', isUnanswered: true });
  expect(await write()).toMatchObject({ ended: 'succeeded' });
  await openFolder(store, 1);
  expect(list().filter(({ subject }) => subject === 'My crown')).toHaveLength(1);
});

test('a late answer stays out of the folder that is open by then', async () => {
  const { store, list, hold } = open('ada');
  const answer = hold('POST /messagecentersvc/getConversations');
  const inbox = openFolder(store, 0);
  await openFolder(store, 3);
  answer();
  await inbox;
  expect(list().map(({ subject }) => subject)).toEqual(['We have moved']);
});

test('a draft with a file is sent, confirmed at once, answered after a moment, and the phone tells of it', async () => {
  const { store, state, list, about } = open('ada');
  await openFolder(store, 2);
  const draft = about('Glasses for Ben');
  store.dispatch(reopenDraft(draft));
  const content = btoa('bill');
  const upload = { content, fileName: 'bill.pdf', fileType: 'pdf' };
  const uploaded = await ask(store, actions.actionAddAttachmentRequest(upload));
  const answer = uploaded.ended === 'succeeded' ? uploaded.answer : null;
  const file = acceptedFile(answer, { readableSize: '4 Bytes' });
  store.dispatch(actions.actionSavedAttachments(file ? [file] : []));

  const sent = await ask(store, actions.actionSendMessageRequest(messageOf(getWritten(store.getState()))));
  expect(sent.ended).toBe('succeeded');
  await ask(store, actions.actionUpdateDraftRequest(closedDraft(draft)));
  // The draft is still open in another window.
  expect(await closeDraft(store, draft)).toBe(true);
  expect(await saveDraft(store, { ...closedDraft(draft), status: 'open' })).toBe(true);
  await loadConversations(store);
  for (const { draftid = '' } of list()) expect(await isAmongDrafts(store, draftid)).toBe(true);
  expect(list()).toHaveLength(1);
  for (const left of list()) await closeDraft(store, left);
  await loadConversations(store);
  expect(list()).toEqual([]);

  await openFolder(store, 0);
  expect(isUnread(about('Glasses for Ben'))).toBe(false);
  const news = async () => {
    await ask(store, notifications.actions.getNotificationRequest({ isCvk: true }));
    return notifications.read(store.getState()).notification?.filter(({ link }) => link?.caseId) ?? [];
  };
  expect(await news()).toEqual([]);
  const later = Date.now() + 60_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  await loadConversations(store);
  expect(isUnread(about('Glasses for Ben'))).toBe(true);
  expect(await news()).toMatchObject([{ link: { name: 'messageCenter', caseId: list()[0]?.caseId } }]);
  clock.mockRestore();

  const imageId = file?.id ?? '';
  const question = { attachmentId: imageId, fileName: 'bill.pdf', sourceSystem: 'RAZE' } as const;
  const fetched = await ask(store, actions.actionGetFileMetadataRequest(question));
  expect(fetched).toMatchObject({ answer: { content, contentInfo: { fileType: 'pdf' } } });
  expect(JSON.stringify(state())).not.toContain(content);

  store.dispatch(resetMember('signOut'));
  expect(state()).toEqual(messages.initialState);
});

test('a reply stands in its conversation, and one that has ended takes none', async () => {
  const { store, about } = open('ada');
  await openFolder(store, 0);
  const answer = { message: 'What <b>now</b>?', files: [] };
  const replyTo = (subject: string) =>
    ask(store, actions.actionReplyConversationRequest(replyOf(about(subject), answer)));
  expect(await replyTo(MRI)).toMatchObject({ ended: 'succeeded' });
  expect(await replyTo('When is my premium collected?')).toMatchObject({ ended: 'failed', failure: 'Error' });
  const { caseId, conversationId, taskId, category } = about(MRI);
  const question = { caseId, conversationId, taskId, category };
  const details = await ask(store, actions.actionGetConversationDetailsRequest(question));
  const [newest] =
    messages.read(store.getState()).conversationDetailsSuccess?.data.threadDetails?.thread?.replies ?? [];
  expect(details.ended).toBe('succeeded');
  expect(newest?.message).toMatchObject({ from: 'Member', message: '<p>What &lt;b>now&lt;/b>?</p>' });
});

test.each([
  [404, '1234', 1],
  [409, '', 1],
  [451, null, 0],
])('the older message centre tells status %d as %p', async (status, failure, reports) => {
  const { store, state, asked } = open('ada');
  orderMisbehaviour({ operation: 'getMessagesParent', status });
  await ask(store, actions.actionMessagesParentRequest({ inbox: true, srtmode: 'desc' }));
  expect(state()).toMatchObject({ messagesParentFetching: false, messagesParentError: failure });
  expect(asked.filter(call => /log/i.test(call))).toHaveLength(reports);
});
