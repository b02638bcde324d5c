import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { SummaryPage } from './SummaryPage';
import { WhatIsSetUp } from './WhatIsSetUp';

/** What the member has set up, what is left to do, and the way home. */
export function AccountSetupCompleted() {
  const { getState } = useStore<object>();
  const { accountEnd } = useTexts('unBoxYourPlan');
  useEffect(() => {
    // The statistics know this page by the tour's name.
    sendEvent('ubyp_complete_explore', {});
    sendScreenView(getOrvStatus(getState()) ? 'Unbox Account (ORV) | Summary' : 'Unbox Account | Summary');
  }, [getState]);
  return (
    <SummaryPage comingFrom="accountSetup" title={accountEnd}>
      <WhatIsSetUp />
    </SummaryPage>
  );
}
