import type { With } from '../fill';

export type TourSection = 'welcome' | 'benefits' | 'costs' | 'providers' | 'prescriptions';

/** The tour of the plan. What its pages say of the plan comes from the plan's editors. */
export interface TourTexts extends Record<`tour_${TourSection}`, string> {
  /** After the name of the section: "Cost of care, page 2 of 3". */
  tourPage: With<'page' | 'count'>;
}
