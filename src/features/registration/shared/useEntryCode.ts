import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import {
  type CodeAnswer,
  type ResendAnswer,
  useVerificationCode,
} from '@/components/form/code/useVerificationCode';
import { useTexts } from '@/member/texts';
import { type Judged, type JudgedInside, STATUS } from '@/services/registration/statuses';
import type { Brings } from '@/slices/actions';
import { ask, type Outcome } from '@/slices/flowMiddleware';
import { lockedUntil } from '../calls/judged';
import { startAgain } from './leave';

type CodeRecord = Judged & JudgedInside;
type CodeRequest = UnknownAction & Brings<CodeRecord, unknown>;

interface EntryCode {
  check: (codeToVerify: string) => CodeRequest;
  /** Omitted for codes by letter, which are requested on another page. */
  send?: () => CodeRequest;
  onAccepted: () => void;
}

const answerIn = (outcome: Outcome<CodeRecord>) => (outcome.ended === 'succeeded' ? outcome.answer : null);
const statusIn = (answer: CodeRecord | null) => answer?.response?.responseCode;

/** A code by email or letter that confirms a person's identity: `<VerificationCode {...code} channel="email" />`. */
export function useEntryCode({ check, send, onAccepted }: EntryCode) {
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
  return useVerificationCode({
    check: async code => {
      const answer = judge(answerIn(await ask(store, check(code))));
      if (answer === 'accepted') onAccepted();
      return answer;
    },
    ...(send ? { resend: () => resend(send) } : { holdsFor: null }),
  });
}
