import { PartnerNotice } from '@/features/rewards/parts';
import { countRewards } from '../useHomeEvents';

/** A notice before links to partners of the rewards programme. */
export default function PartnerDisclaimer({ link }: { link?: string }) {
  return <PartnerNotice data={link ? { link } : undefined} onAnswer={countRewards} />;
}
