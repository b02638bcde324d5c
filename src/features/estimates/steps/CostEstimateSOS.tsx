import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PlaceLine } from '@/care/place/PlaceLine';
import { useInState } from '@/care/place/useInState';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { getRelationships, getSearchedMember } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { DropDownButton } from '@/components/form/DropDownButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/useHardwareBack';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { SearchedMember } from '@/services/member/findCareStart';
import { useOpening } from '../useOpening';
import { StepPage } from './StepPage';

const { actions } = myCareTeam;

/** Who needs care, and near which place. */
export default function CostEstimateSOS() {
  const texts = useTexts('providerSearch');
  const dispatch = useDispatch();
  const tell = useFindCareEvent();
  const { navigate, pop } = useModule<CareScreens>();
  const people = useSelector(getRelationships);
  const person = useSelector(getSearchedMember);
  useFindCareStart();
  const { whenInState, notice } = useInState({
    onEstimate: () => navigate('costEstimateCategory', { isOOS: true }),
  });

  const choose = (chosen: SearchedMember | undefined) => {
    if (chosen) dispatch(actions.actionChangeMemberNameValue(chosen));
  };
  const begin = useEffectEvent(() => {
    if (!people.some(({ value }) => value === person?.value)) choose(people[0]);
  });
  useOpening('SOSStep1');
  useEffect(() => {
    if (people.length) begin();
  }, [people]);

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
      {people.length > 1 ? (
        <DropDownButton
          title={texts.estimateFor}
          entries={people.map(({ label = '', value }) => ({ label, value }))}
          selected={person?.value}
          onSelect={(_entry, position) => {
            tell('TRIAGE_COST_ONE', 'PLAN_MEMBER_DDL');
            choose(people[position]);
          }}
        />
      ) : null}
      <AppText variant="bodyBold">{texts.estimateNear}</AppText>
      <PlaceLine isNeeded onNamed={() => tell('TRIAGE_COST_ONE', 'LOCATION_ENTRY')} />
      {notice}
    </StepPage>
  );
}
