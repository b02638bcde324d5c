import type { UnknownAction } from '@reduxjs/toolkit';
import { useStore } from 'react-redux';
import {
  type CodeAnswer,
  type ResendAnswer,
  useVerificationCode,
} from '@/components/form/code/useVerificationCode';
import { useTexts } from '@/member/texts';
import { type Judged, type JudgedInside, STATUS } from '@/services/registration/statuses';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { lockedUntil } from '../calls/judged';
import { startAgain } from './leave';

interface EntryCode {
  check: (codeToVerify: string) => UnknownAction;
  /** Left out where somebody waits for a letter: they ask for a new one elsewhere. */
  send?: () => UnknownAction;
  onAccepted: () => void;
}

type CodeRecord = Judged & JudgedInside;

const answerIn = (outcome: Outcome) =>
  outcome.ended === 'succeeded' ? (outcome.answer as CodeRecord) : undefined;
const statusIn = (answer: CodeRecord | undefined) => answer?.response?.responseCode;

/** A code by e-mail or letter that proves who somebody is: `<VerificationCode {...code} channel="email" />`. */
export function useEntryCode({ check, send, onAccepted }: EntryCode) {
  const store = useStore<object>();
  const texts = useTexts('registration');

  const judge = (answer: CodeRecord | undefined): CodeAnswer => {
    const status = statusIn(answer);
    if (status === STATUS.tokenExpired) startAgain(texts);
    if (!answer || !status || status === STATUS.tokenExpired) return 'unknown';
    if (status === STATUS.locked) return { lockedUntil: lockedUntil(answer) };
    if (status === STATUS.done) return 'accepted';
    return status === STATUS.codeExpired ? 'expired' : 'refused';
  };
  const resend = async (again: () => UnknownAction): Promise<ResendAnswer> => {
    const answer = judge(answerIn(await ask(store, again())));
    if (typeof answer === 'object') return answer;
    return answer === 'accepted' ? 'sent' : 'unknown';
  };
  return useVerificationCode({
    check: async code => {
      const answer = judge(answerIn(await ask(store, check(code))));
      if (answer === 'accepted') onAccepted();
      return answer;
    },
    ...(send ? { resend: () => resend(send) } : { holdsFor: null }),
  });
}
