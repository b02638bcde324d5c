import { colors } from '@/themes/colors';

/** The only element in the app with round corners and a shadow, because it represents a real card. */
export const cardSurface = {
  borderRadius: 14,
  backgroundColor: colors.cardBackgroundPrimary,
  boxShadow: '0 6px 18px rgba(0, 40, 82, 0.16)',
} as const;
