import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { ContentItem, ContentRequest } from './content';
import type { EventRecord } from './session';

const { get, post } = operationsOf('member');

/** A step that is recorded with the member's local time. */
export interface TimedRecord extends EventRecord {
  eventRecordTimestamp: string;
}

/** A part of the planning center, and whether this member can see it. */
export interface AgeInRule {
  key?: string;
  visible?: boolean;
  subModules?: AgeInRule[];
}

export interface AgeInInit {
  ruleset?: {
    /** "true" for members who are advised by their own agency. */
    memberProfileSettings?: { affiliatedAgent?: string };
    memberAgencyAssignment?: { agencyPhoneNumber?: string | null };
    planningCenter?: AgeInRule[];
  };
}

export interface QuizAnswer {
  answer: { id: string; text: string }[];
  /** The member's reason for signing up later. */
  question4B?: { id: string; answer: string };
}

export interface Quiz {
  questionnaire?: QuizAnswer[];
}

export interface ChecklistTask {
  id: string;
  title: string;
  status: 'Pending' | 'Complete';
}

export type Timing = '3MonthsBefore65' | '6MonthsBefore65';

type ChecklistPart = Readonly<Partial<Record<Timing, ChecklistTask[]>>>;

export const ageInOperations = {
  /** The steps of the quiz are recorded without a time. */
  postAgeInRecordEvent: post<Omit<TimedRecord, 'eventRecordTimestamp'> & Partial<TimedRecord>, unknown>(
    '/medicareageinsvc/medc?{tx}',
    eachGiven(null, 'capability', 'subCapability', 'subSubCapability', 'eventRecordTimestamp'),
  ),
  getMedicareAgeInInit: get<void, AgeInInit>('/medicareageinsvc/init?{tx}'),
  /** One request for the texts of all parts of the planning center. */
  postAgeInHeaderRequest: post<ContentRequest, Envelope<ContentItem[]>>(
    '/medicareageinsvc/contents?{tx}',
    'request',
  ),
  getQuizInfoResponse: get<void, Quiz>('/medicareageinsvc/quiz?{tx}'),
  postQuizResponse: post<Quiz, Envelope<unknown>>('/medicareageinsvc/quiz?{tx}', 'request'),
  getStandardChecklistResponse: get<void, (ChecklistPart & { default?: unknown })[]>(
    '/medicareageinsvc/checklist?{tx}',
  ),
  postStandardChecklistResponse: post<{ completedChecklist: ChecklistPart[] }, Envelope<unknown>>(
    '/medicareageinsvc/checklist?{tx}',
    'request',
  ),
  postUpdatePopupStatus: post<{ isQuizRetaken: boolean }, Envelope<unknown>>(
    '/medicareageinsvc/popupStatus?{tx}',
    'request',
  ),
} satisfies Record<string, Operation>;
