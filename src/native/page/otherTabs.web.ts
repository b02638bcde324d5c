import type { TabNews } from './otherTabs';

/** Connects the app's tabs in one browser. Old browsers can't do that. */
const tabs = 'BroadcastChannel' in globalThis ? new BroadcastChannel('members') : undefined;

export const tellOtherTabs = (news: TabNews, who: string) => tabs?.postMessage([news, who]);

export function onOtherTab(news: TabNews, tell: (who: string) => void) {
  const hear = ({ data: [what, who] }: MessageEvent<[TabNews, string]>) => {
    if (what === news) tell(who);
  };
  tabs?.addEventListener('message', hear);
  return () => tabs?.removeEventListener('message', hear);
}
