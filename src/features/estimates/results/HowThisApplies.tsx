/*
 * Shows how an estimate's price counts toward the member's limits, within the network or outside
 * it, with any visit limits below. A request for the outside figures has three outcomes: they are
 * loading, they are complete and fill the page, or they are unusable and a dialog opens over the
 * figures within the network. `wantsOutside` drives all of this, so setting it to false both
 * returns from the outside figures and closes the dialog.
 */
import { useEffect, useEffectEvent } from 'react';
import { type AccumulatorControl, CostAccumulator } from '@/care/costs/CostAccumulator';
import { VisitLimits } from '@/care/costs/VisitLimits';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { Dialog } from '@/components/feedback/Dialog';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { useKeptState, useModule } from '@/navigation/useModule';
import { EstimatePage } from '../EstimatePage';
import { gapOf, type PricedEstimate, usePrice, usePriceOutside } from '../priced';
import { useOpening } from '../useOpening';
import { EstimateBanner } from './EstimateBanner';
import { StartsAtTop } from './StartsAtTop';
import { useResultEvent } from './useResultEvent';

const WITHIN = 'SOS_DETAILS';
const OUTSIDE = 'SOS_DETAILS_OON';

const EVENTS: Partial<Record<AccumulatorControl, string>> = {
  inNetwork: 'EPP_TABS_INN',
  preferredNetwork: 'EPP_TABS_PREFERRED',
  Member: 'INDIVIDUAL_TOGGLE',
  Family: 'FAMILY_TOGGLE',
  glossary: 'VIEW_HEALTH_CARE_GLOSSARY',
};

/** How the price counts toward the deductible and the out-of-pocket maximum. */
export default function HowThisApplies({ estimate }: { estimate: PricedEstimate }) {
  const texts = useTexts('providerSearch');
  const { outsideUnknown } = useTexts('setsOfServicesCompare');
  const { tryAgain } = useTexts('general');
  const { pop } = useModule();
  const tell = useFindCareEvent();
  const count = useResultEvent(WITHIN);
  const [wantsOutside, setWantsOutside] = useKeptState('outside of the network', false);
  const within = usePrice(estimate, { takesHeld: true });
  const outside = usePriceOutside(estimate, wantsOutside, { takesHeld: true });
  // Without an answer both flags are undefined, which counts as incomplete as soon as the state is
  // no longer 'loading'.
  const { showOonFamily, showOonIndv } = outside.answer ?? {};
  // If the figures outside the network are incomplete, the page stays with the network's.
  const isUnknown = wantsOutside && outside.state !== 'loading' && !(showOonFamily && showOonIndv);
  // Separates the two reasons for the dialog. With the state 'failed' it says that loading failed
  // and offers another try; with 'shown' but `showOonIndv` false, the answer did arrive, so it
  // says the figures are unknown and offers just the way back.
  const hasFailed = isUnknown && outside.state !== 'shown';
  // Also true while the outside figures load, so the page shows their loading state instead of the
  // old figures.
  const isOutside = wantsOutside && !isUnknown;
  const { state, answer, retry } = isOutside ? outside : within;
  const page = isOutside ? OUTSIDE : WITHIN;
  useOpening('SOSStep7 | How this Applies', WITHIN, 'HOW_IT_ADDS_UP', 'INDIVIDUAL_TOGGLE');

  const isShownOutside = isOutside && state === 'shown';
  // An effect event reads the latest `tell` without being a dependency. The effect therefore runs
  // when `isShownOutside` changes, and the opening is logged once for each time the outside
  // figures appear, not on each render.
  const enter = useEffectEvent(() => tell(OUTSIDE, 'HOW_IT_ADDS_UP'));
  useEffect(() => {
    if (isShownOutside) enter();
  }, [isShownOutside]);
  const seeOutside = () => {
    count('SEE_OON_HOW_IT_ADDS_UP', texts.seeOutOfNetwork);
    setWantsOutside(true);
  };
  const seeWithin = () => setWantsOutside(false);
  // Tied to `wantsOutside`, not to `isOutside`, so that the back button also works as a way out of
  // the dialog, when `isOutside` is already false.
  useHardwareBack(() => {
    seeWithin();
    return true;
  }, wantsOutside);

  const limits = answer?.visitLimits ?? [];
  return (
    <EstimatePage header={texts.provCostPgTab2} onBack={() => (isOutside ? seeWithin() : pop())}>
      <StartsAtTop of={isOutside} />
      <PageState state={state} onRetry={retry}>
        <EstimateBanner
          estimate={estimate}
          price={answer}
          isOutside={isOutside}
          onTurn={isOutside ? seeWithin : seeOutside}
        />
        {answer ? (
          <CostAccumulator
            costs={answer}
            isOON={isOutside}
            isPpnProvider={estimate.isPreferred}
            gap={gapOf(answer)}
            onControl={control => tell(page, EVENTS[control])}
          />
        ) : null}
        {limits.length ? <VisitLimits limits={limits} /> : null}
      </PageState>
      {isUnknown ? (
        <Dialog
          title={texts.seeOutOfNetwork}
          message={hasFailed ? texts.outsideFailed : outsideUnknown}
          buttons={[
            ...(hasFailed ? [{ title: tryAgain, onPress: outside.retry }] : []),
            { title: texts.innEstimate, kind: hasFailed ? 'outlined' : 'main', onPress: seeWithin },
          ]}
          onDismiss={seeWithin}
        />
      ) : null}
    </EstimatePage>
  );
}
