/*
 * Picks three amounts by a part of their key and shows them as facts. An amount that is missing or
 * isn't a number becomes an empty text, not "$0.00".
 */
import { Facts } from '@/components/text/Facts';
import type { ChatAmount } from '@/services/chat/templates';
import { useChatText } from '../../conversation/chatTexts';
import { findKeyValue } from './amountText';

/** The costs of care, and who pays them. */
export function Amounts({ amounts }: { amounts?: ChatAmount[] }) {
  const text = useChatText();
  return (
    <Facts
      facts={[
        [text('label_billed'), findKeyValue(amounts, 'providerBilled')],
        [text('label_planPaid'), findKeyValue(amounts, 'calveraVaskaPaid')],
        [text('label_youMayOwe'), findKeyValue(amounts, 'memberResponsibility')],
      ]}
    />
  );
}
