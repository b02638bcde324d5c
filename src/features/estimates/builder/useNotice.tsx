import { type ComponentProps, useContext, useEffect, useEffectEvent, useState } from 'react';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { ToTop } from '@/navigation/useKeptScroll';

interface News {
  level: 'success' | 'error';
  text: string;
  /** What the member can do about it at once. */
  link?: ComponentProps<typeof MessageBanner>['link'];
}

/** Without anything to say it takes the last notice away. */
export type Say = (level?: News['level'], text?: string, link?: News['link']) => void;

/** At the top of the page, where the member is brought: what they pressed may lie far below. */
function Notice({ news, onClose }: { news: News; onClose: () => void }) {
  const toTop = useEffectEvent(useContext(ToTop));
  useEffect(() => {
    if (news) toTop();
  }, [news]);
  return (
    <MessageBanner level={news.level} link={news.link} onClose={onClose}>
      {news.text}
    </MessageBanner>
  );
}

/** What became of the last press. */
export function useNotice() {
  const [news, setNews] = useState<News>();
  const say: Say = (level, text, link) => setNews(level && text ? { level, text, link } : undefined);
  return { say, notice: news ? <Notice news={news} onClose={() => say()} /> : null };
}
