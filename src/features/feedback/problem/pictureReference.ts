import type { AcceptedPicture } from '@/services/member/feedback';
import { referenceOf } from '@/services/member/storedFile';

/** How the picture travels with a report. Whoever files it takes two signs after the seconds: 5 ms are "05", 123 are "12". */
export function pictureReference(picture: AcceptedPicture) {
  const reference = referenceOf(picture);
  const cut = (thousandths: string) => String(Number(thousandths)).padStart(2, '0').slice(0, 2);
  return { ...reference, createdTs: reference.createdTs.replace(/\d{3}$/, cut) };
}
