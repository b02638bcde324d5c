import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get } = operationsOf('member');

export interface AssessmentListItem {
  id?: string;
  /** "00171" asks about the member's health, "00218" and "00219" about their latest visits. */
  taskId?: string;
  title?: string;
  status?: string;
  link?: string;
  /** "linkOut": the questions are on an external page. */
  linkType?: string;
  category?: string;
  descriptionKey?: string;
}

export interface AssessmentAnswer {
  id?: string;
  value?: string;
}

export interface AssessmentQuestion {
  id?: string;
  /** "text" for an answer that the member types. */
  type?: string;
  answers?: readonly AssessmentAnswer[];
  /** Which answers lead to which follow-up questions. */
  predicate?: { facts?: readonly { answers?: readonly string[]; results?: readonly string[] }[] };
  /** Set if earlier answers have made this question appear. */
  mark?: boolean;
}

export interface AssessmentGroup {
  isComplete?: boolean;
  questions?: readonly AssessmentQuestion[];
  branchingQuestions?: readonly AssessmentQuestion[];
}

export interface AssessmentDetail {
  groups?: readonly AssessmentGroup[];
}

export const assessmentOperations = {
  getAssessmentsInit: get<void, Envelope<{ rules?: { takeHra?: string } }>>(
    '/careplan/assessments/init?{tx}',
  ),
  getAssessmentList: get<{ id: string | null }, Envelope<AssessmentListItem[]>>(
    '/careplan/assessments?{tx}[&id={id}]',
  ),
} satisfies Record<string, Operation>;
