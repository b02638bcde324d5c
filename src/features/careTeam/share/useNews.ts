import { useEffect, useEffectEvent, useState } from 'react';
import { useKeptState } from '@/navigation/useModule';

/**
 * Whether a page was just handed this news by the one that the member comes back from. Its parameters stay with the
 * page, but who comes back from elsewhere has read them.
 */
export function useNews(news: object | string | undefined): boolean {
  const [told, setTold] = useKeptState<typeof news>('news', undefined);
  const [isNew] = useState(news !== undefined && news !== told);
  const note = useEffectEvent(() => {
    if (isNew) setTold(news);
  });
  useEffect(() => note(), []);
  return isNew;
}
