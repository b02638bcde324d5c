import type { AboutMeTexts } from './account/aboutMe';
import type { ConsentTexts } from './account/consents';
import type { ContactDataTexts } from './account/contactData';
import type { DataSharingTexts } from './account/dataSharing';
import type { DependentTexts } from './account/dependents';
import type { LegalPaperTexts } from './account/legalPapers';
import type { AccountMenuTexts } from './account/menu';
import type { OlderAccountTexts } from './account/older';
import type { CaregiverTexts } from './caregivers';

/** The data that members keep up to date themselves. */
export interface MyAccountTexts
  extends CaregiverTexts,
    AccountMenuTexts,
    OlderAccountTexts,
    ConsentTexts,
    DependentTexts,
    DataSharingTexts,
    LegalPaperTexts,
    ContactDataTexts,
    AboutMeTexts {
  headerAddAddress: string;
  editAddress: string;
}
