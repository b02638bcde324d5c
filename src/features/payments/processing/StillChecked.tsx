import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';

/** Replaces buttons for paying while the outcome of an earlier payment is unknown. */
export function StillChecked() {
  const { stillChecked } = useTexts('payments');
  return <MessageBanner level="warning">{stillChecked}</MessageBanner>;
}
