import type { MatchedProvider } from '@/services/member/doctorMatch';
import type { DoctorMatchTexts } from '@/texts/doctorMatch';
import { fill } from '@/texts/fill';
import type { Wish } from '../WishList';

export interface Wanted {
  /** The kind of doctor, and the place: whoever doesn't fulfil these isn't found. */
  kind: string;
  place: string;
  /** By its name, as doctors' records have it. */
  language?: string;
  gender: '' | 'Male' | 'Female';
  hours?: string;
}

type Texts = Pick<DoctorMatchTexts, 'away' | 'speaks' | 'speaksNo' | 'man' | 'woman' | 'otherHours'>;

/** Which wishes a doctor fulfils. What nobody knows of them is left out. */
export function judge(doctor: MatchedProvider, wanted: Wanted, texts: Texts): Wish[] {
  const { distance, languageCodes, gender, ratingNumber } = doctor;
  const { language, hours } = wanted;
  const speaks = language ? languageCodes?.includes(language) : true;
  const isWantedGender = wanted.gender ? gender && gender === wanted.gender.charAt(0) : true;
  // The back end counts how many of five are met, and doesn't say which. The record tells all but the hours.
  const others = 2 + Number(speaks ?? false) + Number(isWantedGender || false);
  const isOpen = ratingNumber === undefined ? undefined : ratingNumber > others;
  return [
    { text: wanted.kind, isMet: true },
    { text: distance ? fill(texts.away, { miles: distance.toFixed(1) }) : wanted.place, isMet: true },
    ...(language && speaks !== undefined
      ? [{ text: fill(speaks ? texts.speaks : texts.speaksNo, { language }), isMet: speaks }]
      : []),
    ...(wanted.gender && gender
      ? [{ text: gender === 'M' ? texts.man : texts.woman, isMet: Boolean(isWantedGender) }]
      : []),
    ...(hours && isOpen !== undefined ? [{ text: isOpen ? hours : texts.otherHours, isMet: isOpen }] : []),
  ];
}
