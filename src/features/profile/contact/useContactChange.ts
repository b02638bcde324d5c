import { useState } from 'react';
import { useSending } from '@/components/form/useSending';
import { useUnsent } from '@/components/form/useUnsent';
import { useTexts } from '@/member/texts';
import type { MemberContact } from '@/services/member/account';
import type { StandardFailure } from '@/slices/call';
import { fill } from '@/texts/fill';
import { useLookUp } from '../useLookUp';
import { isTaken, lockIn } from './answers';
import { type ContactKind, contactKinds, type TellContact } from './kinds';

const isOfSomebodyElse = (failure: unknown) =>
  (failure as Partial<StandardFailure> | undefined)?.response?.data?.data === 'User is already present';

interface ChangeRules {
  tell: TellContact;
  startsOpen?: boolean;
  onProven?: (value: string) => void;
}

/** A contact of the member, which is either shown, being changed, or waiting for its code. */
export function useContactChange(
  kind: ContactKind,
  contact: MemberContact | undefined,
  { tell, startsOpen = false, onProven }: ChangeRules,
) {
  const texts = useTexts('myAccount');
  const { leave } = useTexts('general');
  const lookUp = useLookUp();
  const { channel, request, send, isSame, write, alsoShown } = contactKinds[kind];
  const [step, setStep] = useState<'shown' | 'edited' | 'code'>(startsOpen ? 'edited' : 'shown');
  /** The new value, which is being sent or confirmed. Until then, the plan keeps the old one. */
  const [value, setValue] = useState('');
  const [problem, setProblem] = useState<string>();
  const [news, setNews] = useState<string>();
  const [needsHelp, setNeedsHelp] = useState(false);

  const isUnproven = step === 'code' && !isSame(value, contact?.value);
  const mayLeave = useUnsent(isUnproven ? 'written' : 'nothing', {
    question: { title: texts.unprovenTitle, message: texts.unprovenMessage, leave, stay: texts.typeCode },
  });

  const failureText = (failure: unknown, end: 'refused' | 'unknown') => {
    const lock = lockIn(failure);
    if (lock?.minutes) return fill(texts.tooManyCodes, { minutes: lock.minutes });
    if (end === 'unknown') return texts.contactUnknown;
    return isOfSomebodyElse(failure) ? texts.contactTaken : texts.contactRefused;
  };
  const finish = (text: string) => {
    mayLeave();
    setStep('shown');
    setNews(text);
    onProven?.(value);
  };
  const sending = useSending(send, {
    isWritten: step === 'edited' && value !== '' && !isSame(value, contact?.value),
    words: {
      sent: fill(channel ? texts.codeSent : texts.numberSaved, { to: write(value), value: write(value) }),
      refused: texts.contactRefused,
      unknown: texts.contactUnknown,
    },
    // If the answer doesn't say whether a code was sent, assumes that it was. Members who don't get one can ask for
    // another.
    accepts: answer => isTaken(answer) ?? (channel ? true : undefined),
    hasArrived: channel
      ? undefined
      : () =>
          lookUp(
            ({ contacts = [] }) => contacts.some(known => known.type === kind && isSame(known.value, value)),
            alsoShown,
          ),
    succeeded: () => {
      setProblem(undefined);
      if (channel) setStep('code');
      else finish(fill(texts.numberSaved, { value: write(value) }));
    },
    failed: (end, failure) => setProblem(failureText(failure, end)),
  });

  const begin = (next: typeof step) => {
    setProblem(undefined);
    setNews(undefined);
    setNeedsHelp(false);
    setValue('');
    setStep(next);
  };
  const submit = (next: string) => {
    tell('send', kind);
    setProblem(undefined);
    setNews(undefined);
    setValue(next);
    return sending.send(request(next));
  };
  return {
    step,
    value,
    problem,
    news,
    needsHelp,
    sending,
    edit: () => {
      tell('edit', kind);
      begin('edited');
    },
    cancel: () => {
      tell('cancel', kind);
      begin('shown');
    },
    change: (next: string) => {
      setProblem(undefined);
      setValue(next);
    },
    save: (next: string, isRight: boolean) => {
      tell('save', kind);
      if (!isRight) return;
      if (!contact?.verified || !isSame(next, contact.value)) return void submit(next);
      begin('shown');
      setNews(fill(texts.contactConfirmed, { value: write(next) }));
    },
    /** Sends a code to the existing contact. */
    confirm: () => submit(contact?.value ?? ''),
    onTrouble: () => setNeedsHelp(true),
    proven: () => finish(fill(texts.contactConfirmed, { value: write(value) })),
  };
}

export type ContactChange = ReturnType<typeof useContactChange>;
