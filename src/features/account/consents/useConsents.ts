import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useSending } from '@/components/form/useSending';
import { myAccount } from '@/member/account';
import { getMyPlanSmsDropDown, getTCPADropDown, isSameNumber } from '@/member/account/contacts';
import { type CommunicationPreferenceItem, getCommunicationPref } from '@/member/account/preferences';
import { useTexts } from '@/member/texts';
import { ask } from '@/slices/flowMiddleware';
import { fill } from '@/texts/fill';
import { type Choices, calledIn, choicesIn, isChanged } from './choices';
import { updatesFor, writeNumbers } from './updates';
import { wordingsFor } from './wordings';

const { actions } = myAccount;

/** The member's choices over what the plan has, and the way to send them. */
export function useConsents(
  items: readonly CommunicationPreferenceItem[],
  onSaved: (stillCalled?: string) => void,
) {
  const store = useStore<object>();
  const texts = useTexts('myAccount');
  const phones = useSelector(getTCPADropDown);
  const mobiles = useSelector(getMyPlanSmsDropDown);
  const [chosen, setChosen] = useState<Partial<Choices>>({});
  const [problem, setProblem] = useState<string>();
  const [isReading, setReading] = useState(false);

  const before = choicesIn(items, { text: mobiles[0]?.label, call: phones[0]?.label });
  const choices = { ...before, ...chosen };
  const wordings = wordingsFor(items, choices, phones);

  /** What is left to send, as the plan has told it last. */
  const left = () => updatesFor(getCommunicationPref(store.getState()) ?? [], choices, phones);
  const look = async () => {
    const ends = await Promise.all([
      ask(store, actions.getPreferencesRequest({})),
      ask(store, actions.actionOptInRequest({})),
    ]);
    return ends.every(({ ended }) => ended === 'succeeded');
  };

  /** What follows the first request. Worked out before it leaves: its answer changes what the plan has. */
  const others = useRef<ReturnType<typeof updatesFor>>([]);
  const stillCalled = useRef<string>(undefined);
  const sendOthers = async () => {
    const kept: string[] = [];
    for (const update of others.current) {
      const { ended } = await ask(store, actions.updatePreferencesRequest(update));
      // Another plan is open, or nobody is signed in.
      if (ended === 'void') return false;
      if (ended !== 'succeeded') kept.push(update[0]?.channels?.[0]?.value ?? '');
    }
    // What got no answer may have been done.
    const called =
      kept.length && (await look()) ? calledIn(getCommunicationPref(store.getState()) ?? []) : undefined;
    const isCalled = (number: string) => called?.some(({ value }) => isSameNumber(value, number)) ?? true;
    stillCalled.current = writeNumbers(kept.filter(isCalled));
    return true;
  };
  const [isDone, setDone] = useState(false);
  /** Each change has the plan's choices read again: until they are there, pages would show the old ones. */
  const isReadAgain = useSelector((root: object) => {
    const { getPreferencesFetching, optInFetching } = myAccount.read(root);
    return !getPreferencesFetching && !optInFetching;
  });
  const tellSaved = useEffectEvent(onSaved);
  useEffect(() => {
    if (isDone && isReadAgain) tellSaved(stillCalled.current);
  }, [isDone, isReadAgain]);

  const words = { sent: texts.choicesSaved, refused: texts.choicesRefused, unknown: texts.choicesUnknown };
  const sending = useSending(actions.updatePreferencesRequest, {
    isWritten: isChanged(before, choices),
    words,
    hasArrived: async () => ((await look()) ? left().length <= others.current.length : undefined),
    goesOn: sendOthers,
    succeeded: () => setDone(true),
    left: end => {
      const number = end === 'sent' && stillCalled.current;
      showAlert({ message: number ? fill(texts.stillCalled, { number }) : words[end] });
    },
    failed: end => setProblem(end === 'refused' ? texts.choicesRefused : texts.choicesUnknown),
  });

  const save = () => {
    const [first, ...following] = updatesFor(items, choices, phones);
    setProblem(undefined);
    if (!first) return;
    others.current = following;
    void sending.send(first);
  };

  return {
    choices,
    choose: (change: Partial<Choices>) => {
      setProblem(undefined);
      setChosen(earlier => ({ ...earlier, ...change }));
    },
    isChanged: isChanged(before, choices),
    problem,
    phones,
    mobiles,
    sending,
    /** Until the last of several requests is answered. */
    isBusy: sending.state === 'sending' || sending.state === 'sent',
    wordings,
    /** The member reads what they agree to. */
    isReading,
    setReading,
    save,
    /** What is given anew is read and agreed to before it is sent. */
    submit: () => (wordings.length ? setReading(true) : save()),
  };
}

export type Consents = ReturnType<typeof useConsents>;
