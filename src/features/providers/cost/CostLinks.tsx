import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { numberOf } from '@/care/selectors';
import { AppButton } from '@/components/buttons/AppButton';
import { Dialog } from '@/components/feedback/Dialog';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { AppText } from '@/components/text/AppText';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { CostCardProps } from './CostCard';

/** Links from a price to related pages. */
export function CostLinks({ isOOS, isOON, costs, shown, events }: CostCardProps) {
  const texts = useTexts('providerSearch');
  const { compareMedicalCostsLink } = useTexts('careTeam');
  const hasNetwork = useSelector(getPlanKind) !== 'supplement';
  const { navigate } = useModule<CareScreens>();
  const [showsFactors, setShowsFactors] = useState(false);
  const { procedure, isOutsideWanted, setOutsideWanted, outside } = costs;

  const changeNetwork = () => {
    events.tell(events.page, isOON ? 'SEE_INN_COST' : 'SEE_OON_COST');
    setOutsideWanted(!isOON);
    if (isOutsideWanted && outside.state !== 'loading') outside.retry();
  };
  const showFactors = () => {
    sendEvent('modal_view', { modal_name: 'cost key factors', modal_location: '[modal location value]' });
    events.tell(events.page, 'COST_KEY_FACTORS');
    setShowsFactors(true);
  };
  const showRelated = () => {
    events.tell('FIND_CARE_DETAILS_NEW_COST', 'SEE_RELATED_PROVIDERS', { procedure: procedure?.label });
    if (procedure)
      navigate('providerSearch', {
        wanted: {
          title: procedure.label,
          categoryCode: 'All',
          searchTerm: { code: procedure.value.code, type: 'procedure' },
          comingFrom: 'costDetails',
        },
      });
  };
  const startNewSearch = () => {
    events.tell('FIND_CARE_DETAILS_OON', 'START_NEW_SEARCH');
    navigate('findCare');
  };
  const showSpending = () => {
    events.tell(isOON ? 'FIND_CARE_DETAILS_OON' : 'FIND_CARE_DETAILS', 'COST_CURRENT_SPENDING');
    NavigationService.navigate('deductibles');
  };
  const { leave, terms } = useLeaveApp((address: string) => {
    sendEvent('provider detail scenario', 'cost terms of use', 'accept terms of use');
    openWebPage(address);
  });
  return (
    <View style={styles.links}>
      {numberOf(shown?.estimatedCostShare) === null ? (
        <AppButton
          kind="link"
          startsLeft
          title={texts.compareCosts}
          onPress={() => leave(compareMedicalCostsLink)}
        />
      ) : (
        <AppText variant="small">
          {`${texts.keyFactorsIntro} `}
          <AppText variant="small" onPress={showFactors}>
            {texts.keyFactors}
          </AppText>
        </AppText>
      )}
      <AppButton kind="link" startsLeft title={texts.currentSpending} onPress={showSpending} />
      {hasNetwork ? (
        <AppButton
          kind="link"
          startsLeft
          title={isOON ? texts.seeInNetwork : texts.seeOutOfNetwork}
          busy={isOutsideWanted && outside.state === 'loading'}
          onPress={changeNetwork}
        />
      ) : null}
      {isOON ? (
        <AppButton kind="link" startsLeft title={texts.startNewSearch} onPress={startNewSearch} />
      ) : null}
      {procedure && !isOOS && !isOON ? (
        <AppButton kind="link" startsLeft title={texts.relatedProvText} onPress={showRelated} />
      ) : null}
      {isOutsideWanted && (outside.state === 'failed' || outside.state === 'refused') ? (
        <MessageBanner level="error">{texts.outsideFailed}</MessageBanner>
      ) : null}
      {showsFactors ? (
        <Dialog title={texts.keyFactors} closable onDismiss={() => setShowsFactors(false)}>
          {texts.keyFactorsText.split('\n').map(factor => (
            <AppText key={factor}>{`• ${factor}`}</AppText>
          ))}
        </Dialog>
      ) : null}
      {terms}
    </View>
  );
}

const styles = StyleSheet.create({ links: { alignItems: 'flex-start' } });
