import { type AccumulatorControl, CostAccumulator } from '@/care/costs/CostAccumulator';
import { VisitLimits } from '@/care/costs/VisitLimits';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import { type PricedEstimate, usePrice, usePriceOutside } from '../priced';
import { useOpening } from '../useOpening';
import { EstimateBanner } from './EstimateBanner';
import { ResultPage } from './ResultPage';

const EVENTS: Partial<Record<AccumulatorControl, string>> = {
  Member: 'INDIVIDUAL_TOGGLE',
  Family: 'FAMILY_TOGGLE',
  glossary: 'VIEW_HEALTH_CARE_GLOSSARY',
};

/** How the price counts toward the deductible and the most that the member pays in a year. */
export default function HowThisApplies({ estimate }: { estimate: PricedEstimate }) {
  const texts = useTexts('providerSearch');
  const { outsideUnknown } = useTexts('setsOfServicesCompare');
  const tell = useFindCareEvent();
  const [isOutside, setOutside] = useKeptState('outside of the network', false);
  const within = usePrice(estimate, { takesHeld: true });
  const outside = usePriceOutside(estimate, isOutside);
  const { state, answer, retry } = isOutside ? outside : within;
  const isUnknown = isOutside && state === 'shown' && !(answer?.showOonFamily && answer.showOonIndv);
  const page = isOutside ? 'SOS_DETAILS_OON' : 'SOS_DETAILS';

  useOpening('SOSStep7 | How this Applies', 'SOS_DETAILS', 'HOW_IT_ADDS_UP', 'INDIVIDUAL_TOGGLE');
  const change = () => {
    if (isOutside) tell('SOS_DETAILS_OON', 'SEE_INN_COST');
    else tell('SOS_DETAILS', 'SEE_OON_HOW_IT_ADDS_UP');
    setOutside(!isOutside);
  };
  const limits = answer?.visitLimits ?? [];
  return (
    <ResultPage title={texts.provCostPgTab2}>
      <PageState state={state} onRetry={retry}>
        <EstimateBanner estimate={estimate} price={answer}>
          <AppButton
            kind="smallLink"
            startsLeft
            title={isOutside ? texts.innEstimate : texts.seeOutOfNetwork}
            onPress={change}
          />
        </EstimateBanner>
        {isUnknown ? <MessageBanner>{outsideUnknown}</MessageBanner> : null}
        {answer && !isUnknown ? (
          <CostAccumulator
            costs={answer}
            isOON={isOutside}
            onControl={control => {
              const event = EVENTS[control];
              if (event) tell(page, event);
            }}
          />
        ) : null}
        {limits.length ? <VisitLimits limits={limits} /> : null}
      </PageState>
    </ResultPage>
  );
}
