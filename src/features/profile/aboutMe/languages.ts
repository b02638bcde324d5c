import type { SpokenLanguage } from '@/services/member/aboutMember';
import type { MemberFlags } from '@/services/member/configuration';

const ALL_LANGUAGES = [
  'ARABIC',
  'CHINESE',
  'CORSICAN',
  'CREE',
  'ENGLISH',
  'FRENCH',
  'GERMAN',
  'GREEK',
  'GUJARATI',
  'HAITIAN',
  'HINDI',
  'ITALIAN',
  'JAPANESE',
  'KOREAN',
  'POLISH',
  'PORTUGUESE',
  'RUSSIAN',
  'SPANISH',
  'TAGALOG',
  'URDU',
  'VIETNAMESE',
  'OTHER',
  'PREFER NOT TO SAY',
] as const;
export type ContactLanguage = (typeof ALL_LANGUAGES)[number];

interface Situation {
  flags: MemberFlags;
  segment?: string;
  tenantId?: string;
  isCaregiver: boolean;
}

/** The languages in which the plan can speak to members. Some plans have many, others only two. */
export function languagesFor({
  flags,
  segment,
  tenantId,
  isCaregiver,
}: Situation): readonly ContactLanguage[] {
  const isOfGroup = flags.isGroup && (!flags.isStateGroup || flags.isStateGroupSubset);
  const isOwn = flags.isSubscriber && (segment === 'Individual Under 65' || isOfGroup);
  const hasAll = !flags.medicare && tenantId?.toLowerCase() !== 'pellar' && (isCaregiver || isOwn);
  return hasAll ? ALL_LANGUAGES : ['ENGLISH', 'SPANISH'];
}

/** The languages for calls and for letters that the plan has stored. */
export function languagesIn(known: readonly SpokenLanguage[]) {
  const languageOf = (wanted: string) =>
    known.find(({ type }) => type?.toLowerCase() === wanted)?.value?.toUpperCase() ?? '';
  return { spoken: languageOf('preferencespoken'), written: languageOf('preferencewritten') };
}
