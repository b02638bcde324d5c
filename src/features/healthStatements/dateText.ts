import { formatDate } from '@/format/formatDate';
import type { Language } from '@/services/member/session';

/** "03/07/2024" as statements write it: March 07, 2024. A date in other words stays as it came. */
export const dateText = (date: string | null | undefined, language: Language) =>
  date?.includes('/')
    ? (formatDate(date, 'long', { language }) ?? date).replace(/ (\d),/, ' 0$1,')
    : (date ?? '');
