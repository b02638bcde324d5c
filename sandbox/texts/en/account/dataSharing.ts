import type { DataSharingTexts } from '../../../../src/texts/account/dataSharing';

export const dataSharing: DataSharingTexts = {
  noOutsideApps: 'No app reads your data.',
};
