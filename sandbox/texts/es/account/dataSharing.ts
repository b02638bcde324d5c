import type { DataSharingTexts } from '../../../../src/texts/account/dataSharing';

export const dataSharing: DataSharingTexts = {
  noOutsideApps: 'Ninguna aplicación lee sus datos.',
};
