import { formatDate } from '@/format/formatDate';
import type { Language } from '@/services/member/session';

/** Formats a date such as "03/07/2024" as statements do: March 07, 2024. Other texts stay unchanged. */
export const dateText = (date: string | null | undefined, language: Language) =>
  date?.includes('/')
    ? (formatDate(date, 'long', { language }) ?? date).replace(/ (\d),/, ' 0$1,')
    : (date ?? '');
