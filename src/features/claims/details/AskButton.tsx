import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

interface AskButtonProps {
  /** Omitted if the question isn't about a particular claim. */
  claimNumber?: string;
  /** The patient's first and last name. */
  patient?: readonly (string | undefined)[];
}

/** Starts a message to the plan. Only members themselves can write these. */
export function AskButton({ claimNumber, patient }: AskButtonProps) {
  const { askQuestion } = useTexts('claims');
  const isCaregiver = useSelector(getCaregiverStatus);
  const person = patient?.join(' ');
  const matter = { topicKey: 'Claim Status', claimNumber, person };
  const ask = () => NavigationService.navigate('messageCenter', { screen: 'composeMail', ...matter });
  if (isCaregiver) return null;
  return <AppButton kind="outlined" title={askQuestion} onPress={ask} />;
}
