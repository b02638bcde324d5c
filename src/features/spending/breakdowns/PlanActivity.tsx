/*
 * Shows how far the plan's limits are used, and leads on to the breakdown, medicines, benefits and
 * claims. A single useAmounts result feeds the page frame, the limit cards, the plan year and the
 * visits, so they agree on person and network. The links and the editors' content form the footer,
 * which AmountsPage keeps back while the amounts load but shows in its other states. The two sorts
 * of content are requested for the same person and network as the amounts.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { Card, RowCard } from '@/components/cards/Card';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppHeader } from '@/components/page/AppHeader';
import { AppText } from '@/components/text/AppText';
import { HtmlViewer } from '@/components/text/HtmlViewer';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { AmountsPage } from '../AmountsPage';
import { LimitCards } from '../limits/LimitCards';
import { PlanVisits } from '../limits/PlanVisits';
import { PlanYear } from '../PlanYear';
import type { layouts } from '../screens';
import { useAmounts } from '../useAmounts';
import { useSpendingTitle } from '../useWhose';
import { ContentTiles } from './ContentTiles';
import { useFollowLink } from './useFollowLink';
import { usePlanContent } from './usePlanContent';

/**
 * How many visits PlanVisits is told to add at a time.
 */
const VISITS_AT_A_TIME = 3;

/** How much of the plan's limits is used, with the editors' notes. */
export default function PlanActivity() {
  // Sent after each render. The event is called an error, but isn't one.
  useEffect(() => {
    // The effect has no dependency list, so both events are repeated whenever the page renders
    // again, for example after a change of network.
    sendEvent('Benefits scenario', 'deductibles', 'deductibles error');
    sendEvent('Benefits scenario', 'Deductibles', 'Deductibles list');
  });
  const texts = useTexts('deductibles');
  // Typed by the digital layout, so a screen name that this layout lacks doesn't compile. Benefits
  // and claims lie outside this feature and go through NavigationService instead.
  const { navigate } = useModule<typeof layouts.digital>();
  const follow = useFollowLink();
  const shown = useAmounts();
  const { whose, network, answer, amounts } = shown;
  // Content knows just two networks, so the tiers and the preferred network count as inside:
  // tier2Network gives INN, and outNetwork alone gives OON.
  const networkType = network === 'outNetwork' ? 'OON' : 'INN';
  // One card takes the first piece of content, whereas the tiles below receive their whole list.
  const [beside] = usePlanContent('planActivityDonutContent', whose, networkType);
  const tiles = usePlanContent('planActivityFooterContent', whose, networkType);

  const title = useSpendingTitle(whose);
  return (
    <>
      <AppHeader title="planActivity" />
      <AmountsPage
        shown={shown}
        footer={
          <>
            <RowCard>
              <LinkRow
                bold
                title={texts.byMonth}
                note={texts.byMonthNote}
                onPress={() => navigate('planBreakdown')}
              />
              <LinkRow title={texts.pharmacySpending} onPress={() => navigate('pharmacySpending')} />
              <LinkRow title={texts.viewBenefits} onPress={() => NavigationService.navigate('benefits')} />
              <LinkRow title={texts.viewClaims} onPress={() => NavigationService.navigate('claims')} />
            </RowCard>
            {beside ? (
              <Card>
                <HtmlViewer value={beside.body} onLink={follow} />
              </Card>
            ) : null}
            <ContentTiles tiles={tiles} />
          </>
        }
      >
        <View style={styles.heading}>
          <AppText variant="heading" style={styles.title}>
            {title}
          </AppText>
          <InfoTip title={texts.plansInfoNote}>{texts.plansInfoNoteDesc}</InfoTip>
        </View>
        <LimitCards amounts={amounts} chart="donut" />
        <PlanYear shown={shown} />
        <PlanVisits
          visits={answer?.planVisits ?? []}
          step={VISITS_AT_A_TIME}
          onMore={() => sendEvent('Deductibles scenario', 'loading more plan limits', 'load more')}
        />
      </AmountsPage>
    </>
  );
}

/**
 * The title may shrink, so a long one wraps and leaves room for the info button beside it.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
});
