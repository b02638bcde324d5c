import { AppButton } from '@/components/buttons/AppButton';
import { handleCall } from '@/components/outside/handleCall';
import { useTexts } from '@/member/texts';
import { count } from './useSteps';

/** Somebody who can explain the plans. */
export function CallAgent({ phone }: { phone?: string }) {
  const texts = useTexts('prebill');
  const { callFromPhone, cancel } = useTexts('login');
  if (!phone) return null;
  const call = () => {
    count('on call agent', 'calling agent for prebill info');
    handleCall(phone, { message: callFromPhone, close: cancel });
  };
  return <AppButton kind="link" title={texts.callAgent.replace('{phone}', () => phone)} onPress={call} />;
}
