/*
 * Loads the rewards in two stages: first the init call, then the call for the chosen month, which
 * gets its parameters only once the first is shown. A choice in MonthChoice changes those
 * parameters, and with them the rows, the total and the link. Until the first stage is done, the
 * page shows its state and retries it instead.
 */
import Footprints from 'lucide-react-native/icons/footprints';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionCard } from '@/components/cards/ActionCard';
import { Card } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { MonthlyReward } from '@/services/member/rewards';
import { rewardsDigital } from '../state';
import { useRewardsLink } from '../useRewardsLink';
import { MonthChoice } from './MonthChoice';
import { lastMonth } from './months';

const { getRewardInit, postRewardsRequest } = rewardsDigital.calls;

/** The rewards for each month, as on the oldest rewards pages. */
export default function RewardsList() {
  const texts = useTexts('rewards');
  const openLink = useRewardsLink();
  // Kept for as long as the screen is mounted, so the years and months on offer do not shift if
  // midnight passes while it is open.
  const [today] = useState(() => new Date());
  // Starts at the last complete month, which is also the latest one that MonthChoice offers.
  const [chosen, choose] = useState(lastMonth(today));
  const init = useAnswer(rewardsDigital, getRewardInit, {});
  // The undefined stands for having no month to ask about yet. Passing the month at once would
  // break the order of the two calls.
  const month = useAnswer(rewardsDigital, postRewardsRequest, init.state === 'shown' ? chosen : undefined);
  // State and retry come from the same call, so the retry button repeats the one that failed
  // rather than the one waiting for it.
  const { state, retry } = init.state === 'shown' ? month : init;
  // The answer may be absent, hence the empty object. A total that parseMoney turns into zero or
  // nothing is replaced by a text; otherwise the plan's own string is shown unchanged.
  const { data: rows, totalEarned, link } = month.answer ?? {};
  // The link from the month's answer comes first, if there is one. The second link is always
  // there, as its address comes from the texts.
  const walkingLinks = [
    ...(link ? [{ title: texts.rewardsLink, onPress: () => openLink(link) }] : []),
    { title: texts.rewardsLink2, onPress: () => openLink(texts.walkingInfoLink) },
  ];
  return (
    <>
      <AppHeader title="rewardsCenter" />
      <Screen>
        <AppText variant="title">{texts.rewardsByMonth}</AppText>
        <MonthChoice today={today} chosen={chosen} onChoose={choose} />
        <PageState
          state={listState(state, rows)}
          onRetry={retry}
          title={texts.emptyMonthTitle}
          message={texts.emptyMonthText}
        >
          <Card>
            <Label
              title={texts.rewardsBalance}
              value={(parseMoney(totalEarned) && totalEarned) || texts.totalEarnedNull}
              variant="amountLarge"
            />
          </Card>
          {rows?.map((row, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two rows may be identical
            <Row key={place} {...row} />
          ))}
          <ActionCard
            icon={Footprints}
            title={texts.walkingTitle}
            text={texts.rewardsEarning}
            links={walkingLinks}
          />
        </PageState>
      </Screen>
    </>
  );
}

/**
 * Each value is optional: an empty one leaves out its label too, rather than showing a heading
 * with nothing below it.
 */
function Row({ description, MTD, YTD }: MonthlyReward) {
  const texts = useTexts('rewards');
  return (
    <Card style={styles.row}>
      {description ? <AppText variant="bodyBold">{description}</AppText> : null}
      <View style={styles.values}>
        {MTD ? <Label title={texts.rewardsMTD} value={MTD} /> : null}
        {YTD ? <Label title={texts.rewardsYTD} value={YTD} /> : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8 },
  values: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30, rowGap: 8 },
});
