import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';

/** Stands where a payment would be offered, while nobody knows whether an earlier one has arrived. */
export function StillChecked() {
  const { stillChecked } = useTexts('payments');
  return <MessageBanner level="warning">{stillChecked}</MessageBanner>;
}
