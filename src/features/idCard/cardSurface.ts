import { colors } from '@/themes/colors';

/** The one thing in the app that is round and lifted: a card to hold. */
export const cardSurface = {
  borderRadius: 14,
  backgroundColor: colors.cardBackgroundPrimary,
  boxShadow: '0 6px 18px rgba(0, 40, 82, 0.16)',
} as const;
