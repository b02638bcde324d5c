import { formatTime } from '@/format/formatTime';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { type Opening, openStatus } from './openStatus';

/** Whether somebody is there now, in words. */
export function useOpenNow(opening?: Opening | null): string | undefined {
  const texts = useTexts('providerSearch');
  const language = useLanguage();
  const status = openStatus(opening, new Date());
  const unbroken = (time: string) => formatTime(time, language).replaceAll(' ', '\u00a0');
  switch (status?.is) {
    case 'openAllDay':
      return texts.openAllDay;
    case 'openUntil':
    case 'opensToday':
      return fill(texts[status.is], { time: unbroken(status.time) });
    case 'closedUntil':
      return fill(texts.closedUntil, {
        day: language === 'es' ? status.day.toLowerCase() : status.day,
        time: unbroken(status.time),
      });
    default:
      return undefined;
  }
}
