import type { CareManagementTexts } from '../../../src/texts/careManagement';
import type { CareTeamTexts } from '../../../src/texts/careTeam';
import { careReasons } from './careReasons';

export const careManagement: CareManagementTexts = {
  ineligibleLinkout: 'https://example.com/care-management',
};

export const careTeam: CareTeamTexts = { ...careReasons, urgentCareCenters: 'Urgent care centers' };
