import type { RedemptionTexts } from '../../../src/texts/rewardsRedemption';

export const redemption: RedemptionTexts = {
  wex: 'Wex',
};
