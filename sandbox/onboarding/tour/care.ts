import type { TourWords } from './words';

/** What the editors say about doctors and places of care. */
export const care: TourWords = {};
