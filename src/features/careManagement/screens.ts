import type { Layouts } from '@/module/FeatureModule';

/** Calls with a nurse. Every member has the same generation. */
export const layouts = {
  digital: {
    careManagement: () => import('./landing/CareManagement'),
    phoneDetails: () => import('./phoneDetails/PhoneDetails'),
    scheduleDetails: () => import('./booked/ScheduleDetails'),
    scheduler: () => import('./scheduler/Scheduler'),
  },
} satisfies Layouts;
