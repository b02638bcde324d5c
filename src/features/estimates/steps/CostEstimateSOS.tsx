/*
 * Puts the first step of an estimate together: WhoAndWhere asks the questions, and this page
 * decides where its answers lead. Continuing goes through whenInState, which is given the move to
 * the next step, while onEstimate leads to the category page instead. The header's arrow and the
 * device's back button share one way out.
 */
import { useDispatch } from 'react-redux';
import { useInState } from '@/care/place/useInState';
import { myCareTeam } from '@/care/state';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { useOpening } from '../useOpening';
import { WhoAndWhere } from './WhoAndWhere';

/** Starts an estimate for one service or a whole treatment. */
export default function CostEstimateSOS() {
  const texts = useTexts('providerSearch');
  const dispatch = useDispatch();
  const { navigate, pop } = useModule<CareScreens>();
  const { whenInState, notice } = useInState({ onEstimate: () => navigate('costEstimateCategory') });
  useOpening('SOSStep1');

  const leave = () => {
    // The filters are in the store, which outlives this page, so they are cleared on the way out.
    dispatch(myCareTeam.actions.clearAllFilters());
    pop();
  };
  useHardwareBack(() => {
    leave();
    // By React Native's convention, true marks the press as handled. The page has already been
    // popped by then, and a second step back would go too far.
    return true;
  }, true);
  return (
    <WhoAndWhere
      step={1}
      title={texts.headerStep1}
      subtitle={texts.subHeadStep1}
      note={texts.descrStep1}
      onBack={leave}
      tellsAway={false}
      onContinue={() => whenInState(() => navigate('CostEstimateServiceSelect'))}
    >
      {notice}
    </WhoAndWhere>
  );
}
