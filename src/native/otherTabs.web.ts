/** Between the app's tabs in one browser. Older ones have none. */
const tabs = 'BroadcastChannel' in globalThis ? new BroadcastChannel('memberWhoLeft') : undefined;

export const tellOtherTabs = (memberWhoLeft: string) => tabs?.postMessage(memberWhoLeft);

export function onLeftElsewhere(tell: (member: string) => void) {
  const hear = ({ data }: MessageEvent) => tell(String(data));
  tabs?.addEventListener('message', hear);
  return () => tabs?.removeEventListener('message', hear);
}
