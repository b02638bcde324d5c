import { NavigationRouteContext } from '@react-navigation/native';
import { isToday } from 'date-fns/isToday';
import { useContext, useEffect, useEffectEvent } from 'react';
import { formatDate } from '@/format/formatDate';
import type { Language } from '@/services/member/session';
import { noteOldAnswer } from './OldAnswers';

/** The time if it was today, or else the date. */
const tellMoment = (moment: Date, language: Language) =>
  formatDate(moment, isToday(moment) ? 'h:mm aa' : 'long', { language });

/** Says on the page that it shows an older answer, because a newer one didn't come. */
export function useOldAnswer(isOld: boolean, askAgain: () => unknown, time?: number) {
  const page = useContext(NavigationRouteContext)?.key;
  const askNow = useEffectEvent(askAgain);
  useEffect(() => {
    if (!isOld) return;
    const since = time && { time, tell: (language: Language) => tellMoment(new Date(time), language) };
    return noteOldAnswer({ page, askAgain: () => askNow(), since: since || undefined });
  }, [isOld, page, time]);
}
