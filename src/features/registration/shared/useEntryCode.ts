import { useStore } from 'react-redux';
import type { UnknownAction } from 'redux';
import {
  type CodeAnswer,
  type ResendAnswer,
  useVerificationCode,
} from '@/components/form/code/useVerificationCode';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import { type Judged, type JudgedInside, STATUS } from '@/services/registration/statuses';
import type { Brings } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';
import { lockedUntil } from '../calls/judged';
import { startAgain } from './leave';

type CodeRequest = UnknownAction & Brings<Judged & JudgedInside, unknown>;

interface EntryCode {
  check: (codeToVerify: string) => CodeRequest;
  /** Omitted for codes by letter, which are requested on another page. */
  send?: () => CodeRequest;
  /** A code was sent just before. */
  isSent?: boolean;
  onAccepted: () => void;
}

/** A code by email or letter that confirms a person's identity: `<VerificationCode {...code} channel="email" />`. */
export function useEntryCode({ check, send, isSent, onAccepted }: EntryCode) {
  const store = useStore<object>();
  const texts = useTexts('registration');
  const isHere = useIsHere();

  const judge = async (request: CodeRequest): Promise<CodeAnswer> => {
    const outcome = await ask(store, request);
    const answer = outcome.ended === 'succeeded' ? outcome.answer : null;
    const status = answer?.response?.responseCode;
    if (status === STATUS.tokenExpired) startAgain(texts);
    if (!answer || !status || status === STATUS.tokenExpired) return 'unknown';
    if (status === STATUS.locked) return { lockedUntil: lockedUntil(answer) };
    if (status === STATUS.done) return 'accepted';
    return status === STATUS.codeExpired ? 'expired' : 'refused';
  };
  const resend = async (request: CodeRequest): Promise<ResendAnswer> => {
    const answer = await judge(request);
    if (typeof answer === 'object') return answer;
    return answer === 'accepted' ? 'sent' : 'unknown';
  };
  return useVerificationCode({
    isSent,
    check: async typed => {
      const answer = await judge(check(typed));
      if (answer === 'accepted' && isHere.current) onAccepted();
      return answer;
    },
    resend: send && (() => resend(send())),
  });
}
