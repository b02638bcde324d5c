import { useSelector } from 'react-redux';
import { dayOf } from '@/format/dayOf';
import { formatDate } from '@/format/formatDate';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { medicareWindow } from './medicareWindow';

/** The Medicare dates of the member, or of the person whom they help, with functions to format them. */
export function useMedicareWindow() {
  const language = useLanguage();
  const texts = useTexts('ageInData');
  const born = useSelector((root: object) => getMemberInfo(root)?.dob);
  const today = dayOf(new Date());
  /** Includes the year only if it isn't the current one. The day and month stay on the same line. */
  const say = (day: string) =>
    (
      formatDate(day, day.slice(0, 4) === today.slice(0, 4) ? 'dayOfYear' : 'long', { language }) ?? ''
    ).replace(' ', '\u00a0');
  const dates = medicareWindow(born, today);
  /** The due date of tasks for this many months before the birthday. */
  const due = (months: 3 | 6) => {
    const day = dates?.due[months];
    if (!day) return fill(texts.monthsBefore, { count: months });
    return day <= today ? texts.now : fill(texts.by, { day: say(day) });
  };
  return { today, dates, say, due };
}
