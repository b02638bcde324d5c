import { noChoices } from '@/components/lists/filter/choices';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import { fill } from '@/texts/fill';
import { rewardsDigital } from '../state';
import { useEarnedRows } from '../useEarnedRows';
import type { Rewards } from '../useRewards';
import { HistoryFilter } from './HistoryFilter';
import { historyQuery } from './historyQuery';
import { PagedTable } from './PagedTable';
import { maySee } from './rights';

/** Everything that has earned something, for the whole family or one of them. */
export function CompletedActivities({ rewards: { rules, flags } }: { rewards: Rewards }) {
  const texts = useTexts('rewards');
  const { layout } = useModule();
  const [choices, choose] = useKeptState('filter', noChoices);
  const query = historyQuery(choices, layout);
  const { state, answer, retry } = useAnswer(rewardsDigital, rewardsDigital.calls.postNewRewards, query);
  const { rewardsActivity, totalRewardActivities = 0 } = answer?.data ?? {};
  const table = useEarnedRows(rewardsActivity);
  const found = listState(state, rewardsActivity);
  const isAlone = flags.isDependent === true && flags.isIU65 === true;
  return (
    <>
      {isAlone || maySee(rules.displayUsageSummary) ? (
        <AppText variant="heading">{texts.myCompletedActivitiesTitle}</AppText>
      ) : null}
      <HistoryFilter
        choices={choices}
        onChoose={choose}
        hasFamily={!isAlone && maySee(rules.displayMemberFilter)}
      />
      <PageState state={found === 'empty' ? 'shown' : found} onRetry={retry}>
        <BoldText>{fill(texts.completedActivitiesContent, { count: `${totalRewardActivities}` })}</BoldText>
        <PagedTable key={JSON.stringify(query)} {...table} />
      </PageState>
    </>
  );
}
