/** The topics of a call, by text key, with the back end's names for them. */
export const NEEDS = {
  schedulerOption1M: 'CARE_MANAGEMENT_SCHEDULER _HEALTH_MANAGEMENT_SCHDEULED',
  schedulerOption2M: 'CARE_MANAGEMENT_SCHEDULER_COMPLEX_CASE_SCHEDULED',
  schedulerOption3M: 'CARE_MANAGEMENT_SCHEDULER_CATASTROPHIC_CASE_SCHEDULED',
  schedulerOption4M: 'CARE_MANAGEMENT_SCHEDULER_SUPPORTIVE_CARE_SCHEDULED',
  schedulerOption5M: 'CARE_MANAGEMENT_SCHEDULER_COMMUNITY_HEALTH_SCHEDULED',
  schedulerOption6M: 'CARE_MANAGEMENT_SCHEDULER_BEHAVIORAL _HEALTH_SCHEDULED',
  schedulerOption7M: 'CARE_MANAGEMENT_SCHEDULER_NOT SURE_SCHEDULED',
} as const;

export type Need = keyof typeof NEEDS;
export const needs = Object.keys(NEEDS) as Need[];
