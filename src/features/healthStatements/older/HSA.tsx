import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { SavingsSums, sumsIn } from '@/features/savings/parts';
import { dashboard } from '@/member/dashboard';

/** The member's health savings account. */
export default function HSA() {
  const dispatch = useDispatch();
  const { hsaData, hsaDataFetching, hsaDataError } = useSelector(dashboard.read);
  const [isAsked, setAsked] = useState(false);
  const ask = () => {
    dispatch(dashboard.actions.hsaDataRequest({}));
    setAsked(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads once for each visit
  useEffect(ask, []);
  const summary = hsaData?.data;
  const isMissing = hsaDataError || !sumsIn(summary).length;
  return (
    <>
      <AppHeader title="hsa" />
      <Screen>
        <PageState
          state={hsaDataFetching || !isAsked ? 'loading' : isMissing ? 'failed' : 'shown'}
          onRetry={ask}
        >
          <SavingsSums summary={summary} />
        </PageState>
      </Screen>
    </>
  );
}
