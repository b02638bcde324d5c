import { AppButton } from '@/components/buttons/AppButton';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { count } from './useSteps';

/** A phone number for questions about the plans. */
export function CallAgent({ phone }: { phone?: string }) {
  const texts = useTexts('prebill');
  const dial = useCall();
  if (!phone) return null;
  const call = () => {
    count('on call agent', 'calling agent for prebill info');
    dial(phone);
  };
  return <AppButton kind="link" title={fill(texts.callAgent, { phone })} onPress={call} />;
}
