import { AppButton } from '@/components/AppButton';
import { NavigationService } from '@/navigation/NavigationService';
import { useTexts } from '@/session/texts';

/** Starts a message to the plan: about a claim, or about no claim in particular. */
export function AskButton({ claimNumber }: { claimNumber?: string }) {
  const { askQuestion } = useTexts('claims');
  const about = claimNumber ? { claimNumber } : {};
  const ask = () =>
    NavigationService.open('messageCenter', { screen: 'composeMail', topicKey: 'Claim Status', ...about });
  return <AppButton kind="outlined" title={askQuestion} onPress={ask} />;
}
