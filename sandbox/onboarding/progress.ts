import type { OnboardingModule, OnboardingStep } from '../../src/services/member/onboarding';
import type { EventRecord } from '../../src/services/member/session';
import type { OnboardingTask } from '../../src/texts/onboarding/tasks';
import type { Asking } from '../answering';
import { careTeamFor } from '../care/team/careTeams';
import { hasEnded } from '../members/cover';
import { isNearMedicare } from '../members/nearMedicare';
import {
  changeFlags,
  mayChange,
  openDelegation,
  openPlan,
  ownerOf,
  planMemory,
  seesIntimate,
} from '../members/openPlan';
import { hasPlanned } from '../services/ageIn';

/** Steps at which a member can continue later, with the names of their pages. */
const PAGES: Readonly<Record<string, string>> = {
  CONTACT_INFO: 'contactinfo',
  ENROLL_IN_PAPERLESS: 'enroll in paperless',
  COMMUNICATION_SETTINGS: 'communication settings',
  ACCOUNT_SETUP_COMPLETED: 'account setup completed',
  PERSONAL_HEALTH_ASSESSMENT: 'personal health assessment',
  HEALTH_SURVEY_COMPLETED: 'health survey completed',
};

/** Each page of the tour has the name of its step. Other events don't change where members continue. */
const TOUR_PAGE =
  /^(INTRO|BENEFITS(_STATIC)?|COSTS_(COPAY|DEDUCTIBLE|STATIC)|PROVIDERS_(PCP|OTHER_DOCTORS_COVERED|URGENT_CARE|STATIC)|PRESCRIPTIONS_(COVERAGE|DRUGS|STATIC)|EXPLORE_MY_PLAN_COMPLETED)$/;

/** The steps that complete a task. */
const ENDS: Readonly<Record<string, OnboardingTask>> = {
  ACCOUNT_SETUP_COMPLETED: 'ACCOUNT_SET_UP',
  HEALTH_SURVEY_COMPLETED: 'HEALTH_SURVEY',
  EXPLORE_MY_PLAN_COMPLETED: 'EXPLORE_MY_PLAN',
};

const TASK_OF: Readonly<Record<string, OnboardingTask>> = {
  ACCOUNT_SET_UP: 'ACCOUNT_SET_UP',
  HEALTH_SURVEY: 'HEALTH_SURVEY',
  EXPLORE_MY_PLAN: 'EXPLORE_MY_PLAN',
};

interface Progress {
  /** Who doesn't want to be asked again, by member number. Helpers only say so for themselves. */
  refusedBy: Set<string>;
  done: Set<OnboardingTask>;
  lastVisited: Partial<Record<OnboardingTask, string>>;
  /** The member's answers about their health, by question. */
  answers: Map<string, readonly string[]>;
}

/** What has been done before the sandbox starts. Members who aren't in this list don't have any first steps. */
const FIRST: Readonly<Record<string, readonly OnboardingTask[]>> = {
  ada: ['ACCOUNT_SET_UP', 'EXPLORE_MY_PLAN', 'HEALTH_SURVEY', 'SELECT_MY_PCP'],
  bea: ['ACCOUNT_SET_UP', 'EXPLORE_MY_PLAN', 'HEALTH_SURVEY', 'SELECT_MY_PCP'],
  carl: ['ACCOUNT_SET_UP', 'EXPLORE_MY_PLAN', 'HEALTH_SURVEY'],
  dina: ['ACCOUNT_SET_UP', 'HEALTH_SURVEY'],
  ivo: [],
  jo: [],
  nia: [],
};

const isNewPlan = (asking: Asking) => {
  const { userId } = ownerOf(asking);
  const { isGroup } = openPlan(asking)?.flags ?? {};
  // Dina's other plans are older.
  return userId in FIRST && !hasEnded(asking) && (userId !== 'dina' || isGroup === true);
};

/** The progress with the open plan, whoever continues it for its owner. */
export const progressOf = (asking: Asking): Progress =>
  planMemory(asking).get('first steps', () => ({
    refusedBy: new Set(),
    done: new Set(FIRST[ownerOf(asking).userId]),
    lastVisited: {},
    answers: new Map(),
  }));

