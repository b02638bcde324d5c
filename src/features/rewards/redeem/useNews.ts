import { useContext, useEffect, useEffectEvent } from 'react';
import { ToTop } from '@/navigation/useKeptScroll';

/** Shows what stands at the top of the page as soon as there is some: in large text the button is far below it. */
export function useNews(news: unknown) {
  const toTop = useEffectEvent(useContext(ToTop));
  useEffect(() => {
    if (news) toTop();
  }, [news]);
}
