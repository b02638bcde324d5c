import { useEffect, useEffectEvent, useRef } from 'react';
import { noteActivity } from '@/native/activity.web';
import type { WebFrameProps } from './WebFrame';

/** The page may do what pages do, but not take the app's place. */
const ALLOWED = 'allow-scripts allow-forms allow-popups allow-downloads';

/** A page from the app's own origin could read the member's tokens, so it gets an origin that is nobody's. */
const rightsOf = (address: string) =>
  new URL(address, location.href).origin === location.origin ? ALLOWED : `${ALLOWED} allow-same-origin`;

export function WebFrame({ address, title, onLoad, onFail }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    // The plan's pages tell when somebody uses them, and pages say much else by themselves. Of others only the
    // first press is felt here.
    const hear = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && data === 'in use') noteActivity();
    };
    const feel = () => {
      if (document.activeElement === frame.current) noteActivity();
    };
    addEventListener('message', hear);
    addEventListener('blur', feel);
    return () => {
      removeEventListener('message', hear);
      removeEventListener('blur', feel);
    };
  }, []);
  const fail = useEffectEvent(onFail);
  useEffect(() => {
    // A frame does not tell that its page is out of reach.
    const attempt = new AbortController();
    fetch(address, { mode: 'no-cors', credentials: 'omit', signal: attempt.signal }).catch(() => {
      if (!attempt.signal.aborted) fail();
    });
    return () => attempt.abort();
  }, [address]);
  return (
    <iframe
      ref={frame}
      src={address}
      title={title}
      sandbox={rightsOf(address)}
      referrerPolicy="no-referrer"
      onLoad={onLoad}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 }}
    />
  );
}
