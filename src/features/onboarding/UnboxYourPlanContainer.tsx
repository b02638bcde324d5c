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
  /** If omitted, the list of tasks opens. */
  screen?: 'UnBoxYourPlan' | 'Questionary' | 'AccountSetup' | 'ExploreMyPlan' | 'HRA';
  /** This member can have a nurse. */
  enableCareManagement?: boolean;
}

/** The onboarding. It opens once it's known which tasks this member has, and where to continue. */
export default function UnboxYourPlanContainer({ screen, enableCareManagement = false }: OnboardingLink) {
  const { dispatch, getState } = useStore<object>();
  const { ubypInitFetching, ubypInitSuccess, ubypInitFailure } = useSelector(unboxYourPlan.read);
  const [hub, setHub] = useState<Omit<Hub, 'answered' | 'noteAnswered'>>();
  const [answered, setAnswered] = useState<readonly string[]>([]);
  const ask = () => void dispatch(unboxYourPlan.actions.ubypInitRequest());

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the page opens
  useEffect(() => {
    // The home has already requested this, unless the member didn't come from there.
    if (!ubypInitFetching && !ubypInitSuccess) ask();
    // After this visit, the home doesn't need to show the same tasks in a prompt.
    dispatch(dashboard.actions.showUbypPrompt(false));
    return () => {
      // Updates the tasks for the home and the next visit, unless the member has signed out.
      if (unboxYourPlan.read(getState()).ubypInitSuccess) ask();
    };
  }, []);

  // The visible pages stay the same while the onboarding is open, even after a task has been completed.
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
