/*
 * Lays out the hub's first screen according to two facts: whether the member has Medicare and
 * whether the screen is in landscape. Members with Medicare see just the deadline band and the
 * advisor, without the steps or the quiz button.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { getMedicareStatus } from '@/member/plan/memberFlags';
import { sendScreenView } from '@/services/analytics';
import { AgentConsultation } from '../AgentConsultation';
import { useIsLandscape } from '../useIsLandscape';
import { Deadline } from './Deadline';
import { InPairs } from './InPairs';
import { QuizEntry } from './QuizEntry';
import { WayToMedicare } from './WayToMedicare';

/** The start of the planning center: when to sign up, what happens when, and who can help. */
export default function AgeInStartup() {
  const hasMedicare = useSelector(getMedicareStatus);
  const isLandscape = useIsLandscape();
  // The empty dependency list counts one view per mount, so turning the device doesn't count
  // another.
  useEffect(() => sendScreenView('Medicare Planning Center'), []);
  // Built once and placed in one of two spots: beside the deadline in landscape, last in portrait.
  const advisor = <AgentConsultation subCapability="MEDICARE_PLANNING_CENTER" type="age-in hub" />;
  return (
    <>
      <AppHeader title="ageInHub" />
      <Screen wide={isLandscape} bottom={hasMedicare ? null : <QuizEntry />}>
        <InPairs>
          <Deadline />
          {isLandscape ? advisor : null}
        </InPairs>
        {hasMedicare ? null : <WayToMedicare />}
        {isLandscape ? null : advisor}
      </Screen>
    </>
  );
}
