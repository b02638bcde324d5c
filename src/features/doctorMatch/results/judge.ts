import { visitsOf } from '@/care/provider/marks';
import type { MatchedProvider } from '@/services/member/doctorMatch';
import type { DoctorMatchTexts } from '@/texts/doctorMatch';
import { fill } from '@/texts/fill';
import type { Wish } from '../WishList';

export interface Wanted {
  isByVideo?: boolean;
  /** By its name, as doctors' records have it. */
  language?: string;
  gender: '' | 'Male' | 'Female';
  hours?: string;
}

/** Whether they see patients by video, for those who want that. */
function visitOf(doctor: MatchedProvider, texts: DoctorMatchTexts): Wish {
  const isMet = visitsOf(doctor) !== 'office';
  return { text: isMet ? texts.virtualOnlyProviders : texts.physicalLocation, isMet };
}

/**
 * Which wishes a doctor fulfils. What nobody knows of them is left out, and so are their field and their place: who has
 * others isn't found.
 */
export function judge(doctor: MatchedProvider, wanted: Wanted, texts: DoctorMatchTexts): Wish[] {
  const { languageCodes, gender, ratingNumber } = doctor;
  const { language, hours } = wanted;
  const speaks = language ? languageCodes?.includes(language) : true;
  const isWantedGender = wanted.gender ? gender && gender === wanted.gender.charAt(0) : true;
  // The back end counts how many of five are met, and doesn't say which. The record tells all but the hours.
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
