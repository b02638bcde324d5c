import type { OnboardingTask } from '@/texts/onboarding/tasks';
import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { Accumulators } from './accumulators';
import type { TimedRecord } from './ageIn';
import type { Benefits, Relationship } from './benefits';
import type { CareTeamProvider, PlanKind } from './careTeamRecords';
import type { ContentItem, ContentRequest } from './content';
import type { ProviderAddress, ProviderEntry } from './providerRecords';
import type { Language } from './session';

const { get, post } = operationsOf('member');

/** A part of a task. It is no longer visible once the member doesn't need to see it. */
export interface OnboardingStep {
  key?: string;
  name?: string;
  visible?: boolean;
  subModules?: OnboardingStep[];
}

/** What a new member can do to get started. */
export interface OnboardingModule extends OnboardingStep {
  name: OnboardingTask;
  status: 'complete' | 'incomplete';
  /** The page on which the member left off. Each task has its own page names. */
  lastVisitedPage?: string;
}

/** What the onboarding needs to know before it opens. */
export type OnboardingInit = Envelope<{
  UbypVisibilityAndDisplayResponse?: {
    modules: OnboardingModule[];
    /** The plan's members get discounts on sports and more. */
    vaska365Link?: boolean;
  };
  benefitsUsageType?: string;
  hideSundaySkyVideo?: boolean;
}>;

interface OnboardingRecordEvent extends TimedRecord {
  additionalAttributes?: Readonly<Record<string, unknown>>;
}

interface SurveyAnswer {
  answerId: string;
  answerDescriptionEN?: string;
  answerDescriptionES?: string;
}

export interface SurveyQuestion {
  questionId: string;
  questionDescriptionEN?: string;
  questionDescriptionES?: string;
  /** "radio" allows one answer, "checkbox" several. */
  type?: 'radio' | 'checkbox';
  answers?: SurveyAnswer[];
}

/** The answers to a question, by their ids: the plan has the text of each in every language. */
interface SurveySubmission {
  questionId: string;
  answerIds: string[];
}

/** A part of the page at the end of a task. */
export interface SummaryItem {
  id?: string;
  ordinal?: number;
  visible?: boolean;
  body?: { header?: string; content1?: string };
}

/** The tour requests the contents of one page at a time. */
interface TourContentRequest {
  pageId: string;
  locale: Language;
}

interface PharmacySearch {
  language: Language;
  address: string | null;
  categoryCode: string;
  applicationId: string;
  cipId: string | null;
}

/**
 * A service with its expected prices, which depend on how much was already paid this year. Amounts are decimal strings.
 */
export interface MilestoneService {
  label: string;
  value: string;
  /** For members who have paid nothing yet, on plans with a deductible. */
  nothingPaidAmount?: string;
  deductibleMilestoneAmount?: string;
  oopMilestoneAmount?: string;
}

/** What the tour says about the plan's costs. */
interface TourFigures {
  accumulators?: Accumulators;
  benefits?: Benefits;
  /** The services whose costs the member can estimate. */
  services?: MilestoneService[];
}

/** `distance` is a string, such as "0.8 mi". */
export type NearPharmacy = Omit<ProviderAddress, 'distance'> & { displayName?: string; distance?: string };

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
  getHRAQuestionaryRequest: get<void, Envelope<{ ubypHRAQuestions?: { questions?: SurveyQuestion[] } }>>(
    '/ubyp/questionary?{tx}',
  ),
  postHRAQuestionarySubmitRequest: post<SurveySubmission, Envelope<unknown>>(
    '/ubyp/questionary?{tx}',
    'request',
  ),
  /** The editors' texts beside the survey and at the end of a task. */
  getUbypPZNContentReq: post<ContentRequest, Envelope<(ContentItem | SummaryItem)[]>>(
    '/ubyp/questionaryContents?{tx}',
    'request',
  ),
  /** The tour of the plan: its figures, its texts, and nearby providers. */
  getExploreMyPlanInit: get<void, Envelope<TourFigures>>('/ubyp/exploreMyPlan/init?{tx}'),
  getUbypPZNContent: post<TourContentRequest, Envelope<ContentItem[]>>('/ubyp/contents?{tx}', 'request'),
  getProviderInit: get<void, Envelope<{ relationships?: (Partial<Relationship> & { personNo: string })[] }>>(
    '/ubyp/providers/init?{tx}',
  ),
  getUbypProviderDetail: post<
    { personNo: string | null; plan: PlanKind },
    Envelope<{ providers?: CareTeamProvider[] }>
  >('/ubyp/providers/details?{tx}', 'request'),
  getUbypUrgentCare: post<object, Envelope<{ providers?: ProviderEntry[] }>>(
    '/ubyp/urgentCare?{tx}',
    'request',
  ),
  getUrgentCarePharmacy: post<PharmacySearch, Envelope<{ provider?: { providerList?: NearPharmacy[] } }>>(
    '/ubyp/pharmacies?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
