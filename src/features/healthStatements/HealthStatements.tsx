/*
 * Loads the lists of monthly and yearly statements and shows a choice for each. The first request
 * and the monthly list are needed for the page, so a failure of either replaces both choices with
 * an error. The yearly list only affects its own card. Choosing a statement opens the details with
 * its id and its kind.
 */
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { StatementChoice } from './StatementChoice';
import type { layouts } from './screens';
import { healthStatements, statementCalls } from './state';

/** The plan keeps statements for three years. */
const ALL = { start: 0, end: 36, planYear: null, sortOrder: 'asc', sortType: 'service' };

/** Chooses a monthly or yearly statement. */
export default function HealthStatements() {
  const texts = useTexts('healthStatements');
  const { navigate } = useModule<typeof layouts.frognew>();
  const init = useAnswer(healthStatements, statementCalls.getDocumentInit, {});
  const monthly = useAnswer(
    healthStatements,
    statementCalls.getHealthStatements,
    // The back end needs the first request before it can answer this one, even if that fails.
    init.state === 'loading' ? undefined : ALL,
  );
  // Doesn't wait for the first request, unlike the monthly list, and is left out of `needed`.
  const annual = useAnswer(healthStatements, statementCalls.getYearlyHealthStatements, {
    ...ALL,
    statementType: 'annual',
  });
  const needed = [
    { state: init.state, retry: init.retry },
    { state: listState(monthly.state, monthly.answer?.data), retry: monthly.retry },
  ];
  // Loading isn't counted as missing, so the page is drawn at once and each card shows its own
  // progress. If both have failed, the first request decides the state.
  const missing = needed.filter(({ state }) => state === 'failed' || state === 'refused');
  return (
    <>
      <AppHeader title="helathStatements" hideMenu />
      <Screen>
        <AppText>{texts.intro}</AppText>
        <PageState
          state={missing[0]?.state ?? 'shown'}
          onRetry={() => {
            // Asks again for what is missing, and for the yearly list in any case, whatever its
            // state.
            for (const { retry } of [...missing, annual]) retry();
          }}
        >
          <StatementChoice
            title={texts.monthly}
            empty={texts.contentNoStatements}
            answered={monthly}
            onOpen={data => navigate('healthStatementDetail', { data, type: 'monthly' })}
          />
          <StatementChoice
            title={texts.annual}
            empty={texts.noYearlyStatements}
            answered={annual}
            onOpen={data => navigate('healthStatementDetail', { data, type: 'annual' })}
          />
        </PageState>
      </Screen>
    </>
  );
}
