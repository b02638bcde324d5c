import type { ChatAmount } from '@/services/chat/templates';
import { listed } from '../../conversation/listed';

/**
 * The amount whose key contains this text, or the last one if there are several, in the assistant's format: "$1234.50".
 */
export function findKeyValue(
  amounts: readonly (ChatAmount | null)[] | null | undefined,
  key: string,
): string {
  const { value } = listed(amounts).findLast(amount => amount.key?.includes(key)) ?? {};
  const amount = Number.parseFloat(String(value));
  return Number.isNaN(amount) ? '' : `$${amount.toFixed(2)}`;
}
