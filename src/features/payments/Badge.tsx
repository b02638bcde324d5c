/*
 * Shows a payment status as a mark, with its look taken from a fixed table.
 */
import Repeat from 'lucide-react-native/icons/repeat';
import { StateMark } from '@/components/text/StateMark';
import { useTexts } from '@/member/texts';

/**
 * Each key also names the badge's wording in the payment texts.
 */
const badges = {
  autopayOnBadge: { is: 'good', icon: Repeat },
  autopayOffBadge: { is: 'off' },
  autopaySkipsBadge: { is: 'off' },
  preferredMethod: { is: 'good' },
} as const;

/** A short status for a plan or card. */
export function Badge({ of }: { of: keyof typeof badges }) {
  const texts = useTexts('payments');
  return <StateMark {...badges[of]}>{texts[of]}</StateMark>;
}
