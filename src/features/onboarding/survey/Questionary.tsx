/*
 * Leads the member through the survey pages that are still to be answered, then to the closing
 * summary. The pages are picked once on opening, and `place` says which of them is shown, or
 * 'end'. Continuing and skipping both go through `go`, while going back sets `place` directly or
 * leaves the survey. Both requests are made here and their answers handed down, so the pages
 * themselves only show them and call back.
 */
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { KeptStep } from '@/components/form/StepFrame';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getDashboardConfig, mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useExperience } from '@/member/useExperience';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendScreenView } from '@/services/analytics';
import { HubContext, useVisiblePages } from '../hub';
import { getTaskRecord } from '../selectors';
import { unboxYourPlan } from '../state';
import { AllSet } from '../summary/AllSet';
import { AssessmentView } from './AssessmentView';
import { ASSESSMENT, resumeAt, SURVEY_PAGES, type SurveyPlace, skipFrom } from './pages';
import { QuestionPage } from './QuestionPage';

const { getHRAQuestionaryRequest, getQuestionaryContentReq } = unboxYourPlan.calls;

/**
 * Two questions about the member's health, followed by an offer of a longer assessment. Each answer is sent when its
 * page is left.
 */
export default function Questionary() {
  const { getState } = useStore<object>();
  const { pop } = useModule();
  const { answered } = useContext(HubContext);
  const isVisible = useVisiblePages('health_survey');
  // Picked once, on mount. Filtering again after each answer would remove pages from under the
  // member and shift the neighbours and step numbers, which are found by index.
  const [pages] = useState(() => SURVEY_PAGES.filter(page => isVisible(page) && !answered.includes(page)));
  const isLooking = useSelector(mayOnlyLook);
  // Without a last visited page, `resumeAt` starts people who only look at the first page,
  // wherever the member's own task stands.
  const lastVisited = isLooking ? undefined : getTaskRecord(getState(), 'HEALTH_SURVEY')?.lastVisitedPage;
  const [place, setPlace] = useKeptState('place', resumeAt(pages, lastVisited));
  const questions = useAnswer(unboxYourPlan, getHRAQuestionaryRequest, {});
  const assessment = useAnswer(unboxYourPlan, getQuestionaryContentReq, {
    contentPath: 'ubyp/health-survey/personal_health_assessment',
    doctype: 'carousalCard',
    locale: useLanguage(),
  });

  const { unboxYourPlan: title } = useTexts('appNavigation');
  const { sendPageView } = useExperience('Unbox');
  // An effect event, so that the effect below can run once on mount and still read the current
  // title and place.
  const arrive = useEffectEvent(() => {
    sendPageView({ title, subSection1: 'unboxPlan' });
    sendScreenView('Unbox Questionnaire | Survey Completion');
    // The plan has no questions for this member.
    if (!place) pop();
  });
  useEffect(() => arrive(), []);

  // On the first page the index is 0 - 1, which finds nothing, so going back leaves the survey.
  // The same happens for an assessment that isn't in `pages`: its index is -1, and -2 finds
  // nothing either.
  const before = place && place !== 'end' ? pages[pages.indexOf(place) - 1] : undefined;
  const backFromAssessment = () => (before ? setPlace(before) : pop());
  useHardwareBack(() => {
    backFromAssessment();
    return true;
  }, place === ASSESSMENT);

  // Must stay below all the hooks, which have to run on every render. Nothing is drawn while
  // `arrive` leaves the survey.
  if (!place) return null;
  if (place === 'end') return <AllSet comingFrom="healthSurvey" />;

  // People who only look at somebody else's questions don't complete the task.
  const go = (next: SurveyPlace) => (next === 'end' && isLooking ? pop() : setPlace(next));
  // The assessment is always last, even if the plan has removed it since the member got there.
  const after = place === ASSESSMENT ? undefined : pages[pages.indexOf(place) + 1];
  // Past the last page `after` is undefined, which means the end. Without the check for the
  // assessment above, one missing from `pages` would have index -1, and -1 + 1 would send the
  // member back to the first page.
  const goOn = () => go(after ?? 'end');
  const skip = () =>
    go(
      skipFrom(place, pages, {
        flags: getMemberContractPlanName(getState()),
        segment: getDashboardConfig(getState())?.segment,
      }),
    );
  if (place === ASSESSMENT)
    return (
      <KeptStep key={place} name={place}>
        <AssessmentView content={assessment} onContinue={goOn} onSkip={skip} onBack={backFromAssessment} />
      </KeptStep>
    );
  // The progress counts only the questions: with both of them and the assessment, the second
  // question is step 2 of 2, not 2 of 3.
  const asked = pages.filter(page => page !== ASSESSMENT);
  return (
    <KeptStep key={place} name={place}>
      <QuestionPage
        page={place}
        step={asked.indexOf(place) + 1}
        count={asked.length}
        questions={questions}
        onContinue={goOn}
        onSkip={skip}
        onBack={before && (() => setPlace(before))}
      />
    </KeptStep>
  );
}
