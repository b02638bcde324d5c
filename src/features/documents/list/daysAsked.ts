import type { DayRange } from '@/components/calendar/days';
import { formatDate } from '@/format/formatDate';

/** Both dates in the back end's format. An open end is an empty text. */
export const daysAsked = ({ from, to }: DayRange) =>
  [from, to].map(day => formatDate(day, 'MM/dd/yyyy') ?? '');
