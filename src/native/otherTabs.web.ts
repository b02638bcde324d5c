/** Between the app's tabs in one browser. Older ones have none. */
const tabs = 'BroadcastChannel' in globalThis ? new BroadcastChannel('userWhoLeft') : undefined;

export const tellOtherTabs = (userId: string) => tabs?.postMessage(userId);

export function onLeftElsewhere(tell: (userId: string) => void) {
  const hear = ({ data }: MessageEvent) => tell(String(data));
  tabs?.addEventListener('message', hear);
  return () => tabs?.removeEventListener('message', hear);
}
