import type { CareManagementTexts } from '../../../src/texts/careManagement';
import type { CareTeamTexts } from '../../../src/texts/careTeam';

export const careManagement: CareManagementTexts = {
  ineligibleLinkout: 'https://example.com/care-management',
};

export const careTeam: CareTeamTexts = { urgentCareCenters: 'Urgent care centers' };
