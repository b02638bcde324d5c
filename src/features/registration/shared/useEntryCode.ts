import { useState } from 'react';
import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import { CODE_LENGTH } from '@/components/form/code/readCode';
import {
  type CodeAnswer,
  type ResendAnswer,
  useVerificationCode,
} from '@/components/form/code/useVerificationCode';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { type Judged, type JudgedInside, STATUS } from '@/services/registration/statuses';
import type { Brings } from '@/slices/actions';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { lockedUntil } from '../calls/judged';
import { startAgain, toSignIn } from './leave';
import { useProof } from './useProof';

type CodeRecord = Judged & JudgedInside;
type CodeRequest = UnknownAction & Brings<CodeRecord, unknown>;

interface EntryCode {
  check: (codeToVerify: string) => CodeRequest;
  /** Omitted for codes by letter, which are requested on another page. */
  send?: () => CodeRequest;
  /** See `useVerificationCode`. */
  nextCodeAt?: Date;
  onAccepted: () => void;
  /** Omitted while the page asks for no code yet. */
  onBack?: () => void;
}

const answerIn = (outcome: Outcome<CodeRecord>) => (outcome.ended === 'succeeded' ? outcome.answer : null);
const statusIn = (answer: CodeRecord | null) => answer?.response?.responseCode;

/**
 * A code by email or letter that confirms a person's identity: `<VerificationCode {...code} channel="email" />`. The
 * page's button to go back calls `goBack`.
 */
export function useEntryCode({ check, send, nextCodeAt, onAccepted, onBack }: EntryCode) {
  const store = useStore<object>();
  const texts = useTexts('registration');

  const judge = (answer: CodeRecord | null): CodeAnswer => {
    const status = statusIn(answer);
    if (status === STATUS.tokenExpired) startAgain(texts);
    if (!answer || !status || status === STATUS.tokenExpired) return 'unknown';
    if (status === STATUS.locked) return { lockedUntil: lockedUntil(answer) };
    if (status === STATUS.done) return 'accepted';
    if (status === STATUS.codeHasMore) return 'firstPart';
    return status === STATUS.codeExpired ? 'expired' : 'refused';
  };
  const resend = async (again: () => CodeRequest): Promise<ResendAnswer> => {
    const answer = answerIn(await ask(store, again()));
    const judged = judge(answer);
    if (typeof judged === 'object') return judged;
    if (judged !== 'accepted') return 'unknown';
    // Set if the plan has sent enough codes, of which the newest still works.
    const nextCodeAt = lockedUntil(answer ?? {});
    return nextCodeAt ? { lockedUntil: nextCodeAt } : 'sent';
  };
  const isHere = useIsHere();
  /** The code may be right. Browsers bring it back if somebody undoes its deletion. */
  const [isUnanswered, setUnanswered] = useState(false);
  const code = useVerificationCode({
    check: async typed => {
      const arrive = begin();
      setUnanswered(true);
      const answer = judge(answerIn(await ask(store, check(typed))));
      setUnanswered(answer === 'unknown');
      // Whoever has left the page meanwhile may have left the device, too.
      if (answer === 'accepted') arrive(isHere.current ? onAccepted : toSignIn);
      return answer;
    },
    nextCodeAt,
    ...(send ? { resend: () => resend(send) } : { holdsFor: null }),
  });
  const isTyping = code.state === 'typing' || code.state === 'waiting';
  const [wasTyped, setTyped] = useState(false);
  // After an answer, what was typed before proves nothing.
  const isTyped = isTyping ? wasTyped || code.code !== '' : code.state === 'short';
  if (isTyped !== wasTyped) setTyped(isTyped);
  const isSent = isUnanswered || code.code.length === CODE_LENGTH;
  const begin = useProof(isSent ? 'sent' : isTyped ? 'typed' : null);
  // Until the answer comes, the browser has a code that may be right.
  const goBack = () => (code.state === 'checking' ? toSignIn() : onBack?.());
  useHardwareBack(() => {
    goBack();
    return true;
  }, onBack !== undefined);
  return { code, goBack };
}
