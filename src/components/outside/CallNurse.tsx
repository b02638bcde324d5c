import { useSelector } from 'react-redux';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { phones } from '@/texts/phones';
import { AppButton, type AppButtonProps } from '../buttons/AppButton';
import { useHasRoom } from '../text/useHasRoom';
import { useCall } from './useCall';
import { useEmergencyTexts } from './useEmergencyTexts';

/** For whoever got no answer: a nurse knows whether it can wait. Plans for teeth alone have no nurses. */
export function CallNurse({ kind }: Pick<AppButtonProps, 'kind'>) {
  const call = useCall();
  const { askNurse, callNurse } = useEmergencyTexts();
  const hasRoom = useHasRoom();
  if (useSelector(getMemberContractPlanName).isDentalOnly) return null;
  return (
    <AppButton
      kind={kind}
      title={hasRoom ? callNurse : askNurse}
      label={callNurse}
      onPress={() => call(phones.nurseLine.number)}
    />
  );
}
