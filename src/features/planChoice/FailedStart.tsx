import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { PhoneText } from '@/components/outside/PhoneText';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { CardWithoutPlan } from '@/features/idCard/parts';
import { getCurrentSelectedContract, hasOtherPlans } from '@/member/plan/contracts';
import { openPlan } from '@/member/plan/openPlan';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { signOut } from '@/session/signOut';
import { StayWithPlan } from './StayWithPlan';
import { useAskToLeave } from './useAskToLeave';

/**
 * Shown if the member's chosen plan couldn't be opened. The app keeps trying to open the same plan, and the member can
 * always leave this page. Meanwhile it shows the ID card and a phone number.
 */
export function FailedStart({ fromChoice }: { fromChoice?: boolean }) {
  const store = useStore<object>();
  const texts = useTexts('interstitial');
  const { callMessage } = useTexts('login');
  const [state, setState] = useState<'failed' | 'loading'>('failed');
  const tryAgain = async () => {
    setState('loading');
    await openPlan(store, { fromChoice });
    setState('failed');
  };
  // Below lies the choice of plans, or else only the sign-in page, which would leave the member signed in.
  useAskToLeave({ isWayBack: !fromChoice });
  const hasChoice = useSelector(hasOtherPlans);
  const { partyId, planId, contractNumber } = useSelector(getCurrentSelectedContract) ?? {};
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
      <PageState keepsAsking state={state} onRetry={tryAgain} />
      {/* Without a plan, the card could be somebody else's. */}
      {contractNumber ? <CardWithoutPlan key={`${partyId} ${planId}`} /> : null}
      <PhoneText centered>{callMessage}</PhoneText>
    </Screen>
  );
}
