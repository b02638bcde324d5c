import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getDashboardConfig } from '@/member/plan/memberInfo';

export const isServedDigitally = (root: object) =>
  getCurrentSelectedContract(root)?.isDigitalPlatform === true;

/** The provider of the member's savings account. */
export const getFinancialProductVendor = (root: object) =>
  getDashboardConfig(root)?.data?.memberView?.contract?.financialProductVendor ?? '';

/** Whether rebates are shown for several years, as in small employers' plans. */
export const showMultiYearView = (root: object) =>
  isServedDigitally(root) && Boolean(getCurrentSelectedContract(root)?.segment?.includes('Small Group'));
