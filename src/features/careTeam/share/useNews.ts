import { useEffect, useEffectEvent, useState } from 'react';
import { useKeptState } from '@/navigation/useModule';

/**
 * Whether the previous page has just passed this news. The parameters stay with the page, so this is false after the
 * member has been elsewhere and returns.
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
