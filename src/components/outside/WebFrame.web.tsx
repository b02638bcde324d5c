import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { serverAddress } from '@/native/device/serverAddress.web';
import { noteActivity } from '@/native/input/activity.web';
import { login } from '@/session/login';
import type { WebFrameProps } from './WebFrame';

/** The page may do what pages do, but not take the app's place. */
const ALLOWED = 'allow-scripts allow-forms allow-popups allow-downloads';

const NOBODY = 'null';

/** A page from the app's own origin could read the member's tokens, so it gets an origin that is nobody's. */
function originOf(address: string) {
  const { origin } = new URL(address, location.href);
  return origin === location.origin ? NOBODY : origin;
}

const isOfPlan = (address: string) =>
  new URL(address, location.href).origin === new URL(serverAddress, location.href).origin;

const hasTitle = (message: unknown): message is { title: string } =>
  typeof message === 'object' && message !== null && 'title' in message && typeof message.title === 'string';

/** Browsers tell the app of a press in its frames, though not where. Older ones don't. */
const isPressed = () => navigator.userActivation?.isActive ?? true;

export function WebFrame({ address, title, onLoad, onFail, onTitle, onMessage, greeting }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const pageOrigin = originOf(address);
  const pass = useEffectEvent((origin: string, message: unknown) => {
    if (origin === pageOrigin && typeof message === 'string') onMessage?.(message);
    // A page may keep itself apart from its own origin.
    else if ([pageOrigin, NOBODY].includes(origin) && hasTitle(message)) onTitle?.(message.title);
  });
  useEffect(() => {
    // The plan's pages tell when somebody reads them. Others could say so for ever, and take the focus again and again:
    // they need a press.
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source !== frame.current?.contentWindow) return;
      if (data !== 'in use') pass(origin, data);
      else if ((origin === pageOrigin && isOfPlan(address)) || isPressed()) noteActivity();
    };
    const feel = () => {
      if (document.activeElement === frame.current && isPressed()) noteActivity();
    };
    addEventListener('message', hear);
    addEventListener('blur', feel);
    return () => {
      removeEventListener('message', hear);
      removeEventListener('blur', feel);
    };
  }, [address, pageOrigin]);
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
  // Before a sign-in no page may know whoever was here last. Not all browsers heed it.
  const asNobody = useSelector((root: object) => !login.read(root).accessToken);
  return (
    <iframe
      {...(asNobody && { credentialless: '' })}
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
