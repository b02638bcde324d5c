/*
 * Joins an app's start and end dates into one line of text in the member's language.
 */
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { OutsideApp } from '@/services/member/account';
import { fill } from '@/texts/fill';

/** Since when an app has read the data, and until when. */
export function useAppDays({ startDate, endDate }: OutsideApp) {
  const texts = useTexts('myAccount');
  const language = useLanguage();
  const from = formatDate(startDate, 'long', { language });
  const until = formatDate(endDate, 'long', { language });
  // A date that formats to nothing is dropped before joining, so an app without an end date gets
  // the first sentence without a trailing space.
  return [from && fill(texts.since, { date: from }), until && fill(texts.until, { date: until })]
    .filter(Boolean)
    .join(' ');
}
