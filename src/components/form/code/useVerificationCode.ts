import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';
import { CODE_LENGTH, readCode } from './readCode';

/** After too many attempts. Undefined if the plan doesn't say when the next one is allowed. */
interface Locked {
  lockedUntil: Date | undefined;
}

/** No other code is sent for a while, but the last one may still be right. */
interface EnoughSent {
  nextCodeAt: Date | undefined;
}

/** The plan's answer to a code; `unknown`: there was none. */
export type CodeAnswer = 'accepted' | 'refused' | 'expired' | 'unknown' | Locked;
export type ResendAnswer = 'sent' | 'unknown' | Locked;

/** `waiting`: the code is complete and is checked in a moment, unless it is corrected. */
type CodeState = CodeAnswer | EnoughSent | 'typing' | 'waiting' | 'checking' | 'short' | 'sent' | 'notSent';

interface CodeStep {
  /** Sends the code, which is stored nowhere, and resolves to the answer. */
  check: (code: string) => Promise<CodeAnswer>;
  /** Omitted if codes come by letter. */
  resend?: () => Promise<ResendAnswer>;
  /** In milliseconds after the last digit. If null, a button on the page has to call `submit`. */
  checksAfter?: number | null;
  /** A code was sent just before. Otherwise, there is no countdown until the member asks for one. */
  isSent?: boolean;
}

/** How long a code is valid, in milliseconds. */
const VALID_FOR = 15 * 60_000;

const isLocked = (state: CodeState): state is Locked => typeof state === 'object' && 'lockedUntil' in state;

/** The logic of checking a code. `<VerificationCode {...code} />` draws it. */
export function useVerificationCode(step: CodeStep) {
  const { check, resend, checksAfter = 2000, isSent = false } = step;
  const field = useRef<TextInputInstance>(null);
  const [code, setCode] = useState('');
  const [state, setState] = useState<CodeState>('typing');
  const [sentAt, setSentAt] = useState(() => (isSent ? Date.now() : undefined));
  const isResting = state === 'checking' || state === 'accepted' || isLocked(state);

  const change = (text: string) => {
    const next = readCode(text, code);
    if (isResting || next === code) return;
    setCode(next);
    setState(next.length === CODE_LENGTH && checksAfter !== null ? 'waiting' : 'typing');
  };
  const submit = async () => {
    if (isResting) return;
    if (code.length < CODE_LENGTH) {
      setState('short');
      field.current?.focus();
      return;
    }
    setState('checking');
    Keyboard.dismiss();
    const answer = await check(code);
    setState(answer);
    if (answer === 'accepted' || answer === 'unknown') return;
    setCode('');
    field.current?.focus();
  };
  /** Resolves to whether there is a code to type. */
  const ask = async (): Promise<boolean> => {
    if (!resend) return false;
    setCode('');
    setState('typing');
    const answer = await resend();
    // If the member is already typing the new code, its own progress matters more.
    const tell = (news: CodeState) => setState(now => (now === 'typing' ? news : now));
    if (answer === 'unknown') {
      tell('notSent');
      return false;
    }
    if (answer === 'sent') {
      setSentAt(Date.now());
      tell('sent');
      field.current?.focus();
    } else tell({ nextCodeAt: answer.lockedUntil });
    return true;
  };

  const submitByItself = useEffectEvent(submit);
  useEffect(() => {
    if (state !== 'waiting' || !code) return;
    const timer = setTimeout(submitByItself, checksAfter ?? 0);
    return () => clearTimeout(timer);
  }, [state, code, checksAfter]);

  const lockedUntil = isLocked(state) ? state.lockedUntil?.getTime() : undefined;
  useEffect(() => {
    if (lockedUntil === undefined) return;
    const timer = setTimeout(() => setState('typing'), lockedUntil - Date.now());
    return () => clearTimeout(timer);
  }, [lockedUntil]);

  return {
    field,
    code,
    state,
    isResting,
    /** Undefined if the app doesn't know of a code. */
    endsAt: sentAt && sentAt + VALID_FOR,
    change,
    /** Checks the code now. */
    submit,
    resend: resend && ask,
  };
}
