import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { CODE_LENGTH, readCode } from './readCode';

/** After too many tries. Without a time, the plan doesn't say when the next one counts. */
interface Locked {
  lockedUntil: Date | undefined;
}

/** No other code is sent for a while. The last one may still be right. */
interface EnoughSent {
  nextCodeAt: Date | undefined;
}

/** How the plan took a code; `unknown`: no answer came. */
export type CodeAnswer = 'accepted' | 'refused' | 'expired' | 'unknown' | Locked;
export type ResendAnswer = 'sent' | 'unknown' | Locked;

/** `waiting`: all digits stand, and the check leaves in a moment, unless somebody mends them. */
type CodeState = CodeAnswer | EnoughSent | 'typing' | 'waiting' | 'checking' | 'short' | 'sent' | 'notSent';

interface CodeStep {
  /** Sends the code, which is kept nowhere else, and says how it went. */
  check: (code: string) => Promise<CodeAnswer>;
  /** Left out where codes come by letter. */
  resend?: () => Promise<ResendAnswer>;
  /** How long after the last digit the check leaves; with null, a button of the page calls `submit`. */
  checksAfter?: number | null;
  /** How long a code holds; with null, no countdown is shown. */
  holdsFor?: number | null;
}

const QUARTER_OF_AN_HOUR = 15 * 60_000;

const isLocked = (state: CodeState): state is Locked => typeof state === 'object' && 'lockedUntil' in state;

/** What happens around a code that somebody was sent. `<VerificationCode {...code} />` shows it. */
export function useVerificationCode(step: CodeStep) {
  const { check, resend, checksAfter = 2000, holdsFor = QUARTER_OF_AN_HOUR } = step;
  const field = useRef<TextInput>(null);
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
    // Whoever has found the new code meanwhile reads how that one went.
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
