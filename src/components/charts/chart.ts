import { colors } from '@/themes/colors';

export interface UsageProps {
  /** What has been used, and perhaps what comes on top of it. */
  values: readonly number[];
  limit: number | undefined;
  /** One for each value. */
  barColors?: readonly string[];
  /** What a screen reader says. Left out where the text beside the picture says it all. */
  label?: string;
}

export const { firstBar, secondBar, backgroundPrimary: unused } = colors.accumulatorsBarChart;

/** Shapes with a line are drawn in the member's own colours, where they have chosen some. This line has no width. */
export const inOwnColors = (color?: string) => ({ stroke: color, strokeWidth: 0 });

/** A screen reader reads a picture as one thing, or not at all. */
export const asPicture = (label?: string) =>
  label ? ({ accessible: true, role: 'img', 'aria-label': label } as const) : { 'aria-hidden': true };

/**
 * What of each amount still fits under a limit that the earlier ones have used up in part. With a limit of 0, or none,
 * nothing does.
 */
export function withinLimit(amounts: readonly number[], limit = 0): number[] {
  let left = Math.max(limit, 0);
  return amounts.map(amount => {
    const counted = Math.min(Math.max(amount, 0), left) || 0;
    left -= counted;
    return counted;
  });
}
