import { coming } from '@/module/coming';

/** A screen of the health center, or the path by which links know it. */
interface HealthCenterParams {
  screen?: string;
}

export const routes = {
  careLaunchpad: coming<HealthCenterParams>(),
  /** The member's care plan, as a "data:" address. */
  CommonPdfPage: coming<{ responseURL: string }>(),
};
