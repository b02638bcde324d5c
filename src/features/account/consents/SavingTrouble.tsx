import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import type { Consents } from './useConsents';

/** Says why the choices aren't saved. If that is unknown, offers to check. */
export function SavingTrouble({ consents: { problem, sending } }: { consents: Consents }) {
  const { tryAgain } = useTexts('general');
  return (
    <>
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
      {sending.state === 'unknown' ? <AppButton title={tryAgain} onPress={sending.findOut} /> : null}
    </>
  );
}
