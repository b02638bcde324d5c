import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { messages } from '@/features/messages/state';
import { getCaregiverStatus } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

/** Starts a message to the plan: about a claim, or about none in particular. Only the member writes any. */
export function AskButton({ claimNumber = null }: { claimNumber?: string | null }) {
  const { askQuestion } = useTexts('claims');
  const dispatch = useDispatch();
  const isCaregiver = useSelector(getCaregiverStatus);
  const ask = () => {
    dispatch(messages.actions.actionSelectedClaimNumber(claimNumber));
    NavigationService.navigate('messageCenter', { screen: 'composeMail', topicKey: 'Claim Status' });
  };
  if (isCaregiver) return null;
  return <AppButton kind="outlined" title={askQuestion} onPress={ask} />;
}
