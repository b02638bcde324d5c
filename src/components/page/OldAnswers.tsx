import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { useTexts } from '@/member/texts';
import { MessageBanner } from '../feedback/MessageBanner';

interface Old {
  /** The key of the route on whose page it stands. */
  page?: string;
  askAgain: () => unknown;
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

/** Says on the page that it shows an older answer, because a newer one didn't come. */
export function useOldAnswer(isOld: boolean, askAgain: () => unknown) {
  const page = useContext(NavigationRouteContext)?.key;
  const askNow = useEffectEvent(askAgain);
  useEffect(() => {
    if (!isOld) return;
    const old = { page, askAgain: () => askNow() };
    change([...all, old]);
    return () => change(all.filter(other => other !== old));
  }, [isOld, page]);
}

/** Every page has it at its top. */
export function OldAnswers() {
  const page = useContext(NavigationRouteContext)?.key;
  const { mayBeOld, tryAgain } = useTexts('general');
  const old = useSyncExternalStore(listen, () => all).filter(one => one.page === page);
  if (!page || !old.length) return null;
  const askAgain = () => Promise.all(old.map(one => one.askAgain()));
  return (
    <MessageBanner level="warning" link={{ title: tryAgain, onPress: askAgain }}>
      {mayBeOld}
    </MessageBanner>
  );
}
