import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { navigationRef } from '@/navigation/NavigationService';
import type { Language } from '@/services/member/session';
import { fill } from '@/texts/fill';
import { MessageBanner } from '../feedback/MessageBanner';
import { useAskAgain } from './useAskAgain';

interface Old {
  /** The key of the route whose page shows it. */
  page?: string;
  askAgain: () => unknown;
  /** When the answer came, if that is known. */
  since?: { time: number; tell: (language: Language) => string | null };
  /** Says that the member's last change was made, which this answer doesn't show yet. */
  changed?: string;
}

let all: readonly Old[] = [];
const listeners = new Set<() => void>();
function change(next: typeof all) {
  all = next;
  for (const listener of listeners) listener();
}
function listen(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The page says that this answer is old until the returned function is called. */
export function noteOldAnswer(old: Old) {
  change([...all, old]);
  return () => change(all.filter(other => other !== old));
}

/**
 * The open page says that the member's last change was made, until the plan's lists show it: `look` resolves to
 * whether they do.
 */
export function noteLateChange(changed: string, look: () => Promise<unknown>) {
  if (!navigationRef.isReady()) return;
  const forget = noteOldAnswer({
    page: navigationRef.getCurrentRoute()?.key,
    changed,
    askAgain: async () => {
      if (await look()) forget();
    },
  });
}

/** For before each change: it may undo the last one, which would then never show. */
export const forgetLateChange = () => change(all.filter(({ changed }) => !changed));

/** Says so at the top of every page. */
export function OldAnswers() {
  const page = useContext(NavigationRouteContext)?.key;
  const language = useLanguage();
  const { mayBeOld, oldSince, showsLater, tryAgain } = useTexts('general');
  const old = useSyncExternalStore(listen, () => all).filter(one => one.page === page);
  const askAgain = () => Promise.all(old.map(one => one.askAgain()));
  const isOld = page !== undefined && old.length > 0;
  const isOnlyLate = old.every(({ changed }) => changed);
  useAskAgain(isOld ? 'failed' : 'shown', askAgain, { always: isOnlyLate });
  if (!isOld) return null;
  if (isOnlyLate)
    return (
      <MessageBanner level="success" title={old[0]?.changed}>
        {showsLater}
      </MessageBanner>
    );
  const [oldest] = old.flatMap(({ since }) => since ?? []).sort((one, other) => one.time - other.time);
  const date = oldest?.tell(language);
  return (
    <MessageBanner level="warning" link={{ title: tryAgain, onPress: askAgain }}>
      {date ? fill(oldSince, { date }) : mayBeOld}
    </MessageBanner>
  );
}
