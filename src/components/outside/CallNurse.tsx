import { useSelector } from 'react-redux';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { phones } from '@/texts/phones';
import { AppButton, type AppButtonProps } from '../buttons/AppButton';
import { useHasRoom } from '../text/useHasRoom';
import { useCall } from './useCall';
import { useEmergencyTexts } from './useEmergencyTexts';

/** For members who got no answer: a nurse can say whether it may wait. Dental plans have no nurses. */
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
