import { visitsOf } from '@/care/provider/marks';
import type { MatchedProvider } from '@/services/member/doctorMatch';
import type { DoctorMatchTexts } from '@/texts/doctorMatch';
import { fill } from '@/texts/fill';
import type { Wish } from '../WishList';

export interface Wanted {
  /** Whoever does something else isn't found. Left out where any doctor of a kind will do. */
  field?: string;
  /** Whoever is farther away isn't found. */
  place: string;
  isByVideo?: boolean;
  /** By its name, as doctors' records have it. */
  language?: string;
  gender: '' | 'Male' | 'Female';
  hours?: string;
}

/** Where the doctor is, or whether they see patients by video, for those who want that. */
function placeOf(doctor: MatchedProvider, { place, isByVideo }: Wanted, texts: DoctorMatchTexts): Wish {
  const isMet = !isByVideo || visitsOf(doctor) !== 'office';
  if (isByVideo) return { text: isMet ? texts.virtualOnlyProviders : texts.physicalLocation, isMet };
  const { distance } = doctor;
  return { text: distance ? fill(texts.away, { miles: distance.toFixed(1) }) : place, isMet };
}

/** Which wishes a doctor fulfils. What nobody knows of them is left out. */
export function judge(doctor: MatchedProvider, wanted: Wanted, texts: DoctorMatchTexts): Wish[] {
  const { languageCodes, gender, ratingNumber } = doctor;
  const { language, hours } = wanted;
  const speaks = language ? languageCodes?.includes(language) : true;
  const isWantedGender = wanted.gender ? gender && gender === wanted.gender.charAt(0) : true;
  // The back end counts how many of five are met, and doesn't say which. The record tells all but the hours.
  const others = 2 + Number(speaks ?? false) + Number(isWantedGender || false);
  const isOpen = ratingNumber === undefined ? undefined : ratingNumber > others;
  return [
    { text: wanted.field ?? doctor.primarySpecialty ?? '', isMet: true },
    placeOf(doctor, wanted, texts),
    ...(language && speaks !== undefined
      ? [{ text: fill(speaks ? texts.speaks : texts.speaksNo, { language }), isMet: speaks }]
      : []),
    ...(wanted.gender && gender
      ? [{ text: gender === 'M' ? texts.man : texts.woman, isMet: Boolean(isWantedGender) }]
      : []),
    ...(hours && isOpen !== undefined ? [{ text: isOpen ? hours : texts.otherHours, isMet: isOpen }] : []),
  ];
}
