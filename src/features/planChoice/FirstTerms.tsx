import { useDispatch, useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { TermsOfUse } from '@/components/outside/terms/TermsOfUse';
import { Screen } from '@/components/page/Screen';
import { openFirstPage } from '@/member/plan/openPlan';
import { useTexts } from '@/member/texts';
import { tou } from '@/member/tou';
import { signOut } from '@/session/signOut';
import { brand } from '@/themes/brand';
import { useAskToLeave } from './useAskToLeave';

/** The terms that all members must accept once, before they see anything of their plan. */
export default function FirstTerms() {
  const texts = useTexts('tou');
  const dispatch = useDispatch();
  const store = useStore<object>();
  // Going back would skip the terms, so it asks whether to sign out.
  const askToLeave = useAskToLeave();

  const enter = () => {
    dispatch(tou.actions.agreeToFirstTerms());
    openFirstPage(store, { fromChoice: true });
  };
  const askAgain = () =>
    showAlert({
      title: texts.declineTitle,
      message: texts.declineMessage,
      buttons: [
        { title: texts.backToTerms, cancels: true },
        { title: texts.leaveApp, onPress: () => signOut(dispatch) },
      ],
    });
  return (
    <Screen headerless>
      <TermsOfUse
        fillsPage
        touType="INITIAL_LOGIN_TOU"
        touText="TOU"
        appId={brand.appId}
        onAcceptPress={enter}
        onDeclinePress={touType => touType && askAgain()}
        onDismissPress={askToLeave}
        dismissTitle={texts.leaveApp}
      />
    </Screen>
  );
}
