import { colors } from '@/themes/colors';

export interface UsageProps {
  /** What has been used, and possibly what will be added. */
  values: readonly number[];
  limit: number | undefined;
  /** One for each value. */
  barColors?: readonly string[];
  /** What a screen reader says. Omit it if text next to the picture says everything. */
  label?: string;
}

export const { firstBar, secondBar, backgroundPrimary: unused } = colors.accumulatorsBarChart;

/** If members set their own colours, only shapes with a stroke are drawn in them. This one has no width. */
export const inOwnColors = (color?: string) => ({ stroke: color, strokeWidth: 0 });

/** Screen readers treat a picture as one element, or skip it. */
export const asPicture = (label?: string) =>
  label ? ({ accessible: true, role: 'img', 'aria-label': label } as const) : { 'aria-hidden': true };

/**
 * How much of each amount fits under a limit, after the earlier ones have used part of it. Without a limit,
 * or with a limit of 0, nothing does.
 */
export function withinLimit(amounts: readonly number[], limit = 0): number[] {
  let left = Math.max(limit, 0);
  return amounts.map(amount => {
    const counted = Math.min(Math.max(amount, 0), left) || 0;
    left -= counted;
    return counted;
  });
}
