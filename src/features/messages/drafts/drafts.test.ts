import type { AcceptedAttachment } from '@/services/member/compose';
import { changedDraft, newDraft, replyDraft } from './drafts';
import { replyOf } from './outgoing';
import type { Written } from './written';

const bill: AcceptedAttachment = { id: '7', fileName: 'bill.pdf', processedDTTM: '3/5/2024 2:07:09 PM' };
const written: Written = {
  subject: 'MRI',
  message: 'Why?',
  files: [bill],
  topic: { gnInkeBusinessId: '3', gnInkeTskTypeName: 'Claim Status', reasonCd: 'MWS9' },
  plan: 'Sample HMO',
  claimNumber: '2024-1',
  member: 'Ada María Sample',
};
const record = { caseId: 'K1', conversationId: 'C1', taskId: 'T1', category: 'Claims', read: 'yes' } as const;

test('a draft keeps what was not chosen anew', () => {
  expect(newDraft(written)).toMatchObject({
    taskid: '3',
    tasktypeid: 'Claim Status',
    memberfirstname: 'Ada',
    memberlastname: 'María',
    status: 'open/close',
  });
  const draft = { ...record, draftid: 'D1', topic: 'Billing', topicid: '5', subject: 'Old', message: 'Old' };
  expect(changedDraft(draft, { ...written, topic: null, subject: '' })).toMatchObject({
    draftid: 'D1',
    topic: 'Billing',
    topicid: '5',
    subject: 'Old',
    message: 'Why?',
  });
});

test('a reply goes to the conversation, also from its draft, which is then the one that is kept', () => {
  const answer = { message: ' Thank you ', files: [bill] };
  const ids = { caseid: 'K1', taskid: 'T1', tasktypeid: 'A1', draftid: 'D1' };
  const draft = { ...record, caseId: '', ...ids };
  for (const answered of [record, draft])
    expect(replyOf(answered, answer)).toMatchObject({ caseId: 'K1', taskId: 'T1', message: 'Thank you' });
  expect(replyDraft(record, answer)).not.toHaveProperty('draftid');
  expect(replyDraft(draft, answer)).toMatchObject({ ...ids, editdraftmode: 'reply' });
});
