import type { Letter } from '../calls/compose';
import { messages } from '../state';
import { hasUnfinishedMessage } from './unfinishedMessage';

const bill = { id: '7', fileName: 'bill.pdf' };
const card = { id: '8', fileName: 'card.pdf' };
const aboutClaims = () => ({ gnInkeBusinessId: '3', gnInkeTskTypeName: 'Claims' });

test.each<[string, Partial<Letter>, boolean]>([
  ['an untouched message centre', {}, false],
  ['nothing written', { composeMessageData: '', composeSubjectData: '' }, false],
  ['a subject', { composeSubjectData: 'My claim' }, true],
  ['a text taken back', { defaultComposeMessageData: 'Dear plan', composeMessageData: '' }, false],
  ['an untouched draft', { defaultComposeMessageData: 'Dear plan', composeMessageData: 'Dear plan' }, false],
  ['another member', { defaultMember: 'Ada', selectedMember: 'Bea' }, true],
  ['no plan chosen', { defaultPlan: 'HMO', selectedPlan: 'Select' }, false],
  ['another plan', { defaultPlan: 'HMO', selectedPlan: 'Dental' }, true],
  ['the same topic, loaded anew', { defaultTopic: aboutClaims(), selectedTopic: aboutClaims() }, false],
  ['a first topic', { selectedTopic: aboutClaims() }, true],
  ['a file', { savedAttachments: [bill] }, true],
  ['the same file', { defaultSavedAttachments: [bill], savedAttachments: [bill] }, false],
  ['another file in its place', { defaultSavedAttachments: [bill], savedAttachments: [card] }, true],
])('%s: unfinished is %3$s', (_name, letter, expected) => {
  expect(hasUnfinishedMessage({ messages: { ...messages.initialState, ...letter } })).toBe(expected);
});
