import { NavigationRouteContext } from '@react-navigation/native';
import { isToday } from 'date-fns/isToday';
import { useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { observable } from '@/native/observable';
import type { Language } from '@/services/member/session';
import { fill } from '@/texts/fill';
import { MessageBanner } from '../feedback/MessageBanner';
import { useAskAgain } from './useAskAgain';

interface Old {
  /** The key of the route on whose page it stands. */
  page?: string;
  askAgain: () => unknown;
  since?: number;
}

const all = observable<readonly Old[]>([]);

/** Says on the page that it shows an older answer, because a newer one didn't come. */
export function useOldAnswer(isOld: boolean, askAgain: () => unknown, since?: number) {
  const page = useContext(NavigationRouteContext)?.key;
  const askNow = useEffectEvent(askAgain);
  useEffect(() => {
    if (!isOld) return;
    const old = { page, askAgain: () => askNow(), since };
    all.change([...all.read(), old]);
    return () => all.change(all.read().filter(other => other !== old));
  }, [isOld, page, since]);
}

/** The time of today, else the day. */
const tellMoment = (moment: Date, language: Language) =>
  formatDate(moment, isToday(moment) ? 'h:mm aa' : 'long', { language });

/** Every page has it at its top. */
export function OldAnswers() {
  const page = useContext(NavigationRouteContext)?.key;
  const language = useLanguage();
  const { mayBeOld, oldSince, tryAgain } = useTexts('general');
  const old = useSyncExternalStore(all.subscribe, all.read).filter(one => one.page === page);
  const askAgain = () => Promise.all(old.map(one => one.askAgain()));
  const isOld = page !== undefined && old.length > 0;
  useAskAgain(isOld ? 'failed' : 'shown', askAgain);
  if (!isOld) return null;
  const oldest = Math.min(...old.flatMap(({ since }) => since ?? []));
  const date = Number.isFinite(oldest) && tellMoment(new Date(oldest), language);
  return (
    <MessageBanner level="warning" link={{ title: tryAgain, onPress: askAgain }}>
      {date ? fill(oldSince, { date }) : mayBeOld}
    </MessageBanner>
  );
}
