import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { messages } from '@/features/messages/state';
import { getCaregiverStatus } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

interface AskButtonProps {
  /** Left out when the question is about no claim in particular. */
  claimNumber?: string | null;
  /** Who was treated: the first and the last name. */
  patient?: readonly (string | undefined)[];
}

/** Starts a message to the plan. Only the member writes any. */
export function AskButton({ claimNumber = null, patient }: AskButtonProps) {
  const { askQuestion } = useTexts('claims');
  const dispatch = useDispatch();
  const isCaregiver = useSelector(getCaregiverStatus);
  const ask = () => {
    dispatch(messages.actions.actionSelectedClaimNumber(claimNumber));
    const person = patient?.join(' ');
    NavigationService.navigate('messageCenter', { screen: 'composeMail', topicKey: 'Claim Status', person });
  };
  if (isCaregiver) return null;
  return <AppButton kind="outlined" title={askQuestion} onPress={ask} />;
}
