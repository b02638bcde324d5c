/*
 * Offers a sign-up button whose look the caller chooses through kind. A press is recorded first,
 * then the address from the member's texts opens.
 */
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { openWebPage } from '@/components/outside/openWebPage';
import { useTexts } from '@/member/texts';
import { useRecordStep } from '../useRecordStep';

/** Opens Medicare's own sign-up page. */
export function SignUpButton({ kind }: Pick<AppButtonProps, 'kind'>) {
  const texts = useTexts('ageInData');
  const record = useRecordStep('MEDICARE_PLANNING_CENTER');
  const signUp = () => {
    record('MEDICARE_SIGN_UP');
    openWebPage(texts.signUpLink);
  };
  return <AppButton kind={kind} title={texts.signUpButton} onPress={signUp} />;
}
