import type { TourWords } from './words';

/** What the editors say about what the plan includes, and its costs. */
export const benefits: TourWords = {};
