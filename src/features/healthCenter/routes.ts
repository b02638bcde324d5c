import { coming } from '@/module/coming';

export const routes = {
  careLaunchpad: () => import('./CareLaunchpadContainer'),
  /** The member's care plan, as a "data:" address. */
  CommonPdfPage: coming<{ responseURL: string }>(),
};
