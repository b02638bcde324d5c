import type { Layouts } from '@/module/FeatureModule';

/** Calls with a nurse. The screens are the same for all members. */
export const layouts = {
  digital: {
    careManagement: () => import('./landing/CareManagement'),
    phoneDetails: () => import('./phoneDetails/PhoneDetails'),
    scheduleDetails: () => import('./booked/ScheduleDetails'),
    scheduler: () => import('./scheduler/Scheduler'),
  },
} satisfies Layouts;
