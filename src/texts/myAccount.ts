import type { CaregiverTexts } from './caregivers';

/** What members keep up to date themselves. */
export interface MyAccountTexts extends CaregiverTexts {
  headerAddAddress: string;
  editAddress: string;
}
