import type { OnboardingModule, OnboardingStep } from '../../src/services/member/onboarding';
import type { EventRecord } from '../../src/services/member/session';
import type { OnboardingTask } from '../../src/texts/onboarding/tasks';
import type { Asking } from '../answering';
import { careTeamFor } from '../care/team/careTeams';
import { hasEnded } from '../members/cover';
import { isNearMedicare } from '../members/nearMedicare';
import { changeFlags, openDelegation, openPlan, ownerOf, planMemory } from '../members/openPlan';
import { hasPlanned } from '../services/ageIn';

/** The steps from which the plan knows where a member goes on, and what their page is called there. */
const PAGES: Readonly<Record<string, string>> = {
  CONTACT_INFO: 'contactinfo',
  ENROLL_IN_PAPERLESS: 'enroll in paperless',
  COMMUNICATION_SETTINGS: 'communication settings',
  ACCOUNT_SETUP_COMPLETED: 'account setup completed',
  PERSONAL_HEALTH_ASSESSMENT: 'personal health assessment',
  HEALTH_SURVEY_COMPLETED: 'health survey completed',
};

/** Every page of the tour goes by the name of its step. What is pressed on one leaves the member there. */
const TOUR_PAGE =
  /^(INTRO|BENEFITS(_STATIC)?|COSTS_(COPAY|DEDUCTIBLE|STATIC)|PROVIDERS_(PCP|OTHER_DOCTORS_COVERED|URGENT_CARE|STATIC)|PRESCRIPTIONS_(COVERAGE|DRUGS|STATIC)|EXPLORE_MY_PLAN_COMPLETED)$/;

/** The steps that end a task. */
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
  /** The member wants to hear no more of it. */
  isRefused: boolean;
  done: Set<OnboardingTask>;
  lastVisited: Partial<Record<OnboardingTask, string>>;
  /** What the member has said of their health, by question. */
  answers: Map<string, readonly string[]>;
}

/** Who has done what before the sandbox starts. Whoever isn't here has no first steps. */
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

/** How far the member of the open plan has come, whoever goes on for them. */
export const progressOf = (asking: Asking): Progress =>
  planMemory(asking).get('first steps', () => ({
    isRefused: false,
    done: new Set(FIRST[ownerOf(asking).userId]),
    lastVisited: {},
    answers: new Map(),
  }));

export function recordStep(asking: Asking, { subCapability = '', subSubCapability = '' }: EventRecord) {
  // Whoever has seen the first steps once starts on the home.
  if (openPlan(asking)?.flags.onBoardingFlag === false) changeFlags(asking.memory, { onBoardingFlag: true });
  if (!isNewPlan(asking) || openDelegation(asking)?.access === 'view') return;
  const progress = progressOf(asking);
  if (subSubCapability === 'DASHBOARD_PROMPT_DONT_ASK_AGAIN') progress.isRefused = true;
  const task = TASK_OF[subCapability];
  const end = ENDS[subSubCapability];
  // Members with special needs end it by reading about their assessment: the questions are still to come.
  const isOnlyRead = end === 'HEALTH_SURVEY' && openPlan(asking)?.flags.isDsnp;
  if (end && !isOnlyRead) progress.done.add(end);
  const page =
    PAGES[subSubCapability] ?? (TOUR_PAGE.test(subSubCapability) && subSubCapability.toLowerCase());
  if (task && page) progress.lastVisited[task] = page;
}

const step = (key: string, visible = true): OnboardingStep => ({ key, name: key.toUpperCase(), visible });

/**
 * Supplements pay at any doctor who takes Medicare, and for no medicine from the pharmacy: there is nothing to choose
 * or to compare.
 */
const isSupplement = (asking: Asking) => openPlan(asking)?.flags.isMedSupp === true;

/** The pages of each task. What was answered isn't asked again. */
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

/** The first steps of this member, as the plan knows them. */
export function modulesOf(asking: Asking): OnboardingModule[] {
  if (!isNewPlan(asking)) return [];
  const progress = progressOf(asking);
  const hasPhysician = careTeamFor(asking).team.physicians.length > 0;
  return tasksFor(asking).map(name => {
    const isDone =
      progress.done.has(name) ||
      (name === 'SELECT_MY_PCP' && hasPhysician) ||
      (name === 'MEDICARE_AGEIN_TASK' && hasPlanned(asking));
    return {
      name,
      key: name.toLowerCase(),
      visible: !isDone && !progress.isRefused,
      status: isDone ? 'complete' : 'incomplete',
      lastVisitedPage: progress.lastVisited[name],
      subModules: stepsOf(name, progress, asking),
    };
  });
}
