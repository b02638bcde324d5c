import { useSelector } from 'react-redux';
import { dayOf } from '@/components/calendar/days';
import { formatDate } from '@/format/formatDate';
import { getMemberInfo } from '@/member/memberInfo';
import { useLanguage } from '@/member/useLanguage';
import { medicareWindow } from './medicareWindow';

/** The member's own dates, or those of the person whom they help; and how to write them. */
export function useMedicareWindow() {
  const language = useLanguage();
  const born = useSelector((root: object) => getMemberInfo(root)?.dob);
  const today = dayOf(new Date());
  /** The year only where it is another one. A day and its month stay on one line. */
  const say = (day: string) =>
    (
      formatDate(day, day.slice(0, 4) === today.slice(0, 4) ? 'dayOfYear' : 'long', { language }) ?? ''
    ).replace(' ', '\u00a0');
  return { today, dates: medicareWindow(born, today), say };
}
