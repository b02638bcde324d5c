/*
 * Builds the list of health questionnaires from the plan and language of the member who asks. Both
 * entries are written first, and the plan's flags then decide which are listed. No progress is
 * kept here, so an entry reads 'not-started' each time the list is fetched.
 */
import { type AssessmentListItem, assessmentOperations } from '../../src/services/member/assessments';
import { type Asking, answer } from '../answering';
import { languageOf, openDelegation, openPlan } from '../members/openPlan';
import { words } from '../words';

/** Members of Medicare are asked once a year how they are. Everybody is asked about their visits. */
function assessmentsFor(asking: Asking): AssessmentListItem[] {
  const language = languageOf(asking);
  const plan = openPlan(asking);
  const entry = (
    taskId: string,
    id: string,
    title: ReturnType<typeof words>,
    about: ReturnType<typeof words>,
    minutes: number,
  ): AssessmentListItem => ({
    id,
    taskId,
    title: title[language],
    status: 'not-started',
    link: `https://example.com/questions/${id}`,
    linkType: 'linkOut',
    category: words(`${minutes} minutes`, `${minutes} minutos`)[language],
    descriptionKey: about[language],
  });
  const ofHealth = entry(
    '00171',
    'hra-health-risk',
    words('Your health this year', 'Su salud este año'),
    words('How you feel, what you take, and what is hard.', 'Cómo se siente, qué toma y qué le cuesta.'),
    10,
  );
  const ofVisit = entry(
    '00218',
    'last-visit',
    words('Your last visit', 'Su última cita'),
    words('How it was at your doctor’s.', 'Cómo le fue con su médico.'),
    5,
  );
  // Medicare is checked first, so a plan with both flags gets two entries, the visit on top. An
  // ACA plan gets the health questions alone. Other plans, or no open plan, get an empty list.
  if (plan?.flags.medicare) return [ofVisit, ofHealth];
  return plan?.flags.isACA ? [ofHealth] : [];
}

answer(assessmentOperations, {
  getAssessmentsInit: call => ({ data: { rules: { takeHra: openDelegation(call)?.access ?? 'edit' } } }),
  getAssessmentList: call => ({ data: assessmentsFor(call) }),
});
