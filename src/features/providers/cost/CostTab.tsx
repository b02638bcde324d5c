import { useContext, useState } from 'react';
import { useSelector } from 'react-redux';
import { CostAccumulator } from '@/care/costs/CostAccumulator';
import { VisitLimits } from '@/care/costs/VisitLimits';
import { EMERGENCY_ROOMS } from '@/care/kinds/codes';
import { getFindCareFlags, numberOf } from '@/care/selectors';
import { useCareNameFor } from '@/care/useCareName';
import type { CostTriage } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { Points } from '@/components/text/Points';
import { formatPrice } from '@/format/money';
import { getOrvStatus } from '@/member/plan/contracts';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { Procedure } from '@/services/member/providers';
import { fill } from '@/texts/fill';
import { ChoosingContext } from '../details/choosing';
import { CostCard } from './CostCard';
import { limitsShown } from './limitsShown';
import { ProviderToProcedure } from './ProviderToProcedure';
import { ServicesModal } from './ServicesModal';
import { useCostEvents } from './useCostEvents';
import type { Costs } from './useCosts';

interface CostTabProps {
  provider: ProviderDetailsRecord;
  isOOS: boolean;
  costs: Costs;
  costTriageValue?: CostTriage;
  /** Called for another procedure, so that the page scrolls up to its cost, which is far above the questions. */
  onNewCost: () => void;
}

/**
 * What care by this provider costs the member, how that counts toward the yearly limits, and which other procedures are
 * available.
 */
export function CostTab({ provider, isOOS, costs, costTriageValue, onNewCost }: CostTabProps) {
  const texts = useTexts('providerSearch');
  const { tryAgain } = useTexts('general');
  const nameCare = useCareNameFor(useContext(ChoosingContext).personNum);
  const flags = useSelector(getFindCareFlags);
  const isMedicare = useSelector(getOrvStatus);
  const planKind = useSelector(getPlanKind);
  const { inside, outside, isOutsideWanted, procedure, unpriced } = costs;
  const isOON = isOutsideWanted && outside.state === 'shown';
  const shown = isOON ? outside.answer : inside;
  const events = useCostEvents({ isOOS, isOON, costTriageValue });
  const visit = numberOf(costs.visit?.estimatedCostShare);
  const limits = limitsShown({ inside, outside: outside.answer, isOON, isMedicare, flags });

  const isEmergencyRoom = provider.primarySpecialtyId === EMERGENCY_ROOMS;
  const nextSteps = isEmergencyRoom ? texts.nextStepsInEmergency : texts.nextStepsText[planKind];

  const [isExplaining, setExplaining] = useState(false);

  const choose = async (next: Procedure) => {
    if (await costs.choose(next)) onNewCost();
  };
  const goBack = () => {
    events.tell('FIND_CARE_DETAILS_NEW_COST', 'RETURN_PREVIOUS_COST');
    costs.goBack();
  };
  return (
    <PageState state={costs.state} onRetry={costs.retry}>
      {costs.hasEarlier ? <AppButton kind="link" title={texts.previousProcedure} onPress={goBack} /> : null}
      <SectionHeading
        title={nameCare(
          procedure?.label ??
            inside?.pricedFor ??
            (provider.providerEntityType === 'Facility' ? texts.visit : texts.officeVisit),
        )}
      />
      <CostCard provider={provider} isOOS={isOOS} isOON={isOON} costs={costs} shown={shown} events={events} />
      {procedure && visit !== null && !isOON ? (
        <AppText>{fill(texts.visitCosts, { amount: formatPrice(visit) })}</AppText>
      ) : null}
      {inside && texts.showCostAccums === 'true' ? (
        <CostAccumulator
          key={String(isOON)}
          costs={shown ?? inside}
          isOON={isOON}
          isPpnProvider={provider.isPpnProvider}
          onControl={events.countControl}
        />
      ) : null}
      {limits.length && texts.showCostLimits === 'true' ? (
        <VisitLimits limits={limits}>
          <AppButton
            kind="smallLink"
            startsLeft
            title={texts.limitedServices}
            onPress={() => setExplaining(true)}
            style={{ alignSelf: 'flex-start' }}
          />
        </VisitLimits>
      ) : null}
      {isExplaining ? <ServicesModal onClose={() => setExplaining(false)} /> : null}
      {!isOOS && texts.showProviderToProcedure === 'true' ? (
        <ProviderToProcedure provider={provider} onChoose={choose} costTriageValue={costTriageValue}>
          {unpriced ? (
            <MessageBanner
              level="warning"
              link={
                unpriced.isUnknown
                  ? { title: tryAgain, onPress: () => choose(unpriced.procedure) }
                  : undefined
              }
            >
              {unpriced.isUnknown ? texts.newCostFailed : texts.noNewCost}
            </MessageBanner>
          ) : null}
        </ProviderToProcedure>
      ) : null}
      {numberOf(shown?.estimatedCostShare) === null ? null : (
        <>
          <SectionHeading title={texts.nextSteps} />
          <Card>
            <Points of={nextSteps.split('\n')} />
          </Card>
        </>
      )}
    </PageState>
  );
}
