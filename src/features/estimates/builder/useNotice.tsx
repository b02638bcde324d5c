import { type ComponentProps, useContext, useEffect, useEffectEvent, useState } from 'react';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { ToTop } from '@/navigation/useKeptScroll';

interface News {
  level: 'success' | 'error';
  text: string;
  /** A link to something that the member can do about it. */
  link?: ComponentProps<typeof MessageBanner>['link'];
}

/** Shows a message at the top of the page. Without arguments, removes the last one. */
export type Say = (level?: News['level'], text?: string, link?: News['link']) => void;

/** Scrolls to the top, where it is shown, because the button that was pressed may be far below. */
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

/** The message about the result of the last press. */
export function useNotice() {
  const [news, setNews] = useState<News>();
  const say: Say = (level, text, link) => setNews(level && text ? { level, text, link } : undefined);
  return { say, notice: news ? <Notice news={news} onClose={() => say()} /> : null };
}
