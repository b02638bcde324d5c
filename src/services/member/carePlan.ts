import { given, type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get, post, put } = operationsOf('member');

/** Something the member can do for their health or plan, shown as a card. */
export interface CarePlanTask {
  taskId?: string;
  instanceId?: string;
  category?: string;
  /** "linkIn" opens a screen of the app, "call" the phone. */
  subCategory?: string;
  condition?: string;
  contractId?: string;
  /** Keys of the home screen's texts, or the texts themselves. */
  titleKey?: string;
  descriptionKey?: string;
  subDescriptionKey?: string;
  videoWatched?: string;
  /** The task's name in lists. The home screen shows its title. */
  taskHeader?: string;
  /** The person whose task it is. Without a name, it is for everybody on the plan. */
  memberName?: string;
  /** The points that the task earns or has earned. Some tasks say "N/A" if they earn none. */
  rewards?: number | 'N/A';
  title1?: string;
  /** The points as text. */
  points?: string;
  incentiveInd?: string;
  incentiveType?: string;
  incentiveValue?: string;
  priority?: string;
  status?: string;
  /** Some lists have the status here. */
  taskStatus?: string;
  type?: string;
  link?: string;
  /** Its button leaves a programme instead of opening something. */
  mtmOptOut?: boolean;
  /** Identifies the task and the pressed button in the statistics. */
  triggerId?: string;
  medcHeader?: string;
  medcButtonLabel?: string;
  categoryCode?: string;
  taskAction?: string;
  contentInfo?: { onScreenButtonText?: string };
  taskCreatedDateTime?: string;
  taskDueDate?: string;
  data?: {
    link?: string;
    url?: string;
    key?: string;
    phone?: string;
    buttonLabel?: string;
    /** The member must accept the terms for external links. */
    disclaimer?: boolean;
    assessmentId?: string;
  };
}

export type CarePlanCards = Envelope<{ tasks: CarePlanTask[] }>;

export interface CarouselRequest {
  page: number;
  wellnessEntity?: string;
  carouselRuleKey?: string;
  appVersion?: string;
  isOrvStatus?: boolean;
}

export interface CarePlanTaskUpdate {
  taskId: string | null;
  status: string;
  comment: string;
  instanceId: string | null;
  category?: string | null;
}

interface CarePlanQuery {
  status?: string[];
  categories?: string[];
  conditions?: string[];
  range?: number[];
}

/** An offer of help with mental health, chosen for this member. */
interface BehavioralHealthContent {
  careContentId: string | number;
  title_english: string;
  title_spanish: string;
  text_english: string;
  text_spanish: string;
  cta_english?: string;
  cta_spanish?: string;
  /** What the button opens: a phone number or a page of the partner. */
  phoneNumber?: string;
  responseURL?: string;
}

interface BehavioralHealthAnswer {
  careContentId: string | number;
  remindLater: boolean;
}

const filter = (name: keyof CarePlanQuery) => (query: CarePlanQuery) =>
  query[name]?.length ? query[name] : null;

const update = (name: Exclude<keyof CarePlanTaskUpdate, 'taskId'>) => given<CarePlanTaskUpdate>(name, null);

export const carePlanOperations = {
  getCarouselPage: get<CarouselRequest, CarePlanCards>('/careplan/carousel/?{tx}&page={page}'),
  getCarouselCards: get<CarouselRequest, CarePlanCards>('/careplan/carouselCards?{tx}'),
  getCarePlanGenericCards: get<void, CarePlanCards>('/careplan/genericCards?{tx}'),
  getCarePlanTasks: post<CarePlanQuery, CarePlanCards>('/careplan/tasks?{tx}', {
    status: filter('status'),
    categories: filter('categories'),
    conditions: filter('conditions'),
    range: filter('range'),
  }),
  getCarePlanFilter: get<void, Envelope<Record<string, string[]>>>('/careplan/filter?{tx}'),
  deleteCarePlanTask: put<CarePlanTaskUpdate, unknown>('/careplan/tasks/{taskId}?{tx}', {
    comment: update('comment'),
    instanceId: update('instanceId'),
    status: update('status'),
    category: update('category'),
  }),
  getCarePlanBehavioralHealth: get<void, Envelope<{ personalizedContent: BehavioralHealthContent[] }>>(
    '/careplan/behavioralHealth?{tx}',
  ),
  postCarePlanBehavioralHealth: post<BehavioralHealthAnswer, Envelope<unknown>>(
    '/careplan/behavioralHealth?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
