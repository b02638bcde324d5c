import { useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/AppButton';
import { HomeHeader } from '@/components/AppHeader';
import { AppText } from '@/components/AppText';
import { Screen } from '@/components/Screen';
import { NavigationService } from '@/navigation/NavigationService';
import { getCurrentSelectedContract } from '@/session/contracts';
import { dashboard } from '@/session/dashboard';
import { login } from '@/session/login';
import { useTexts } from '@/session/texts';
import { getHomeLayout } from './selectors';
import { useArrival } from './useArrival';

export default function DashboardContainer() {
  const dispatch = useDispatch();
  const { getState } = useStore<object>();
  // A home keeps its generation for as long as it is open.
  const [layout] = useState(() => getHomeLayout(getState()));
  useArrival(layout === 'navredesign');
  const texts = useTexts('dashboard');
  const contract = useSelector(getCurrentSelectedContract);
  const firstName = useSelector(
    (root: object) => dashboard.read(root).config?.data.memberView?.demographicInfo?.firstName,
  );

  const signOut = () => {
    dispatch(login.actions.logoutRequest());
    NavigationService.replace('login');
  };
  return (
    <>
      <HomeHeader />
      <Screen>
        <AppText variant="title">{`${texts.hello}, ${firstName}`}</AppText>
        <AppText variant="note">{contract?.planName}</AppText>
        <AppButton kind="outlined" title={texts.signOut} onPress={signOut} />
      </Screen>
    </>
  );
}
