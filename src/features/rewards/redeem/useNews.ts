import { useContext, useEffect, useEffectEvent } from 'react';
import { ToTop } from '@/navigation/useKeptScroll';

/** Scrolls to the top when there is a new message there, because with large text the button is far below. */
export function useNews(news: unknown) {
  const toTop = useEffectEvent(useContext(ToTop));
  useEffect(() => {
    if (news) toTop();
  }, [news]);
}
