/*
 * Gives each shortcut's ring a colour by looking its key up in a table of groups.
 */
import { colors } from '@/themes/colors';

const RINGS: readonly [color: string, ...keys: string[]][] = [
  [colors.systemPositiveDark, 'benefits', 'careTeam'],
  [colors.core3Dark, 'idCard'],
  [colors.core1Medium, 'assessments', 'claims', 'carePlan'],
  [colors.cautionText, 'documentsAndForms', 'myAccount'],
  [colors.systemNegativeDark, 'doctors&Pharmacies'],
];

/** The colour of a shortcut's ring, which depends on its kind. */
export function ringOf(key: string | null) {
  if (!key) return colors.neutral400;
  // 'claims' gets `core1Medium`; a key that is in no row gets `core3Medium`.
  const [color] = RINGS.find(([, ...keys]) => keys.includes(key)) ?? [colors.core3Medium];
  return color;
}
