/*
 * Puts together the first page of the health center. It asks for the tasks, the nurse's data, the
 * points, the prescriptions and the planning center's content itself, joins their states into one,
 * and then spreads each result into the section that draws it. So a single retry covers them all,
 * while a section can still react to its own state. The emergency line and the greeting stand
 * outside the shared `PageState` and don't depend on these answers.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EmergencyLine } from '@/components/outside/EmergencyLine';
import { AppHeader } from '@/components/page/AppHeader';
import { Columns } from '@/components/page/Columns';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { PlanningCenterCard } from '@/features/ageIn/parts';
import { capital } from '@/format/capital';
import { getHelpedName } from '@/member/plan/contracts';
import { getOwnName } from '@/member/plan/memberInfo';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { sendScreenView } from '@/services/analytics';
import { fill } from '@/texts/fill';
import { careLaunchpad } from '../state';
import { useCareTasks } from '../tasks/useCareTasks';
import { useCareEvents } from '../useCareEvents';
import { useCareStart } from '../useCareStart';
import { useCareTexts } from '../useCareTexts';
import { useTogether } from '../useTogether';
import { Medicines, usePrescriptions } from './Medicines';
import { MoreCare } from './MoreCare';
import { EVERYTHING, NextTasks } from './NextTasks';
import { Nurse, useNurse } from './Nurse';
import { Programs } from './Programs';
import { Readings } from './Readings';
import { RewardsSoFar, useYearlyPoints } from './RewardsSoFar';

/** The start of the health center, with the next steps for the member's health. */
export default function CareLaunchpad() {
  const texts = useCareTexts();
  const { pop } = useModule();
  const tell = useCareEvents('MY_HEALTH_CENTER');
  const tasks = useCareTasks(EVERYTHING);
  const nurse = useNurse();
  const points = useYearlyPoints();
  const prescriptions = usePrescriptions();
  const planningCenter = usePlanningCenter();
  // `nurse.parts` and `points.parts` are lists because each covers several requests. The nurse's
  // list is empty for the brand without nurse calls, so nothing there can hold up the page.
  const { state, retry } = useTogether(useCareStart(), [
    tasks,
    prescriptions,
    planningCenter,
    ...nurse.parts,
    ...points.parts,
  ]);
  // The name is put in lower case before its first letter is raised, so "ADA" becomes "Ada". If
  // there is no name, the greeting falls back to a fixed header.
  const name = capital(useSelector(getOwnName).toLowerCase());
  const helped = useSelector(getHelpedName);
  // The empty list of dependencies sends the view once per mount, not again on each render as
  // answers come in.
  useEffect(() => sendScreenView('Zu Rorede Daruda'), []);
  // The event is sent before `pop`, while this page is still there.
  const goBack = () => {
    tell('DASHBOARD');
    pop();
  };
  return (
    <>
      <AppHeader hideMenu text={texts.healthCenterTitle} onBack={goBack} />
      <Screen wide>
        <EmergencyLine />
        <View>
          <AppText variant="title">
            {name ? fill(texts.clpGreeting, { name }) : texts.clpStaticHeader}
          </AppText>
          <AppText>
            {helped ? fill(texts.clpHelperSubHeader, { name: helped }) : texts.clpStaticSubHeader}
          </AppText>
        </View>
        <PageState state={state} onRetry={retry}>
          <Columns>
            <View style={styles.column}>
              <NextTasks {...tasks} />
              <Nurse {...nurse} />
            </View>
            <View style={styles.column}>
              <RewardsSoFar {...points} />
              <Readings />
              <Medicines {...prescriptions} />
            </View>
          </Columns>
          <Programs />
          <PlanningCenter {...planningCenter} />
          <MoreCare />
          <View>
            <AppText variant="bodyBold">{texts.footerTitle}</AppText>
            <AppText variant="note">{texts.footerBody}</AppText>
          </View>
        </PageState>
      </Screen>
    </>
  );
}

/**
 * A hook of its own, so that its return type can also describe the props of `PlanningCenter`.
 */
const usePlanningCenter = () =>
  useAnswer(careLaunchpad, careLaunchpad.calls.getHealthCenterAgeInContent, {
    doctype: 'carousalCard',
    contentType: 'medicareagein',
  });

/**
 * Takes the last entry of the answer. If the answer, its list or its body is missing, the card
 * gets `undefined` as its data.
 */
function PlanningCenter({ answer }: ReturnType<typeof usePlanningCenter>) {
  return (
    <PlanningCenterCard
      data={answer?.data?.at(-1)?.body?.child}
      page={{ capability: 'GET_CARE', subCapability: 'My_Health_Center' }}
      type="get care dashboard"
    />
  );
}

const styles = StyleSheet.create({ column: { gap: 15 } });
