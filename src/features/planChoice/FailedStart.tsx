import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { hasOtherPlans } from '@/member/contracts';
import { openPlan } from '@/member/openPlan';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { signOut } from '@/session/signOut';
import { StayWithPlan } from './StayWithPlan';

/** The plan that the member has chosen didn't open. The same one can be tried again, and nobody is stuck with it. */
export function FailedStart({ fromChoice }: { fromChoice?: boolean }) {
  const store = useStore<object>();
  const texts = useTexts('interstitial');
  const hasChoice = useSelector(hasOtherPlans);
  return (
    <Screen
      headerless
      bottom={
        <>
          <StayWithPlan />
          {hasChoice ? (
            <AppButton
              kind="link"
              title={texts.chooseAnother}
              onPress={() => NavigationService.returnTo('interstitial')}
            />
          ) : null}
          <AppButton kind="link" title={texts.signOut} onPress={() => signOut(store.dispatch)} />
        </>
      }
    >
      <PageState state="failed" onRetry={() => openPlan(store, { fromChoice })} />
    </Screen>
  );
}
