/*
 * Shows the user id that `useFindUserId` passed along when it opened this page, and hands the same
 * id to `toSignIn` when the person moves on. The id comes from the page's parameters, not from the
 * store.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { StepPage } from '@/components/form/StepPage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { toSignIn } from '../shared/leave';
import { useRecoveryHeader } from '../shared/useRecoveryHeader';
import { Resources } from './Resources';

/**
 * Two defaults work together: a missing `data` becomes an empty object, and a missing `userId` an
 * empty string, so the page still renders when opened without parameters.
 */
export default function UserIDFound({ data: { userId = '' } = {} }: { data?: { userId?: string } }) {
  const texts = useTexts('usernameAndPassword');
  const { toSignIn: toSignInText } = useTexts('registration');
  const goBackLogin = () => {
    sendEvent('forgot userId scenario', 'forgot userId navigation', 'revert to login');
    toSignIn(userId);
  };
  return (
    <StepPage
      {...useRecoveryHeader()}
      title={texts.userIdIs}
      bottom={<AppButton title={toSignInText} onPress={goBackLogin} />}
    >
      <Card>
        <AppText variant="amount" selectable>
          {userId}
        </AppText>
        <AppText variant="note">{texts.userIdFilledIn}</AppText>
      </Card>
      <Resources />
    </StepPage>
  );
}
