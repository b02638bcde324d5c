import { useState } from 'react';
import { useStore } from 'react-redux';
import { myAccount } from '@/member/account';
import { useAnswer } from '@/module/useAnswer';
import { ask } from '@/slices/flowMiddleware';

/** Whether the forms come here instead of by mail. After a change the plan is asked anew: only it knows for sure. */
export function useConsent() {
  const store = useStore();
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getOptIn, {});
  const [wanted, setWanted] = useState<boolean>();
  const [isChanging, setChanging] = useState(false);
  const consents = answer?.data;
  const hasConsented = Boolean(consents?.find(({ type }) => type?.toLowerCase() === 'mec')?.optIn);

  const change = async (optInInd: boolean) => {
    setWanted(optInInd);
    setChanging(true);
    await ask(store, myAccount.actions.changeUpdateOptInRequest({ optInInd, type: 'MEC' }));
    retry();
    setChanging(false);
  };
  const isDone = wanted === hasConsented;
  return {
    state: isChanging ? 'loading' : state === 'shown' && !consents ? 'failed' : state,
    retry,
    hasConsented,
    change,
    hasFailed: wanted !== undefined && !isDone,
    isWithdrawn: wanted === false && isDone,
    /** The member has read what became of it. */
    close: () => setWanted(undefined),
  } as const;
}
