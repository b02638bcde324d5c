import type { RewardsTexts } from '../../../src/texts/rewards';
import { discounts } from '../../members/brandOf';
import { healthyRewards } from './healthyRewards';
import { joinRewards, rewardsActivities, rewardsCenter } from './rewardsCenter';
import { rewardsHistory } from './rewardsHistory';
import { carePrograms, rewardsMonths } from './rewardsMonths';
import { redemption } from './rewardsRedemption';

export const rewards: RewardsTexts = {
  ...rewardsCenter,
  ...joinRewards,
  ...rewardsActivities,
  ...healthyRewards,
  ...rewardsHistory,
  ...rewardsMonths,
  ...carePrograms,
  ...redemption,
  onlife: 'Onlife',
  vaska365: discounts,
  nationLink: 'https://example.com/rewards',
  thirdPartyDisclaimerHeader: 'Va a salir de la aplicación',
  medAdvContent:
    'Las recompensas y los descuentos los ofrece una empresa asociada a su plan. La página siguiente es de ella.',
  partnerContent: 'La página siguiente es de [partner], una empresa asociada a su plan.',
  wexContent: 'Allí ve cuánto hay en su tarjeta de regalo y pide otra si la perdió.',
  medAdvContentContinue: '¿Desea continuar?',
  medAdvContentYesToBrowser: 'Sí, abrir la página',
  medAdvContentNo: 'No, volver',
  medAdvDiscriptionContent: 'Allí ve lo que hay y usa lo que ha ganado.',
  medAdvSubDiscriptionContent: 'Esa página tiene sus propios términos y reglas de privacidad.',
  totalUniqueclicks: 'Total unique clicks on',
  myRewardsCTA: 'My Rewards',
  redeemRewardsCTA: 'Redeem Rewards',
  myHealthyActivitiesCTA: 'My Healthy Activities',
  rewardsHistoryCTA: 'Rewards History',
  vaska365DiscountProgramsCTA: 'Discount Programs',
};
