import type { TabNews } from './otherTabs';

/** Between the app's tabs in one browser. Older ones have none. */
const tabs = 'BroadcastChannel' in globalThis ? new BroadcastChannel('members') : undefined;

export const tellOtherTabs = (news: TabNews, who: string) => tabs?.postMessage([news, who]);

export function onOtherTab(news: TabNews, tell: (who: string) => void) {
  const hear = ({ data: [what, who] }: MessageEvent<[TabNews, string]>) => {
    if (what === news) tell(who);
  };
  tabs?.addEventListener('message', hear);
  return () => tabs?.removeEventListener('message', hear);
}
