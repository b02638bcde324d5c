import { useRef } from 'react';
import { useStore } from 'react-redux';
import { type CodeAnswer, useVerificationCode } from '@/components/form/code/useVerificationCode';
import type { MemberAccount } from '@/services/member/account';
import { ask } from '@/slices/flowMiddleware';
import { useLookUp } from '../useLookUp';
import { answerIn, isExpired, isTaken, lockIn } from './answers';
import { type ContactKind, contactKinds, type TellContact } from './kinds';

interface ContactCode {
  kind: ContactKind;
  /** The address or number to which the code is sent. */
  value: string;
  tell: TellContact;
  onAccepted: () => void;
  /** Called if the code didn't work, or the member asks for another one. */
  onTrouble?: () => void;
  /** A code was sent just before. */
  isSent?: boolean;
  /** With null, the page has a button that calls `submit`. */
  checksAfter?: null;
}

/** Handles the code that confirms a contact. Once it is accepted, all pages show the contact as confirmed. */
export function useContactCode(code: ContactCode) {
  const { kind, value, tell, onAccepted, onTrouble, isSent, checksAfter } = code;
  const store = useStore<object>();
  const lookUp = useLookUp();
  const { request, check, resend, isSame, alsoShown } = contactKinds[kind];
  /** Codes work only once. If the answer was lost, the same code may be refused although it was correct. */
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
    const proven = await lookUp(isProven, taken ? [] : alsoShown);
    if (taken || proven) return 'accepted';
    // If the answer to a code was lost, a refusal may mean that it has already worked. The outcome is unknown until the
    // account shows it.
    wasLost.current = proven === undefined && (taken === undefined || wasLost.current);
    if (wasLost.current) return 'unknown';
    if (taken === false) return isExpired(answer) ? 'expired' : 'refused';
    return outcome.ended === 'succeeded' ? 'refused' : 'unknown';
  };

  return useVerificationCode({
    isSent,
    checksAfter,
    check: async typed => {
      tell('check', kind);
      const answer = await judge(typed);
      if (answer === 'accepted') onAccepted();
      else onTrouble?.();
      return answer;
    },
    resend: async () => {
      tell('resend', kind);
      onTrouble?.();
      const outcome = await ask(store, resend(request(value)));
      const lock = outcome.ended === 'failed' && lockIn(outcome.failure);
      if (lock) return { lockedUntil: lock.lockedUntil };
      return outcome.ended === 'succeeded' && isTaken(answerIn(outcome)) !== false ? 'sent' : 'unknown';
    },
  });
}
