import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { SummaryPage } from './SummaryPage';
import { WhatIsSetUp } from './WhatIsSetUp';

/** The end of the set-up: what has been set up, the remaining tasks, and a button to the home. */
export function AccountSetupCompleted() {
  const { getState } = useStore<object>();
  const { accountEnd } = useTexts('unBoxYourPlan');
  useEffect(() => {
    // Events use the tour's name for this page.
    sendEvent('ubyp_complete_explore', {});
    sendScreenView(getOrvStatus(getState()) ? 'Unbox Account (ORV) | Summary' : 'Unbox Account | Summary');
  }, [getState]);
  return (
    <SummaryPage comingFrom="accountSetup" title={accountEnd}>
      <WhatIsSetUp />
    </SummaryPage>
  );
}
