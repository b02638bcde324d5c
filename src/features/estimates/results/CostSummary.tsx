/*
 * Shows what one estimate costs, with the price either within the network or outside it.
 * `wantsOutside` holds what the member asked for, while `isOutside` holds what the page really
 * shows, and the chosen price, the event page, the banner and the accumulator follow the second.
 * The banner's link switches between the two prices, and going back undoes a switch before it
 * leaves the page.
 */
import { useState } from 'react';
import { CostAccumulator } from '@/care/costs/CostAccumulator';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { useKeptState, useModule } from '@/navigation/useModule';
import { EstimatePage } from '../EstimatePage';
import { partsOf } from '../parts';
import { gapOf, type PricedEstimate, usePrice, usePriceOutside } from '../priced';
import { Accordian } from './Accordian';
import { EstimateBanner } from './EstimateBanner';
import { StartsAtTop } from './StartsAtTop';
import { useResultEvent } from './useResultEvent';

const WITHIN = 'SOS_DETAILS';
const OUTSIDE = 'SOS_DETAILS_OON';

/** The price of each part, within the network and outside it. */
export default function CostSummary({ estimate }: { estimate: PricedEstimate }) {
  const texts = useTexts('providerSearch');
  const { pop } = useModule();
  const [wantsOutside, setOutside] = useKeptState('outside of the network', false);
  const [isBrokenDown, setBrokenDown] = useState(false);
  const within = usePrice(estimate, { takesHeld: true });
  const outside = usePriceOutside(estimate, wantsOutside);
  // If the price outside the network can't be loaded, the one within it stays.
  const hasFailed = wantsOutside && (outside.state === 'failed' || outside.state === 'refused');
  // If the member asked for the outside price and its state is 'failed', `hasFailed` is true and
  // this is false. So `within` fills the page below an error message, events are told for
  // 'SOS_DETAILS', and the banner offers the way outside again.
  const isOutside = wantsOutside && !hasFailed;
  const { state, answer, retry } = isOutside ? outside : within;
  const page = isOutside ? OUTSIDE : WITHIN;
  const tell = useFindCareEvent();
  const count = useResultEvent(page);

  const seeOutside = () => {
    count('SEE_OON_COST_DETAILS', texts.seeOutOfNetwork);
    tell(OUTSIDE, 'COST_DETAILS');
    setOutside(true);
    // After a failure `wantsOutside` is already true, so setting it again changes nothing. The
    // retry is what asks for the price anew.
    if (hasFailed) void outside.retry();
  };
  const seeWithin = () => {
    count('SEE_INN_COST', texts.innEstimate);
    setOutside(false);
  };
  const goBack = () => (isOutside ? setOutside(false) : pop());
  // Tied to `isOutside`, not to `wantsOutside`: after a failed load the page already shows the
  // price within the network, so there is no switch left to undo.
  useHardwareBack(() => {
    setOutside(false);
    return true;
  }, isOutside);

  // 'NOT_AVAILABLE' hides the list of parts even if the answer contains estimates. Without an
  // answer the list is empty too.
  const parts =
    answer?.costAvailability?.status === 'NOT_AVAILABLE' ? [] : (answer?.procedureEstimates ?? []);
  // Read by place alongside `parts`, so `partsOf` has to keep the order of `procedureEstimates`.
  // Outside the network the list is empty, which leaves `isPastLimit` undefined for each part.
  const priced = isOutside ? [] : partsOf(answer);
  return (
    <EstimatePage header={texts.provCostPgTab1} onBack={goBack}>
      <StartsAtTop of={isOutside} />
      {hasFailed ? <MessageBanner level="error">{texts.outsideFailed}</MessageBanner> : null}
      <PageState state={state} onRetry={retry}>
        <EstimateBanner
          estimate={estimate}
          price={answer}
          isOutside={isOutside}
          onTurn={isOutside ? seeWithin : seeOutside}
        />
        {answer ? (
          <CollapsiblePanel
            title={isBrokenDown ? texts.lnkProvCostPgHideCostBrkdwn : texts.lnkProvCostPgShowCostBrkdwn}
            isOpen={isBrokenDown}
            onToggle={isOpen => {
              tell(page, isOpen ? 'SHOW_COST_BREAKDOWN' : 'HIDE_COST_BREAKDOWN');
              setBrokenDown(isOpen);
            }}
          >
            <CostAccumulator
              costs={answer}
              isOON={isOutside}
              isPpnProvider={estimate.isPreferred}
              gap={gapOf(answer)}
            />
          </CollapsiblePanel>
        ) : null}
        {parts.length ? (
          <>
            <SectionHeading title={texts.provCostPgProcEstmHdr} />
            <AppText variant="note">{texts.provCostPgProcEstmHdrBlurb}</AppText>
            <RowCard>
              {parts.map((part, place) => (
                <Accordian
                  // biome-ignore lint/suspicious/noArrayIndexKey: a treatment may have the same part twice
                  key={place}
                  data={part}
                  isPastLimit={priced[place]?.isPastLimit}
                  onToggle={() => tell(page, 'PROCEDURE_ESTIMATE_ACCORDION')}
                />
              ))}
            </RowCard>
          </>
        ) : null}
      </PageState>
    </EstimatePage>
  );
}
