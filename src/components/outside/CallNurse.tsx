import { useSelector } from 'react-redux';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { phones } from '@/texts/phones';
import { AppButton, type AppButtonProps } from '../buttons/AppButton';
import { useCall } from './useCall';
import { useEmergencyTexts } from './useEmergencyTexts';

/** For whoever got no answer: a nurse knows whether it can wait. Plans for teeth alone have no nurses. */
export function CallNurse({ kind }: Pick<AppButtonProps, 'kind'>) {
  const call = useCall();
  const { callNurse } = useEmergencyTexts();
  if (useSelector(getMemberContractPlanName).isDentalOnly) return null;
  return <AppButton kind={kind} title={callNurse} onPress={() => call(phones.nurseLine.number)} />;
}
