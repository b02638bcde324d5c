import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { OutsideApp } from '@/services/member/account';
import { fill } from '@/texts/fill';

/** Texts for when an app started to read the data, and when it stopped. */
export function useAppWords({ startDate, endDate }: OutsideApp) {
  const texts = useTexts('myAccount');
  const language = useLanguage();
  const from = formatDate(startDate, 'long', { language });
  const until = formatDate(endDate, 'long', { language });
  return {
    since: from ? fill(texts.since, { date: from }) : '',
    until: until ? fill(texts.until, { date: until }) : '',
  };
}
