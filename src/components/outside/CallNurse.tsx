import { phones } from '@/texts/phones';
import { AppButton, type AppButtonProps } from '../buttons/AppButton';
import { useCall } from './useCall';
import { useEmergencyTexts } from './useEmergencyTexts';

/** For whoever got no answer: a nurse knows whether it can wait. */
export function CallNurse({ kind }: Pick<AppButtonProps, 'kind'>) {
  const call = useCall();
  return (
    <AppButton
      kind={kind}
      title={useEmergencyTexts().callNurse}
      onPress={() => call(phones.nurseLine.number)}
    />
  );
}
