import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import type { useConsent } from './useConsent';
import { useTaxEvents } from './useTaxEvents';

/** Shows the result of the member's decision. Giving consent needs no message, because the forms then appear. */
export function ConsentNews({ consent }: { consent: ReturnType<typeof useConsent> }) {
  const { withdrawalBanner } = useTexts('taxStatements');
  const { count } = useTaxEvents();
  const { problem, isWithdrawn, close } = consent;
  if (problem) return <MessageBanner level="error">{problem}</MessageBanner>;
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
