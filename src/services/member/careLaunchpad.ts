import { eachGiven } from '../fields';
import { given, type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { CarePlanCards, CarePlanTaskUpdate } from './carePlan';
import type { ContentItem, ContentRequest } from './content';
import type { RewardsTotal } from './rewards';

const { get, post, put } = operationsOf('member');

/** Which tasks a list shows, and in which order. */
export interface TaskQuery {
  selectedStatus?: readonly string[] | null;
  selectedCategories?: readonly string[] | null;
  selectedConditions?: readonly string[] | null;
  range?: readonly number[];
  sortBy?: string | null;
  sortOrder?: 'asc' | 'desc' | null;
}

/** A part of the health center, and how much of it the member can see. */
interface CareModule {
  name: string;
  subModules?: { key: string; visible?: boolean }[];
}

export interface CareRelative {
  firstName: string;
  memberName: string;
  /** "YYYY-MM-DD" */
  dob: string;
  gender: string;
}

/** Something that doctors recommend to people with a condition. */
export interface ConditionGuideline {
  labelTitle?: string;
  labelSubTitle?: string;
  description?: string;
  estimatedCost?: string;
  rewardsText?: string;
  /** "YYYY-MM-DD" */
  lastVisit?: string;
  showSchedulenow?: boolean;
}

export interface GuidelineGroup {
  title?: string;
  subTitle?: string;
  childData?: ConditionGuideline[];
}

/** The latest reading from one of the member's devices. */
export interface HealthReading {
  caption?: string;
  value?: string;
  unit?: string;
  /** "8 lower", "than last week" */
  trend?: string[];
  /** "red" means that the member should get care. */
  color?: string;
}

export type CareLaunchInit = Envelope<{
  rulesData?: { modules?: CareModule[]; displayLucetSSO?: boolean };
  relationshipData?: { relationships?: CareRelative[] };
  guidelinessSectionData?: GuidelineGroup[];
  healthStats?: HealthReading[];
}>;

export interface Prescription {
  active: boolean;
  lineItem?: { name?: string; dosage?: string; refillDate?: string; refillsLeft?: number }[];
}

/** A video that the plan's editors choose. */
interface CareContentItem {
  id: string;
  ordinal?: number;
  body?: Readonly<Record<string, string>>;
}

const chosen = (name: keyof TaskQuery) => (query: TaskQuery) =>
  (query[name] as readonly unknown[] | null | undefined)?.length ? query[name] : null;

/** The health center: what the member can do for their health this year. */
export const careLaunchpadOperations = {
  clpInit: get<void, CareLaunchInit>('/careplan/launchpad/init?{tx}'),
  getCareLaunchTasks: post<TaskQuery, CarePlanCards>('/careplan/tasks?{tx}', {
    status: chosen('selectedStatus'),
    categories: chosen('selectedCategories'),
    conditions: chosen('selectedConditions'),
    range: chosen('range'),
    sortBy: given('sortBy', null),
    sortOrder: given('sortOrder', null),
  }),
  getCareLaunchFilter: get<void, Envelope<{ categories: string[]; conditions: string[] }>>(
    '/careplan/filter?{tx}',
  ),
  deleteCareLaunchTask: put<CarePlanTaskUpdate & TaskQuery, unknown>(
    '/careplan/tasks/{taskId}?{tx}',
    eachGiven(null, 'comment', 'instanceId', 'status', 'category'),
  ),
  postMTMOptOut: post<{ optOut: boolean; instanceId: string | null; taskId: string | null }, unknown>(
    '/careplan/mtmOptOut?{tx}',
    'request',
  ),
  getCareLaunchRewardsRequest: get<void, Envelope<{ rewardsTotal: RewardsTotal }>>('/rewardsvc/total?{tx}'),
  getActivePrescriptions: get<void, Envelope<Prescription[]>>('/careplan/prescriptions?{tx}'),
  getHealthCenterAgeInContent: post<ContentRequest, Envelope<ContentItem[]>>(
    '/careplan/ageInContents?{tx}',
    'request',
  ),
  getStickyContent: post<ContentRequest, Envelope<CareContentItem[]>>('/careplan/contents?{tx}', 'request'),
} satisfies Record<string, Operation>;
