import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get, post } = operationsOf('older');

interface PlanVariation {
  planId: string;
  planVariation: string;
}

export interface PreBillPlan extends PlanVariation {
  planName?: string;
  /** For a month. */
  premiumAmount?: number | string;
}

export interface PreBillContent {
  /** Three parallel lists: each step of the pre-bill pages is told by one entry of each. */
  pageId?: string[];
  activityId?: string[];
  eventId?: string[];
  /** Somebody who explains the plans. */
  agentPhone?: string;
  /** What follows once the plan is kept. */
  thanks?: string[];
  /** Five texts: what to do now, then two links, each with the words after it. */
  confirmation?: string[];
}

interface PreBill {
  prebillContent?: PreBillContent;
  /** This year's plan, then the next one's. */
  memberPlans?: PreBillPlan[];
}

/** What both plans say about one thing: this year's first. */
type Grouping = { value?: string }[];

export interface ComparedSection {
  text: string;
  categories?: {
    text: string;
    grouping?: Grouping;
    subCategories?: { text: string; grouping?: Grouping }[];
  }[];
}

/** Renewing the plan before the first bill of its new year. */
export const preBillOperations = {
  getPrebill: get<void, Envelope<PreBill>>('/member/prebill'),
  getComparision: post<[PlanVariation, PlanVariation], Envelope<ComparedSection[]>>(
    '/member/prebill/comparison',
    'request',
  ),
  eventTracking: post<{ pageId: string; activityId: string; eventId: string } | undefined, unknown>(
    '/member/prebill/events',
    'request',
  ),
  messageCenter: post<void, unknown>('/member/prebill/renewal'),
} satisfies Record<string, Operation>;
