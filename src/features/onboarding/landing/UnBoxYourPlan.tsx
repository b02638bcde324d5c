/*
 * Builds the onboarding list by joining the fixed table of cards with the member's tasks from the
 * store. The open cards determine the next task, the total time, the expanded panel and the weight
 * of the button to the home. Once no card is open, the title and text turn to a closing message,
 * which still depends on tasks without a card, such as choosing a doctor. Pressing a card hands
 * over to useOpenTask, and arriving on the page is recorded once.
 */
import Compass from 'lucide-react-native/icons/compass';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import User from 'lucide-react-native/icons/user';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { ActionCard } from '@/components/cards/ActionCard';
import { usePanels } from '@/components/cards/usePanels';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { BoldText } from '@/components/text/BoldText';
import { getOrvStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { writtenRecordTime } from '@/services/recordTime';
import { fill } from '@/texts/fill';
import { getDashboardPromptEvent } from '../events';
import { getOnboardingTasks, getSurveyTarget, getTasksLookedFor } from '../selectors';
import { doctorTask } from '../summary/nextTasks';
import { useOpenTask } from '../useOpenTask';
import { useRecordStep } from '../useRecordStep';
import { DonePanel, TaskPanel } from './TaskPanel';

/**
 * This order decides which task is next, whatever order the back end uses. `place` is part of the
 * text keys, as in `dashboardSection1Button`, so it has to match the texts.
 */
const CARDS = [
  { name: 'ACCOUNT_SET_UP', place: 1, icon: User, minutes: 5 },
  { name: 'EXPLORE_MY_PLAN', place: 2, icon: Compass, minutes: 5 },
  { name: 'HEALTH_SURVEY', place: 3, icon: HeartPulse, minutes: 2 },
] as const;

/** The yearly assessment for members with Medicare takes longer than the two questions. */
const ASSESSMENT_MINUTES = 10;

const goHome = () => NavigationService.openPages({ name: 'home' });

/** The list of tasks for a new plan, with their durations. */
export default function UnBoxYourPlan() {
  const texts = useTexts('unBoxYourPlan');
  // If no offered task is open, this list holds the hidden ones too. A hidden task can therefore
  // be open here while `areAtHome` is false.
  const tasks = useSelector(getTasksLookedFor);
  // Members who have turned off the tasks on the home won't find them there.
  const areAtHome = useSelector(getOnboardingTasks).some(({ isDone }) => !isDone);
  const isSurvey = useSelector(getSurveyTarget) === 'Questionary';
  const openTask = useOpenTask();
  const record = useRecordStep(getDashboardPromptEvent, { writeTime: writtenRecordTime });
  // The Effect Event lets the effect use the current `record` without depending on it, so a new
  // render doesn't record another landing.
  const arrive = useEffectEvent(() => record('DASHBOARD_LANDING'));
  // `void` drops the result, since React would treat a returned value as a clean-up function.
  useEffect(() => void arrive(), []);

  // A card without a matching task is dropped. With all three open the time is 5 + 5 + 2 = 12
  // minutes, or 5 + 5 + 10 = 20 with an assessment.
  const cards = CARDS.flatMap(card => {
    const task = tasks.find(({ name }) => name === card.name);
    const minutes = card.name === 'HEALTH_SURVEY' && !isSurvey ? ASSESSMENT_MINUTES : card.minutes;
    return task ? [{ ...card, minutes, isDone: task.isDone }] : [];
  });
  const open = cards.filter(({ isDone }) => !isDone);
  // Undefined once no card is open, which the code below uses as the sign to show the closing
  // message.
  const next = open[0]?.name;
  // Receives the names of all cards, shown or not, so the set of panels stays the same when tasks
  // change.
  const panel = usePanels(
    CARDS.map(({ name }) => name),
    { open: next ? [next] : [] },
  );

  const isTourDone = cards.some(({ name, isDone }) => name === 'EXPLORE_MY_PLAN' && isDone);
  // False both when the doctor has been chosen and when the member has no such task.
  const hasNoDoctor = tasks.some(({ name, isDone }) => name === 'SELECT_MY_PCP' && !isDone);
  // Looks at tasks, not cards. If the three cards are done but SELECT_MY_PCP is open, `next` is
  // undefined and this is false, so the title is "nearly done" with `leftToDo` as its text.
  const isAllDone = tasks.every(({ isDone }) => isDone);
  const [doneTitle, doneText] = isAllDone
    ? [texts.allDoneTitle, texts.allDone]
    : [texts.nearlyDoneTitle, hasNoDoctor ? texts.leftToDo : texts.restAtHome];
  // Only the third card has a second wording, for members who get an assessment instead of the two
  // questions.
  const textOf = (place: 1 | 2 | 3) =>
    place === 3 && !isSurvey ? texts.HEALTH_SURVEY_textM : texts[`dashboardSubSection${place}`];
  return (
    <>
      <AppHeader title="unboxYourPlan" />
      <Screen bottom={<AppButton kind={next ? 'link' : 'main'} title={texts.toHome} onPress={goHome} />}>
        <PageState
          state={cards.length ? 'shown' : 'empty'}
          title={texts.noStepsTitle}
          message={texts.noSteps}
        >
          <AppText variant="title">{next ? texts.dashboardTitle : doneTitle}</AppText>
          <BoldText variant="body">
            {next
              ? `${fill(texts.timeInAll, { minutes: open.reduce((sum, { minutes }) => sum + minutes, 0) })} ${texts.dasboardDesc}`
              : doneText}
          </BoldText>
          {cards.map(({ name, place, icon, minutes, isDone }) =>
            isDone ? (
              <DonePanel key={name} icon={icon} title={texts[`dashboardSection${place}`]} />
            ) : (
              <TaskPanel
                key={name}
                icon={icon}
                title={texts[`dashboardSection${place}`]}
                note={fill(texts[`dashboardSection${place}Time`], { minutes })}
                text={textOf(place)}
                button={texts[`dashboardSection${place}Button`]}
                onPress={openTask[name]}
                isNext={name === next}
                {...panel(name)}
              />
            ),
          )}
          {hasNoDoctor ? <DoctorToChoose /> : null}
          {isTourDone ? (
            <AppButton kind="link" title={texts.tourAgain} onPress={openTask.EXPLORE_MY_PLAN} />
          ) : null}
          {next && areAtHome ? <BoldText variant="body">{texts.noTimeNow}</BoldText> : null}
        </PageState>
      </Screen>
    </>
  );
}

/**
 * Asks members to choose a doctor, if their plan requires one. This has no fixed duration, so it is separate from the
 * other tasks.
 */
function DoctorToChoose() {
  const texts = useTexts('unBoxYourPlan');
  const isMedicare = useSelector(getOrvStatus);
  const flags = useSelector(getMemberContractPlanName);
  const { icon, keys } = doctorTask;
  // `keys` gives the names of texts, not the texts themselves, chosen by Medicare and plan flags.
  // They are looked up in `texts` below.
  const [title, text, button] = keys({ isMedicare, flags });
  const choose = () => NavigationService.navigate('careTeam', { screen: 'addPcp' });
  return (
    <ActionCard
      icon={icon}
      title={texts[title]}
      text={texts[text]}
      links={[{ title: texts[button], onPress: choose }]}
    />
  );
}
