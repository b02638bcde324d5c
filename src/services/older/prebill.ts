import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get, post } = operationsOf('older');

interface PlanVariation {
  planId: string;
  planVariation: string;
}

export interface PreBillPlan extends PlanVariation {
  planName?: string;
  /** Per month. */
  premiumAmount?: number | string;
}

export interface PreBillContent {
  /** Three parallel lists: each has one entry for every step of the pre-bill pages. */
  pageId?: string[];
  activityId?: string[];
  eventId?: string[];
  /** The phone number of somebody who explains the plans. */
  agentPhone?: string;
  /** What happens next if the member keeps the plan. */
  thanks?: string[];
  /** Five texts: what to do now, followed by two links, each with the text after it. */
  confirmation?: string[];
}

interface PreBill {
  prebillContent?: PreBillContent;
  /** This year's plan, followed by next year's. */
  memberPlans?: PreBillPlan[];
}

/** What the two plans say about the same thing, this year's first. */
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
