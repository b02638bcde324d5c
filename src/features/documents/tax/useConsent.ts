import { useState } from 'react';
import { useChange } from '@/components/form/useChange';
import { myAccount } from '@/member/account';
import { useAnswer } from '@/module/useAnswer';

type OptIns = NonNullable<ReturnType<typeof myAccount.read>['optInSuccess']>['data'];

const isGivenIn = (consents: OptIns | undefined) =>
  consents?.some(({ type, optIn }) => type?.toLowerCase() === 'mec' && optIn) === true;

/** Whether the member gets the forms in the app instead of by mail, according to the plan. */
export function useConsent() {
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getOptIn, {});
  const { change, isSending, problem } = useChange();
  const [isWithdrawn, setWithdrawn] = useState(false);
  const consents = answer?.data;
  return {
    state: isSending ? 'loading' : state === 'shown' && !consents ? 'failed' : state,
    retry,
    hasConsented: isGivenIn(consents),
    async change(optInInd: boolean) {
      const isDone = await change({
        request: myAccount.actions.changeUpdateOptInRequest({ optInInd, type: 'MEC' }),
        look: myAccount.actions.actionOptInRequest({}),
        isDone: root => isGivenIn(myAccount.read(root).optInSuccess?.data) === optInInd,
      });
      setWithdrawn(isDone === true && !optInInd);
    },
    problem,
    isWithdrawn,
    /** Closes the confirmation that consent was withdrawn. */
    close: () => setWithdrawn(false),
  } as const;
}
