import { useEffect, useEffectEvent, useRef } from 'react';
import { noteActivity } from '@/native/activity.web';
import type { WebFrameProps } from './WebFrame';

/** The page may do what pages do, but not take the app's place. */
const ALLOWED = 'allow-scripts allow-forms allow-popups allow-downloads';

const NOBODY = 'null';

/** A page from the app's own origin could read the member's tokens, so it gets an origin that is nobody's. */
function originOf(address: string) {
  const { origin } = new URL(address, location.href);
  return origin === location.origin ? NOBODY : origin;
}

export function WebFrame({ address, title, onLoad, onFail, onMessage, greeting }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const pageOrigin = originOf(address);
  const pass = useEffectEvent((origin: string, message: unknown) => {
    if (origin === pageOrigin && typeof message === 'string') onMessage?.(message);
  });
  useEffect(() => {
    // The plan's pages tell when somebody uses them, and pages say much else by themselves. Of others only the
    // first press is felt here.
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      if (data === 'in use') noteActivity();
      else pass(origin, data);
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
  const greet = () => {
    // An origin that is nobody's can't be named.
    const target = pageOrigin === NOBODY ? '*' : pageOrigin;
    if (greeting) frame.current?.contentWindow?.postMessage(greeting, target);
    onLoad();
  };
  return (
    <iframe
      ref={frame}
      src={address}
      title={title}
      sandbox={pageOrigin === NOBODY ? ALLOWED : `${ALLOWED} allow-same-origin`}
      allowFullScreen
      referrerPolicy="no-referrer"
      onLoad={greet}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 }}
    />
  );
}
