import { useDispatch } from 'react-redux';
import { PlaceLine } from '@/care/place/PlaceLine';
import { useInState } from '@/care/place/useInState';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { WhoNeedsCare } from '@/care/WhoNeedsCare';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/useHardwareBack';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { useOpening } from '../useOpening';
import { StepPage } from './StepPage';

const { actions } = myCareTeam;

/** Who needs care, and near which place. */
export default function CostEstimateSOS() {
  const texts = useTexts('providerSearch');
  const dispatch = useDispatch();
  const tell = useFindCareEvent();
  const { navigate, pop } = useModule<CareScreens>();
  useFindCareStart();
  const { whenInState, notice } = useInState({
    onEstimate: () => navigate('costEstimateCategory', { isOOS: true }),
  });

  useOpening('SOSStep1');

  const leave = () => {
    dispatch(actions.clearAllFilters());
    pop();
  };
  useHardwareBack(() => {
    leave();
    return true;
  }, true);
  return (
    <StepPage
      step={1}
      title={texts.headerStep1}
      note={texts.descrStep1}
      onBack={leave}
      bottom={
        <AppButton
          title={texts.btnContinue}
          onPress={() => whenInState(() => navigate('CostEstimateServiceSelect'))}
        />
      }
    >
      <WhoNeedsCare onChoose={() => tell('TRIAGE_COST_ONE', 'PLAN_MEMBER_DDL')} />
      <AppText variant="bodyBold">{texts.estimateNear}</AppText>
      <PlaceLine isNeeded onNamed={() => tell('TRIAGE_COST_ONE', 'LOCATION_ENTRY')} />
      {notice}
    </StepPage>
  );
}
