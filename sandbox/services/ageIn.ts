import {
  type AgeInInit,
  type AgeInRule,
  ageInOperations,
  type ChecklistTask,
  type Quiz,
} from '../../src/services/member/ageIn';
import { planKind } from '../../src/services/member/planKind';
import type { TaskId } from '../../src/texts/ageInChecklist';
import { checkIsOwn } from '../account/rights';
import { type Asking, answer } from '../answering';
import { languageOf, openPlan, ownerOf, planMemory, seesIntimate } from '../members/openPlan';
import { planningBlock } from '../planningCenter';
import { ageInChecklist } from '../texts/en/ageInChecklist';

/** Members who have an insurance agency of their own, by user ID. */
const AGENCIES: Readonly<Record<string, string>> = { kay: '1-800-555-0165' };

const shown = (key: string, ...subModules: AgeInRule[]): AgeInRule => ({ key, visible: true, subModules });

const PLANNING_CENTER = [
  shown('age_in_checklist'),
  shown(
    'medicare_education',
    shown('understanding_coverage'),
    shown('cost_and_cost_saver_programs'),
    shown('eligibility_and_enrollment'),
  ),
  shown('medicare_products'),
  shown(
    'medicare_resources_and_tools',
    shown(
      'pdfs',
      shown('understanding_medical_coverage'),
      shown('costs_and_cost_saver_programs'),
      shown('pdf_eligibility_and_enrollment'),
    ),
    shown('videos', shown('videos_header'), shown('videos_list')),
    shown('helpful_links', shown('calvera_vaska_programs'), shown('government_resources')),
  ),
];

function rulesFor(call: Asking): AgeInInit {
  const agencyPhoneNumber = AGENCIES[ownerOf(call).userId];
  return {
    ruleset: {
      memberProfileSettings: { affiliatedAgent: String(agencyPhoneNumber !== undefined) },
      memberAgencyAssignment: { agencyPhoneNumber },
      planningCenter: PLANNING_CENTER,
    },
  };
}

const choice = (...ids: string[]) => ({ answer: ids.map(id => ({ id, text: '' })) });

/** Kay has already answered everything. */
const firstQuiz = (call: Asking): Quiz => ({
  questionnaire:
    ownerOf(call).userId === 'kay'
      ? [choice('answerA'), choice('answerA'), choice('answerA', 'answerE'), choice('answerA')]
      : [],
});

/** The member's answers, and the tasks that they have done since. */
const planning = (call: Asking) =>
  planMemory(call).get('planningCenter', () => ({ quiz: firstQuiz(call), done: new Set<string>() }));

/**
 * Whether the member has answered all questions, and so has a checklist. Those who have signed up only get the first
 * question.
 */
export function hasPlanned(asking: Asking) {
  const answers = (planning(asking).quiz.questionnaire ?? []).map(({ answer: given }) => given[0]?.id);
  return answers[0] === 'answerB' || answers.filter(Boolean).length === 4;
}

const LEARN: readonly TaskId[] = [
  'taskGuide',
  'taskCoverage',
  'taskEnrollment',
  'taskResources',
  'taskVideos',
  'taskLinks',
];

/** By the first answer. Members who have signed up have nothing left to do. */
const tasksFor = (answered: string, hasAgency: boolean): Record<3 | 6, readonly TaskId[]> => {
  const call = hasAgency ? 'taskCallAgent' : 'taskCall';
  switch (answered) {
    case 'answerA':
      return { 6: LEARN, 3: ['taskPlans', call, 'taskShop'] };
    case 'answerC':
      return { 6: [...LEARN, hasAgency ? 'taskAskAgent' : 'taskAsk'], 3: [] };
    case 'answerD':
      return { 6: [], 3: [call, 'taskShop'] };
    default:
      return { 6: [], 3: [] };
  }
};

answer(ageInOperations, {
  getMedicareAgeInInit: rulesFor,
  postAgeInRecordEvent: () => ({}),
  postAgeInHeaderRequest: call => ({
    data: planningBlock(
      call.request.contentPath ?? '',
      languageOf(call),
      planKind(openPlan(call)?.flags ?? {}),
    ),
  }),
  postUpdatePopupStatus: () => ({ data: {} }),
  getQuizInfoResponse: call => (seesIntimate(call) ? planning(call).quiz : { questionnaire: [] }),
  postQuizResponse: call => {
    checkIsOwn(call);
    const { questionnaire = [] } = call.request;
    planning(call).quiz = { questionnaire: questionnaire.filter(one => Array.isArray(one?.answer)) };
    return { data: {} };
  },
  getStandardChecklistResponse: call => {
    const { quiz, done } = planning(call);
    const answered = quiz.questionnaire?.[0]?.answer[0]?.id;
    if (!answered || !seesIntimate(call)) return [{ default: 'standard' }];
    const tasks = tasksFor(answered, ownerOf(call).userId in AGENCIES);
    const listed = (ids: readonly TaskId[]) =>
      ids.map(
        (id): ChecklistTask => ({
          id,
          title: ageInChecklist[id],
          status: done.has(id) ? 'Complete' : 'Pending',
        }),
      );
    return [{ '3MonthsBefore65': listed(tasks[3]), '6MonthsBefore65': listed(tasks[6]) }];
  },
  postStandardChecklistResponse: call => {
    checkIsOwn(call);
    for (const part of call.request.completedChecklist)
      for (const { id } of Object.values(part).flat()) planning(call).done.add(id);
    return { data: {} };
  },
});
