import type { CareReasonTexts } from './careReasons';

/** Doctors and other places of care. */
export interface CareTeamTexts extends CareReasonTexts {
  urgentCareCenters: string;
}
