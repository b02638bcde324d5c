import type { ChatAmount } from '@/services/chat/templates';

/** The amount whose key holds these words; of several the last. As the assistant writes money: "$1234.50". */
export function findKeyValue(
  amounts: readonly (ChatAmount | null)[] | null | undefined,
  key: string,
): string {
  const found = amounts?.findLast(amount => amount?.key?.includes(key));
  return typeof found?.value === 'number' ? `$${found.value.toFixed(2)}` : '';
}
