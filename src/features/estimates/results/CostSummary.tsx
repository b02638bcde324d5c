import { CostAccumulator } from '@/care/costs/CostAccumulator';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { Card, RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { SectionHeading } from '@/components/text/SectionHeading';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/useHardwareBack';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { type PricedEstimate, usePrice, usePriceOutside } from '../priced';
import { Accordian } from './Accordian';
import { EstimateBanner } from './EstimateBanner';
import { ResultPage } from './ResultPage';

/** The price part by part, within the network and outside of it. */
export default function CostSummary({ estimate }: { estimate: PricedEstimate }) {
  const texts = useTexts('providerSearch');
  const { pop } = useModule();
  const tell = useFindCareEvent();
  const [isOutside, setOutside] = useKeptState('outside of the network', false);
  const within = usePrice(estimate, { takesHeld: true });
  const outside = usePriceOutside(estimate, isOutside);
  const { state, answer, retry } = isOutside ? outside : within;
  const page = isOutside ? 'SOS_DETAILS_OON' : 'SOS_DETAILS';

  const change = (name: string, text: string) => {
    tell(page, name);
    sendEvent('link_click', {
      link_type: 'click_button',
      link_text: text,
      medc_feature: 'FIND_CARE',
      medc_page: page,
      medc_name: name,
    });
    if (!isOutside) tell('SOS_DETAILS_OON', 'COST_DETAILS');
    setOutside(!isOutside);
  };
  const goBack = () => (isOutside ? setOutside(false) : pop());
  useHardwareBack(() => {
    setOutside(false);
    return true;
  }, isOutside);

  const parts =
    answer?.costAvailability?.status === 'NOT_AVAILABLE' ? [] : (answer?.procedureEstimates ?? []);
  return (
    <ResultPage title={texts.provCostPgTab1} onBack={goBack}>
      <PageState state={state} onRetry={retry}>
        <EstimateBanner estimate={estimate} price={answer}>
          <AppButton
            kind="smallLink"
            startsLeft
            title={isOutside ? texts.innEstimate : texts.seeOutOfNetwork}
            onPress={() =>
              isOutside
                ? change('SEE_INN_COST', texts.innEstimate)
                : change('SEE_OON_COST_DETAILS', texts.seeOutOfNetwork)
            }
          />
        </EstimateBanner>
        {answer ? (
          <Card>
            <CollapsiblePanel
              title={texts.seeCostPageBreakdown}
              onToggle={isOpen => tell(page, isOpen ? 'SHOW_COST_BREAKDOWN' : 'HIDE_COST_BREAKDOWN')}
            >
              <CostAccumulator costs={answer} isOON={isOutside} />
            </CollapsiblePanel>
          </Card>
        ) : null}
        {parts.length ? (
          <>
            <SectionHeading title={texts.provCostPgProcEstmHdr} />
            <AppText variant="note">{texts.provCostPgProcEstmHdrBlurb}</AppText>
            <RowCard>
              {parts.map(part => (
                <Accordian
                  key={part.displayTag}
                  data={part}
                  onToggle={() => tell(page, 'PROCEDURE_ESTIMATE_ACCORDION')}
                />
              ))}
            </RowCard>
          </>
        ) : null}
      </PageState>
    </ResultPage>
  );
}
