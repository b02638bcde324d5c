import { brandColors } from '../../src/themes/brandColors';
import { company } from '../members/brandOf';

/** SVG lines on a field of 24 by 24. */
const marks: Readonly<Record<typeof company, string>> = {
  'Calvera Vaska': `
      <path d="M2 9.5a5.5 5.5 0 0 1 9.591-3.676.56.56 0 0 0 .818 0A5.49 5.49 0 0 1 22 9.5c0 2.29-1.5 4-3 5.5l-5.492 5.313a2 2 0 0 1-3 .019L5 15c-1.5-1.5-3-3.2-3-5.5" />
      <path d="M3.22 13H9.5l.5-1 2 4.5 2-7 1.5 3.5h5.27" />`,
  Pellar:
    '<path d="M14 11a2 2 0 1 1-4 0 4 4 0 0 1 8 0 6 6 0 0 1-12 0 8 8 0 0 1 16 0 10 10 0 1 1-20 0 11.93 11.93 0 0 1 2.42-7.22 2 2 0 1 1 3.16 2.44" />',
};

/** The company's look on web pages. The app's own logo is in src/themes/brand.ts. */
export const look = {
  accent: brandColors.core3Standard,
  dark: brandColors.core3Dark,
  mark: marks[company],
};
