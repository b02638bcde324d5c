import type { AcceptedAttachment } from '@/services/member/compose';
import { referenceOf, withoutFile } from '../files/attachments';
import { extractPTagText, textOf } from '../letters/markup';
import { getDayAndTime, getDraftDayAndTime } from '../letters/times';
import { replyOf } from '../sending/outgoing';
import { changedDraft, newDraft, replyDraft } from './drafts';
import type { Written } from './written';

// Tests run in one zone for everybody.
const shown = (utc: string) => getDraftDayAndTime(`${utc}Z`);

test.each([
  ['2024-03-05 14:07:09.123', shown('2024-03-05T19:07:09')],
  ['2024-07-01 09:00:00.000', shown('2024-07-01T13:00:00')],
  ['2024-12-31 23:30:00.000', shown('2025-01-01T04:30:00')],
  ['', ''],
  [undefined, ''],
  ['soon', ''],
])('%p in Eastern time is %p here', (time, own) => {
  expect(getDayAndTime(time)).toBe(own);
});

test('a draft’s time keeps the zone that it tells, and is else the device’s own', () => {
  expect(getDraftDayAndTime('2024-03-05T14:07:09')).toBe('03/05/24 02:07 PM');
  expect(shown('2024-03-05T14:07:09')).toBe(getDraftDayAndTime('2024-03-05T09:07:09-05:00'));
  expect(getDraftDayAndTime(null)).toBe('');
});

test.each([
  ['<p>One</p><p> </p><p>&nbsp;</p><p class="x">Two <b>words</b></p><p>Three</p>', ['One', 'Two words']],
  ['<p class="x">One</p><span>Two</span>', ['Two']],
  ['<p>1 &lt; 2 &amp; &#233;t&#xe9;</p>', ['1 < 2 & été']],
  ['<script>"<p>no</p>"</script><!-- <p>no</p> --><p>Yes<img src=x onerror=alert(1)></p>', ['Yes']],
  ['<p></p>', []],
  ['Plain words', undefined],
])('%s reads %p', (markup, texts) => {
  expect(extractPTagText(markup)).toEqual(texts);
});

test('text without markup stays as it is', () => {
  expect(textOf('3 < 4 and &what; &#99999999;')).toBe('3 < 4 and &what; &#99999999;');
});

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

test('files travel with their own time, under whichever name their id has', () => {
  const reference = {
    createdTs: '2024-03-05 14:07:09.000',
    fileName: 'bill.pdf',
    imageId: '7',
    sourceSystem: 'raze',
  };
  expect(referenceOf(bill)).toEqual(reference);
  expect(referenceOf(referenceOf(bill))).toEqual(reference);
  const other = { id: '8', fileName: 'bill.pdf' };
  expect(withoutFile([referenceOf(bill), other], other)).toEqual([reference]);
});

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
  const draft = { ...record, caseId: '', caseid: 'K1', taskid: 'T1', draftid: 'D1' };
  for (const answered of [record, draft])
    expect(replyOf(answered, answer)).toMatchObject({ caseId: 'K1', taskId: 'T1', message: 'Thank you' });
  expect(replyDraft(record, answer)).not.toHaveProperty('draftid');
  expect(replyDraft(draft, answer)).toMatchObject({ draftid: 'D1', caseid: 'K1', editdraftmode: 'reply' });
});
