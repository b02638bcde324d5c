import { visitsOf } from '@/care/provider/marks';
import type { MatchedProvider } from '@/services/member/doctorMatch';
import type { DoctorMatchTexts } from '@/texts/doctorMatch';
import { fill } from '@/texts/fill';
import type { Wish } from '../WishList';

export interface Wanted {
  isByVideo?: boolean;
  /** The name of the language as doctors' records spell it. */
  language?: string;
  gender: '' | 'Male' | 'Female';
  hours?: string;
}

/** Whether the doctor sees patients by video, if the member wants that. */
function visitOf(doctor: MatchedProvider, texts: DoctorMatchTexts): Wish {
  const isMet = visitsOf(doctor) !== 'office';
  return { text: isMet ? texts.virtualOnlyProviders : texts.physicalLocation, isMet };
}

/**
 * The member's wishes, and whether a doctor meets them. Wishes about which nothing is known are left out. So are the
 * specialty and the place, because all results match these.
 */
export function judge(doctor: MatchedProvider, wanted: Wanted, texts: DoctorMatchTexts): Wish[] {
  const { languageCodes, gender, ratingNumber } = doctor;
  const { language, hours } = wanted;
  const speaks = language ? languageCodes?.includes(language) : true;
  const isWantedGender = wanted.gender ? gender && gender === wanted.gender.charAt(0) : true;
  // The back end only sends how many of the five wishes are met, not which. The doctor's record covers all except the
  // office hours, so these can be worked out.
  const others = 2 + Number(speaks ?? false) + Number(isWantedGender || false);
  const isOpen = ratingNumber === undefined ? undefined : ratingNumber > others;
  return [
    ...(wanted.isByVideo ? [visitOf(doctor, texts)] : []),
    ...(language && speaks !== undefined
      ? [{ text: fill(speaks ? texts.speaks : texts.speaksNo, { language }), isMet: speaks }]
      : []),
    ...(wanted.gender && gender
      ? [{ text: gender === 'M' ? texts.man : texts.woman, isMet: Boolean(isWantedGender) }]
      : []),
    ...(hours && isOpen !== undefined ? [{ text: isOpen ? hours : texts.otherHours, isMet: isOpen }] : []),
  ];
}
