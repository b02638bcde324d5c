import type { TourWords } from './words';

/** What the editors say about medicines. */
export const medicines: TourWords = {};
