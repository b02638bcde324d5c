/*
 * Checks how a list of conversations takes in a page, keeps drafts apart and carries read marks.
 * Entries are built from strings, one per character, and results are joined back into a string, so
 * a table row reads as held list, requested range, page, total and expected list. The records get
 * no createtimestamp unless a test adds one, so two with the same letter count as unchanged.
 */
import type { ConversationEntry, ConversationRecord } from '@/services/member/messages';
import { isUnread, nextRange, type Range, withPage, withReadMark } from './conversations';

const record = (id: string, more: Partial<ConversationRecord> = {}): ConversationRecord => ({
  caseId: id,
  conversationId: `C${id}`,
  taskId: `T${id}`,
  category: 'Claims',
  read: 'No',
  ...more,
});
/**
 * Each entry holds its mark twice, in the message and in its thread, because marking has to change
 * both.
 */
const list = (ids: string): ConversationEntry[] =>
  ids.split('').map(id => ({ message: record(id), threadDetails: { thread: { message: { read: 'No' } } } }));
const idsOf = (entries: readonly ConversationEntry[]) =>
  entries.map(({ message }) => message.caseId).join('');

/**
 * Take the row with 'gabc': its last unchanged conversation is c, at place 2 of the held list, so
 * d to h are kept below the page. g is already on the page and is not repeated, which gives
 * 'gabcdefh'.
 */
const pages: [what: string, held: string, range: Range, page: string, total: number, shown: string][] = [
  ['a first page', '', [0, 3], 'abcd', 9, 'abcd'],
  ['the next one', 'abcd', [4, 7], 'efgh', 9, 'abcdefgh'],
  ['a page that begins again with the last one, after news', 'abcd', [4, 7], 'defg', 10, 'abcdefg'],
  ['the page after that', 'abcdefg', [7, 10], 'ghij', 10, 'abcdefghij'],
  ['news above what was loaded', 'abcdefgh', [0, 3], 'nabc', 9, 'nabcdefgh'],
  ['a conversation that has left the folder', 'abcdefgh', [0, 3], 'acde', 8, 'acdefgh'],
  ['more news than a page holds: the list begins anew', 'abcdefgh', [0, 3], 'nopq', 20, 'nopq'],
  ['the whole folder', 'abcdefgh', [0, 3], 'ab', 2, 'ab'],
  ['a folder whose last one has left', 'abcde', [0, 3], 'abcd', 4, 'abcd'],
  ['an older conversation that was answered', 'abcdefgh', [0, 3], 'gabc', 8, 'gabcdefh'],
  ['a page that holds one twice', '', [0, 3], 'aabc', 9, 'abc'],
];

test.each(pages)('%s', (_what, held, range, page, totalListCount, shown) => {
  expect(idsOf(withPage(list(held), range, { conversations: list(page), totalListCount }))).toBe(shown);
});

test('where new letters have brought up all that a page holds, the list begins anew', () => {
  // The new createtimestamp makes each of the four differ from the one held under the same key. No
  // place in the old list is known then, so nothing of it is kept below the page.
  const answered = list('hgfe').map(({ message }) => ({ message: { ...message, createtimestamp: 'now' } }));
  const page = { conversations: answered, totalListCount: 9 };
  expect(idsOf(withPage(list('abcdefghi'), [0, 3], page))).toBe('hgfe');
});

test('an answer without a list empties the folder, and breaks nothing', () => {
  for (const answer of [undefined, null, {}, { conversations: null as never }])
    expect(withPage(list('ab'), [0, 9], answer)).toEqual([]);
  expect(nextRange(list('abcdefghij'))).toEqual([10, 19]);
});

test('drafts are told apart, though none of them belongs to a case yet', () => {
  // keyOf looks at draftid first. With a shared key, the Map in withPage would keep only one of
  // the two.
  const drafts = ['1', '2'].map(draftid => ({ message: record('', { conversationId: '', draftid }) }));
  const page = { conversations: drafts, totalListCount: 2 };
  expect(withPage(drafts, [0, 9], page)).toHaveLength(2);
});

test('a mark is written as the back end writes it, also where the thread repeats it', () => {
  const notice = { message: record('n', { category: 'Notification', read: false }) };
  const marked = withReadMark([...list('ab'), notice], record('a'), true);
  // The marked one gets the text form, the second stays as it was, and the notice keeps its
  // boolean.
  expect(marked.map(({ message }) => message.read)).toEqual(['yes', 'No', false]);
  expect(marked[0]?.threadDetails?.thread?.message?.read).toBe('yes');
  expect(withReadMark([notice], notice.message, true)[0]?.message.read).toBe(true);
  expect([true, 'Yes', 'yes', false, 'No', 'no'].map(read => isUnread({ read: read as never }))).toEqual([
    ...[false, false, false],
    ...[true, true, true],
  ]);
});
