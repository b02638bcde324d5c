import type { AcceptedAttachment } from '@/services/member/compose';
import { referenceOf } from '@/services/member/storedFile';
import { withoutFile } from './attachments';

const bill: AcceptedAttachment = { id: '7', fileName: 'bill.pdf', processedDTTM: '3/5/2024 2:07:09 PM' };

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
