import { useRef } from 'react';
import { useStore } from 'react-redux';
import { type CodeAnswer, useVerificationCode } from '@/components/form/code/useVerificationCode';
import type { MemberAccount } from '@/services/member/account';
import { ask } from '@/slices/flowMiddleware';
import { useContactEvent } from '../useContactEvent';
import { useLookUp } from '../useLookUp';
import { answerIn, isExpired, isTaken, lockIn } from './answers';
import { type ContactKind, contactKinds } from './kinds';

/** The code that was sent to an address or a number. Once it is accepted, every page shows what it has proven. */
export function useContactCode(kind: ContactKind, value: string, onAccepted: () => void) {
  const store = useStore<object>();
  const tell = useContactEvent();
  const lookUp = useLookUp();
  const { request, check, resend, isSame, events } = contactKinds[kind];
  /** A code counts once: after an answer was lost, the same code may be refused although it was right. */
  const wasLost = useRef(false);

  const isProven = ({ contacts = [] }: MemberAccount) =>
    contacts.some(contact => contact.type === kind && contact.verified && isSame(contact.value, value));

  const judge = async (codeToVerify: string): Promise<CodeAnswer> => {
    const outcome = await ask(store, check({ ...request(value), codeToVerify }));
    const lock = outcome.ended === 'failed' && lockIn(outcome.failure);
    if (lock) return { lockedUntil: lock.lockedUntil };
    const answer = answerIn(outcome);
    const taken = isTaken(answer);
    if (taken === false && !wasLost.current) return isExpired(answer) ? 'expired' : 'refused';
    const proven = await lookUp(isProven);
    if (taken || proven) return 'accepted';
    wasLost.current = taken === undefined && proven === undefined;
    if (taken === false) return isExpired(answer) ? 'expired' : 'refused';
    return outcome.ended === 'succeeded' && proven === false ? 'refused' : 'unknown';
  };

  return useVerificationCode({
    check: async code => {
      const answer = await judge(code);
      if (answer === 'accepted') onAccepted();
      return answer;
    },
    resend: async () => {
      tell(events.resend);
      const outcome = await ask(store, resend(request(value)));
      const lock = outcome.ended === 'failed' && lockIn(outcome.failure);
      if (lock) return { lockedUntil: lock.lockedUntil };
      return outcome.ended === 'succeeded' && isTaken(answerIn(outcome)) !== false ? 'sent' : 'unknown';
    },
  });
}
