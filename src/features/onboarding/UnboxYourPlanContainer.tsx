import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { dashboard } from '@/member/dashboard';
import { FeatureModule } from '@/module/FeatureModule';
import { type Hub, HubContext, mapModules } from './hub';
import { layouts } from './screens';
import { unboxYourPlan } from './state';

interface OnboardingLink {
  /** Without one, the list of first steps opens. */
  screen?: 'UnBoxYourPlan' | 'Questionary' | 'AccountSetup' | 'ExploreMyPlan' | 'HRA';
  /** A nurse may look after this member. */
  enableCareManagement?: boolean;
}

/** The first steps with a new plan. They open once it is known which of them this member has, and where they go on. */
export default function UnboxYourPlanContainer({ screen, enableCareManagement = false }: OnboardingLink) {
  const { dispatch, getState } = useStore<object>();
  const { ubypInitFetching, ubypInitSuccess, ubypInitFailure } = useSelector(unboxYourPlan.read);
  const [hub, setHub] = useState<Omit<Hub, 'answered' | 'noteAnswered'>>();
  const [answered, setAnswered] = useState<readonly string[]>([]);
  const ask = () => void dispatch(unboxYourPlan.actions.ubypInitRequest());

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    // The home has asked, unless the member came by another way.
    if (!ubypInitFetching && !ubypInitSuccess) ask();
    // Who has been here needs no greeting with the same tasks at home.
    dispatch(dashboard.actions.showUbypPrompt(false));
    return () => {
      // The home and the next visit show what was done here. Whoever has signed out has left nothing to ask about.
      if (unboxYourPlan.read(getState()).ubypInitSuccess) ask();
    };
  }, []);

  // The tasks keep their pages while they are open, also when one of them is done.
  if (!hub && ubypInitSuccess && !ubypInitFetching)
    setHub({ mappedUBYPModules: mapModules(ubypInitSuccess), enableCareManagement });
  if (hub)
    return (
      <HubContext
        value={{ ...hub, answered, noteAnswered: page => setAnswered(others => [...others, page]) }}
      >
        <FeatureModule name="UnboxYourPlan" layouts={layouts} layout="digital" screen={screen} />
      </HubContext>
    );
  return (
    <>
      <AppHeader title="unboxYourPlan" />
      <Screen>
        <PageState state={ubypInitFailure && !ubypInitFetching ? 'failed' : 'loading'} onRetry={ask} />
      </Screen>
    </>
  );
}
