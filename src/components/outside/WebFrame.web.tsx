import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { serverAddress } from '@/native/device/serverAddress.web';
import { noteActivity } from '@/native/input/activity.web';
import { login } from '@/session/login';
import type { WebFrameProps } from './WebFrame';

/** The page may do all that web pages do, except replace the app. */
const ALLOWED = 'allow-scripts allow-forms allow-popups allow-downloads';

const NOBODY = 'null';

/** A page from the app's own origin could read the member's tokens, so it gets an opaque origin. */
function originOf(address: string) {
  const { origin } = new URL(address, location.href);
  return origin === location.origin ? NOBODY : origin;
}

const isOfPlan = (address: string) =>
  new URL(address, location.href).origin === new URL(serverAddress, location.href).origin;

const hasTitle = (message: unknown): message is { title: string } =>
  typeof message === 'object' && message !== null && 'title' in message && typeof message.title === 'string';

/** Browsers tell the app that one of its frames was pressed, but not which. Older ones don't tell at all. */
const isPressed = () => navigator.userActivation?.isActive ?? true;

export function WebFrame({ address, title, onLoad, onFail, onTitle, onMessage, greeting }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const pageOrigin = originOf(address);
  const pass = useEffectEvent((origin: string, message: unknown) => {
    if (origin === pageOrigin && typeof message === 'string') onMessage?.(message);
    // A page may isolate itself from its own origin.
    else if ([pageOrigin, NOBODY].includes(origin) && hasTitle(message)) onTitle?.(message.title);
  });
  useEffect(() => {
    // The plan's pages report when somebody uses them. Other pages could do so for ever, or take the focus
    // again and again, so they need a real press.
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
    const attempt = new AbortController();
    // A frame doesn't report that its page can't be reached. Only the head is asked for, so that nothing is stored.
    const question = {
      method: 'HEAD',
      mode: 'no-cors',
      credentials: 'omit',
      signal: attempt.signal,
    } as const;
    fetch(address, question).catch(() => {
      if (!attempt.signal.aborted) fail();
    });
    return () => attempt.abort();
  }, [address]);
  const greet = () => {
    // An opaque origin has no name to send to.
    const target = pageOrigin === NOBODY ? '*' : pageOrigin;
    if (greeting) frame.current?.contentWindow?.postMessage(greeting, target);
    onLoad();
  };
  // Before sign-in, no page may recognise the last member. Not all browsers support this.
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
