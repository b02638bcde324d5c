import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { getFinancialProductVendor, isServedDigitally } from '../selectors';
import { hsa, savingsCalls } from '../state';
import { SavingsSums, sumsIn } from './SavingsSums';

/** The member's savings account. It isn't available on the older platform. */
export default function Hsa() {
  const texts = useTexts('financialSummary');
  const vendor = useSelector(getFinancialProductVendor);
  const hasAccounts = useSelector(isServedDigitally);
  const { state, answer, retry } = useAnswer(hsa, savingsCalls.hsa, hasAccounts ? vendor : undefined);
  const summary = answer ?? undefined;
  return (
    <>
      <AppHeader title="hsa" />
      <Screen>
        <PageState
          state={hasAccounts ? partState(state, sumsIn(summary)[0]) : 'empty'}
          onRetry={retry}
          title={texts.empty}
          message={texts.emptyMessage}
        >
          <SavingsSums summary={summary} />
        </PageState>
      </Screen>
    </>
  );
}
