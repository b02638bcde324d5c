import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import type { Consents } from './useConsents';

/** Why the choices aren't saved, and the way to find out where nobody knows. */
export function SavingTrouble({ consents: { problem, sending } }: { consents: Consents }) {
  const { tryAgain } = useTexts('general');
  return (
    <>
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
      {sending.state === 'unknown' ? <AppButton title={tryAgain} onPress={sending.findOut} /> : null}
    </>
  );
}
