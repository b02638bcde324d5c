/*
 * Shows the plan's notice as a card, or nothing while the store has none. The link's visible title
 * comes from the notice, but followLink gets the staticLink text as its label.
 */
import LifeBuoy from 'lucide-react-native/icons/life-buoy';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import { getNotice } from '../partContents';
import { useFollowLink } from '../useFollowLink';

/** The plan's own notice at the end of the home. */
export function PlanNotice() {
  const { staticLink } = useTexts('dashboard');
  const notice = useSelector(getNotice);
  const followLink = useFollowLink();
  if (!notice) return null;
  // Missing link text becomes an empty title; without a link the card gets an empty list.
  const { bannerTitle, bannerDesc, link, linkText = '' } = notice;
  return (
    <ActionCard
      fillsRow
      icon={LifeBuoy}
      title={bannerTitle}
      links={link ? [{ title: linkText, onPress: () => followLink(link, staticLink) }] : []}
    >
      <PhoneText variant="note">{bannerDesc}</PhoneText>
    </ActionCard>
  );
}
