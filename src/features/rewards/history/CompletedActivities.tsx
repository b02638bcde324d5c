/*
 * Shows the completed activities with their filter, and loads more of them on request. The
 * filter's choices and the number of times the list has grown make up the query, and its answer
 * becomes the rows of a paged table. Growing asks for a longer range from the first activity on,
 * so each answer replaces the one before instead of being added to it.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { noChoices } from '@/components/lists/filter/choices';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { useWords } from '@/components/text/useWords';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import { fill } from '@/texts/fill';
import { rewardsDigital } from '../state';
import { useEarnedRows } from '../useEarnedRows';
import { useIsOlder } from '../useIsOlder';
import type { Rewards } from '../useRewards';
import { HistoryFilter } from './HistoryFilter';
import { historyQuery } from './historyQuery';
import { PagedTable } from './PagedTable';
import { maySee } from './rights';

/** All completed activities, for the whole family or one person. */
export function CompletedActivities({ rewards: { rules, flags } }: { rewards: Rewards }) {
  const texts = useTexts('rewards');
  const { layout } = useModule();
  const isOlder = useIsOlder();
  const [choices, choose] = useKeptState('filter', noChoices);
  const { viewMore } = useWords();
  // The choices as text, so that they can be compared by content and serve as the table's key.
  const about = JSON.stringify(choices);
  const [grown, setGrown] = useKeptState('grown', { about, times: 0 });
  // Growth counts for the filter it was made under. After two presses times is 2, and another
  // filter starts at 0 again without a reset.
  const times = grown.about === about ? grown.times : 0;
  const { postNewRewards } = rewardsDigital.calls;
  const newest = useAnswer(rewardsDigital, postNewRewards, historyQuery(choices, layout, times));
  // The current rows stay visible while more are loading.
  const before = useAnswer(
    rewardsDigital,
    postNewRewards,
    historyQuery(choices, layout, Math.max(0, times - 1)),
  );
  // State, answer and retry come from the same request. The shorter range stands in while the
  // longer one has no answer; at times 0 both queries are equal.
  const { state, answer, retry } = newest.answer || !before.answer ? newest : before;
  const { rewardsActivity, totalRewardActivities = 0 } = answer?.data ?? {};
  const isMissing = newest.state !== 'shown';
  // If the longer range failed, the button asks for it again. Growing further would skip past the
  // failed request.
  const grow = () => (isMissing ? newest.retry() : setGrown({ about, times: times + 1 }));
  const table = useEarnedRows(rewardsActivity);
  const found = listState(state, rewardsActivity);
  // Flags that are not set count as false here.
  const isAlone = !isOlder && flags.isDependent === true && flags.isIU65 === true;
  const hasSums = maySee(rules.displayUsageSummary);
  return (
    <>
      {isAlone || hasSums ? <AppText variant="heading">{texts.myCompletedActivitiesTitle}</AppText> : null}
      <HistoryFilter
        choices={choices}
        onChoose={choose}
        hasFamily={!isAlone && hasSums && (isOlder || maySee(rules.displayMemberFilter))}
      />
      <PageState state={found === 'empty' ? 'shown' : found} onRetry={retry}>
        {isAlone || hasSums ? (
          <BoldText>{fill(texts.completedActivitiesContent, { count: `${totalRewardActivities}` })}</BoldText>
        ) : null}
        <PagedTable key={about} {...table} />
        {table.rows.length < totalRewardActivities ? (
          <AppButton kind="link" title={viewMore} busy={newest.state === 'loading'} onPress={grow} />
        ) : null}
      </PageState>
    </>
  );
}
