import type { AcceptedPicture } from '@/services/member/feedback';
import { referenceOf } from '@/services/member/storedFile';

/**
 * Refers to the screenshot in a report. The receiving system requires two digits for the milliseconds: 5 ms become
 * "05", and 123 ms "12".
 */
export function pictureReference(picture: AcceptedPicture) {
  const reference = referenceOf(picture);
  const cut = (thousandths: string) => String(Number(thousandths)).padStart(2, '0').slice(0, 2);
  return { ...reference, createdTs: reference.createdTs.replace(/\d{3}$/, cut) };
}
