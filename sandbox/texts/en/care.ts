/*
 * Holds a single web address, the link-out for care management.
 */
import type { CareManagementTexts } from '../../../src/texts/careManagement';

export const careManagement: CareManagementTexts = {
  ineligibleLinkout: 'https://example.com/care-management',
};
