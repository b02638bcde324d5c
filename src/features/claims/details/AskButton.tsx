import { useDispatch } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { messages } from '@/features/messages/state';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

/** Starts a message to the plan: about a claim, or about no claim in particular. */
export function AskButton({ claimNumber = null }: { claimNumber?: string | null }) {
  const { askQuestion } = useTexts('claims');
  const dispatch = useDispatch();
  const ask = () => {
    dispatch(messages.actions.actionSelectedClaimNumber(claimNumber));
    NavigationService.open('messageCenter', { screen: 'composeMail', topicKey: 'Claim Status' });
  };
  return <AppButton kind="outlined" title={askQuestion} onPress={ask} />;
}