/** The name comes from a request, so it may also be "constructor". */
const entryIn = <Entry>(table: Readonly<Record<string, Entry>>, name: string) =>
  Object.hasOwn(table, name) ? table[name] : undefined;

export function recordStep(asking: Asking, { subCapability = '', subSubCapability = '' }: EventRecord) {
  // Members who have seen the first steps once start on the home from now on.
  if (openPlan(asking)?.flags.onBoardingFlag === false) changeFlags(asking.memory, { onBoardingFlag: true });
  if (!isNewPlan(asking) || !mayChange(asking)) return;
  const progress = progressOf(asking);
  if (subSubCapability === 'DASHBOARD_PROMPT_DONT_ASK_AGAIN')
    progress.refusedBy.add(asking.member.memberNumber);
  // What a helper looks at is still new to the member.
  if (openDelegation(asking)) return;
  const task = entryIn(TASK_OF, subCapability);
  const end = entryIn(ENDS, subSubCapability);
  // Members with special needs only read about their assessment at this step, and still have to answer its questions.
  const isOnlyRead = end === 'HEALTH_SURVEY' && openPlan(asking)?.flags.isDsnp;
  if (end && !isOnlyRead) progress.done.add(end);
  const page =
    entryIn(PAGES, subSubCapability) ?? (TOUR_PAGE.test(subSubCapability) && subSubCapability.toLowerCase());
  if (task && page) progress.lastVisited[task] = page;
}

const step = (key: string, visible = true): OnboardingStep => ({ key, name: key.toUpperCase(), visible });

/**
 * Medicare supplements pay at any doctor who accepts Medicare, and don't cover medicine from the pharmacy, so there is
 * nothing to choose or compare.
 */
const isSupplement = (asking: Asking) => openPlan(asking)?.flags.isMedSupp === true;

/** The pages of each task, without questions that have been answered. */
const stepsOf = (task: OnboardingTask, { answers }: Progress, asking: Asking): OnboardingStep[] =>
  ({
    ACCOUNT_SET_UP: [
      step('contact_information'),
      step('enroll_in_paperless'),
      step('communication_preferences'),
    ],
    HEALTH_SURVEY: [
      step('my_health_profile_1', !answers.has('ubyp_general_health_question')),
      step('my_health_profile_2', !answers.has('ubyp_health_interests_question')),
      step('personal_health_assessment'),
    ],
    EXPLORE_MY_PLAN: [step('prescriptions', !isSupplement(asking))],
    SELECT_MY_PCP: [],
    MEDICARE_AGEIN_TASK: [],
  })[task];

const tasksFor = (asking: Asking): OnboardingTask[] => [
  'ACCOUNT_SET_UP',
  'EXPLORE_MY_PLAN',
  'HEALTH_SURVEY',
  ...(isSupplement(asking) ? [] : ['SELECT_MY_PCP' as const]),
  ...(isNearMedicare(asking) ? ['MEDICARE_AGEIN_TASK' as const] : []),
];

/** The member's first steps, in the plan's own format. */
export function modulesOf(asking: Asking): OnboardingModule[] {
  if (!isNewPlan(asking)) return [];
  const own = progressOf(asking);
  // Who may only look doesn't learn whether the member has told the plan about their health.
  const untold: Progress = { ...own, done: new Set(), lastVisited: {}, answers: new Map() };
  const hasPhysician = careTeamFor(asking).team.physicians.length > 0;
  return tasksFor(asking).map(name => {
    const isHidden = name === 'HEALTH_SURVEY' && !seesIntimate(asking);
    const progress = isHidden ? untold : own;
    const isDone =
      progress.done.has(name) ||
      (name === 'SELECT_MY_PCP' && hasPhysician) ||
      (name === 'MEDICARE_AGEIN_TASK' && hasPlanned(asking));
    return {
      name,
      key: name.toLowerCase(),
      visible: !isDone && !isHidden && !progress.refusedBy.has(asking.member.memberNumber),
      status: isDone ? 'complete' : 'incomplete',
      lastVisitedPage: progress.lastVisited[name],
      subModules: stepsOf(name, progress, asking),
    };
  });
}
