import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getDashboardConfig } from '@/member/plan/memberInfo';

export const isServedDigitally = (root: object) =>
  getCurrentSelectedContract(root)?.isDigitalPlatform === true;

/** Who keeps the member's savings account. */
export const getFinancialProductVendor = (root: object) =>
  getDashboardConfig(root)?.data?.memberView?.contract?.financialProductVendor ?? '';

/** Small employers' plans tell the rebates of several years. */
export const showMultiYearView = (root: object) =>
  isServedDigitally(root) && Boolean(getCurrentSelectedContract(root)?.segment?.includes('Small Group'));
