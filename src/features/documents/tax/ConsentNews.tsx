import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import type { useConsent } from './useConsent';
import { useTaxEvents } from './useTaxEvents';

/** What has become of the member's decision. Consent shows by itself: the forms are here. */
export function ConsentNews({ consent }: { consent: ReturnType<typeof useConsent> }) {
  const { withdrawalBanner } = useTexts('taxStatements');
  const { serviceError } = useTexts('general');
  const { count } = useTaxEvents();
  const { hasFailed, isWithdrawn, close } = consent;
  if (hasFailed)
    return (
      <MessageBanner level="error" onClose={close}>
        {serviceError}
      </MessageBanner>
    );
  if (!isWithdrawn) return null;
  return (
    <MessageBanner
      level="success"
      onClose={() => {
        count('Withdraw_confirmation', 'Close');
        close();
      }}
    >
      {withdrawalBanner}
    </MessageBanner>
  );
}
