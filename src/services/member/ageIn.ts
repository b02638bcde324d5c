import { eachGiven } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';
import type { ContentItem, ContentRequest } from './content';
import type { EventRecord } from './session';

const { get, post } = operationsOf('member');

/** A step that is recorded with the member's own time. */
export interface TimedRecord extends EventRecord {
  eventRecordTimestamp: string;
}

interface QuizAnswer {
  answer: { id: string; text: string }[];
  question4B?: { id: string; answer: string };
}

interface Quiz {
  questionnaire?: QuizAnswer[];
}

interface ChecklistTask {
  id: string;
  title: string;
  status: 'Pending' | 'Complete';
}

type ChecklistPart = Readonly<Partial<Record<'3MonthsBefore65' | '6MonthsBefore65', ChecklistTask[]>>>;

export const ageInOperations = {
  postAgeInRecordEvent: post<TimedRecord, unknown>(
    '/medicareageinsvc/medc?{tx}',
    eachGiven(null, 'capability', 'subCapability', 'subSubCapability', 'eventRecordTimestamp'),
  ),
  getMedicareAgeInInit: get<void, { ruleset?: Readonly<Record<string, unknown>> }>(
    '/medicareageinsvc/init?{tx}',
  ),
  /** One call for every block of the planning center's words. */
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
