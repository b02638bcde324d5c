import { coming } from '@/module/coming';

interface AssessmentsParams {
  /** "openHRA" leads on to the questions about the member's health. */
  type?: string;
  /** The entry that is open. */
  assessmentId?: string | null;
}

export const routes = {
  assessments: coming<AssessmentsParams>(),
  assessment: coming<{ assessmentId?: string | null }>(),
};
