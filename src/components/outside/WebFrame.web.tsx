import { useEffect, useEffectEvent } from 'react';
import type { WebFrameProps } from './WebFrame';

/** The page may do what pages do, but not take the app's place. */
const ALLOWED = 'allow-scripts allow-same-origin allow-forms allow-popups allow-downloads';

export function WebFrame({ address, title, onLoad, onFail }: WebFrameProps) {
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
      src={address}
      title={title}
      sandbox={ALLOWED}
      referrerPolicy="no-referrer"
      onLoad={onLoad}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 }}
    />
  );
}
