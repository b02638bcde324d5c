import type { TabNews } from './otherTabs';

/** Between the app's tabs in one browser. Older ones have none. */
const tabs = 'BroadcastChannel' in globalThis ? new BroadcastChannel('members') : undefined;

export const tellOtherTabs = (news: TabNews, userId: string) => tabs?.postMessage([news, userId]);

export function onOtherTab(news: TabNews, tell: (userId: string) => void) {
  const hear = ({ data: [what, userId] }: MessageEvent<[TabNews, string]>) => {
    if (what === news) tell(userId);
  };
  tabs?.addEventListener('message', hear);
  return () => tabs?.removeEventListener('message', hear);
}
