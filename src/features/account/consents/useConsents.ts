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

/** The member's unsaved choices on top of those stored by the plan, with functions to send them. */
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

  /** The updates that are still to be sent, according to the plan's latest answer. */
  const left = () => updatesFor(getCommunicationPref(store.getState()) ?? [], choices, phones);
  const look = async () => {
    const ends = await Promise.all([
      ask(store, actions.getPreferencesRequest({})),
      ask(store, actions.actionOptInRequest({})),
    ]);
    return ends.every(({ ended }) => ended === 'succeeded');
  };

  /** The requests after the first one. Calculated before it is sent, because its answer changes the stored choices. */
  const others = useRef<ReturnType<typeof updatesFor>>([]);
  const stillCalled = useRef<string>(undefined);
  const sendOthers = async () => {
    const kept: string[] = [];
    for (const update of others.current) {
      const { ended } = await ask(store, actions.updatePreferencesRequest(update));
      // Another plan has been opened, or nobody is signed in.
      if (ended === 'void') return false;
      if (ended !== 'succeeded') kept.push(update[0]?.channels?.[0]?.value ?? '');
    }
    // Updates without an answer may have been made all the same.
    const called =
      kept.length && (await look()) ? calledIn(getCommunicationPref(store.getState()) ?? []) : undefined;
    const isCalled = (number: string) => called?.some(({ value }) => isSameNumber(value, number)) ?? true;
    stillCalled.current = writeNumbers(kept.filter(isCalled));
    return true;
  };
  const [isDone, setDone] = useState(false);
  /** After each change, the plan's choices are loaded again. Until then, pages would show the old ones. */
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
    /** True until the last of several requests is answered. */
    isBusy: sending.state === 'sending' || sending.state === 'sent',
    wordings,
    /** The member is reading the wording of the consents. */
    isReading,
    setReading,
    save,
    /** New consents must be read and agreed to before they are sent. */
    submit: () => (wordings.length ? setReading(true) : save()),
  };
}

export type Consents = ReturnType<typeof useConsents>;
