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
  /** In milliseconds. If null, there is no countdown. */
  holdsFor?: number | null;
}

const QUARTER_OF_AN_HOUR = 15 * 60_000;

const isLocked = (state: CodeState): state is Locked => typeof state === 'object' && 'lockedUntil' in state;

/** The logic of checking a code. `<VerificationCode {...code} />` draws it. */
export function useVerificationCode(step: CodeStep) {
  const { check, resend, checksAfter = 2000, holdsFor = QUARTER_OF_AN_HOUR } = step;
  const field = useRef<TextInputInstance>(null);
  const [code, setCode] = useState('');
  const [state, setState] = useState<CodeState>('typing');
  const [sentAt, setSentAt] = useState(Date.now);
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
  const ask = async () => {
    if (!resend) return;
    setCode('');
    setState('typing');
    const answer = await resend();
    // If the member is already typing the new code, its own progress matters more.
    const tell = (news: CodeState) => setState(now => (now === 'typing' ? news : now));
    if (answer === 'unknown') return tell('notSent');
    if (answer !== 'sent') return tell({ nextCodeAt: answer.lockedUntil });
    setSentAt(Date.now());
    tell('sent');
    field.current?.focus();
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
    endsAt: holdsFor === null ? null : sentAt + holdsFor,
    change,
    /** Checks the code now. */
    submit,
    resend: resend && ask,
  };
}
