import { hasUnfinishedMessage } from './unfinishedMessage';

type Draft = NonNullable<Parameters<typeof hasUnfinishedMessage>[0]['messages']>;

test.each<[string, Draft | undefined, boolean]>([
  ['no message centre', undefined, false],
  ['nothing written', { defaultMember: null, composeMessageData: '', composeSubjectData: '' }, false],
  ['a subject', { composeSubjectData: 'My claim' }, true],
  ['a text taken back', { defaultComposeMessageData: 'Dear plan', composeMessageData: '' }, false],
  ['an untouched draft', { defaultComposeMessageData: 'Dear plan', composeMessageData: 'Dear plan' }, false],
  ['another member', { defaultMember: 'Ada', selectedMember: 'Bea' }, true],
  ['no plan chosen', { defaultPlan: 'HMO', selectedPlan: 'Select' }, false],
  ['another plan', { defaultPlan: 'HMO', selectedPlan: 'Dental' }, true],
  [
    'the same topic, loaded anew',
    { defaultTopic: { gnInkeTskTypeName: 'Claims' }, selectedTopic: { gnInkeTskTypeName: 'Claims' } },
    false,
  ],
  ['a first topic', { defaultTopic: 'Select', selectedTopic: { gnInkeTskTypeName: 'Claims' } }, true],
  ['a file', { savedAttachments: ['bill.pdf'] }, true],
])('%s: unfinished is %3$s', (_name, messages, expected) => {
  expect(hasUnfinishedMessage({ messages })).toBe(expected);
});
