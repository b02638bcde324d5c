import type { OnboardingTask } from '@/texts/onboarding';
import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { TimedRecord } from './ageIn';
import type { ContentItem, ContentRequest } from './content';
import type { Language } from './session';

const { get, post } = operationsOf('member');

/** What a new member can do to get started. */
export interface OnboardingModule {
  name: OnboardingTask;
  visible: boolean;
  status: 'complete' | 'incomplete';
  lastVisitedPage?: string;
  subModules?: { name: string; visible?: boolean }[];
}

/** What the onboarding must know before it opens. */
export type OnboardingInit = Envelope<{
  UbypVisibilityAndDisplayResponse?: { modules: OnboardingModule[] };
  benefitsUsageType?: string;
  hideSundaySkyVideo?: boolean;
}>;

interface OnboardingRecordEvent extends TimedRecord {
  additionalAttributes?: Readonly<Record<string, unknown>>;
}

interface SurveyAnswer {
  question: string;
  answers: { answersDescription: string }[];
}

interface PharmacySearch {
  language: Language;
  address: string;
  categoryCode: string;
  applicationId: string;
  cipId: string;
}

export const onboardingOperations = {
  postRecordEvent: post<OnboardingRecordEvent, unknown>(
    '/ubyp/recordEvent?{tx}',
    eachGiven(
      null,
      'capability',
      'subCapability',
      'subSubCapability',
      'eventRecordTimestamp',
      'additionalAttributes',
    ),
  ),
  getHRAQuestionaryRequest: get<void, Envelope<{ ubypHRAQuestions?: { questions?: unknown[] } }>>(
    '/ubyp/questionary?{tx}',
  ),
  postHRAQuestionarySubmitRequest: post<Readonly<Record<string, SurveyAnswer>>, unknown>(
    '/ubyp/questionary?{tx}',
    'request',
  ),
  /** What the plan's editors say beside the survey. */
  getUbypPZNContentReq: post<ContentRequest, Envelope<ContentItem[]>>(
    '/ubyp/questionaryContents?{tx}',
    'request',
  ),
  /** The tour of the plan: its figures, its words, and who is near. */
  getExploreMyPlanInit: get<void, Envelope<{ accumulators?: unknown; benefits?: unknown }>>(
    '/ubyp/exploreMyPlan/init?{tx}',
  ),
  getUbypPZNContent: post<ContentRequest, Envelope<ContentItem[]>>('/ubyp/contents?{tx}', 'request'),
  getProviderInit: get<void, Envelope<{ relationships?: { personNo: string; firstName: string }[] }>>(
    '/ubyp/providers/init?{tx}',
  ),
  getUbypProviderDetail: post<{ personNo: string; plan: 'HMO' | 'PPO' }, Envelope<{ providers?: unknown[] }>>(
    '/ubyp/providers/details?{tx}',
    'request',
  ),
  getUbypUrgentCare: post<object, Envelope<unknown>>('/ubyp/urgentCare?{tx}', 'request'),
  getUrgentCarePharmacy: post<PharmacySearch, Envelope<{ provider?: { providerList?: unknown[] } }>>(
    '/ubyp/pharmacies?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
