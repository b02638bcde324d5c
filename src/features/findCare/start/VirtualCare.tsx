/*
 * Shows a card for the virtual care partner if either the connected care status or one of two
 * membership flags is set, and otherwise nothing. The status also chooses between two sets of
 * texts, and the dashboard texts decide whether the card gets a button.
 */
import Video from 'lucide-react-native/icons/video';
import { useSelector, useStore } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { ActionCard } from '@/components/cards/ActionCard';
import { openPartnerApp } from '@/links/openPartnerApp';
import { getMemberContractPlanName, getMyVaskaConnectedCareStatus } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import type { DashboardLinks } from '@/texts/dashboardLinks';

interface VirtualCareProps {
  /** Replaces opening the partner's app, in which the plan signs the member in. */
  onOpen?: (links: DashboardLinks) => unknown;
}

/** A link to the partner for virtual care, for members whose plan has one. */
export function VirtualCare({ onOpen }: VirtualCareProps) {
  const store = useStore<object>();
  const texts = useTexts('careTeam');
  const links = useTexts('dashboard');
  const isConnected = useSelector(getMyVaskaConnectedCareStatus);
  // Either source is enough. The second is undefined until the partner's answer is in the store,
  // which counts as no.
  const isMember = useSelector(
    (root: object) =>
      getMemberContractPlanName(root).isZerozuzPCP ||
      myCareTeam.read(root).virtualHealthSuccess?.isZerozuzPCP,
  );
  if (!isMember && !isConnected) return null;
  // One common link will do, or else both store links together. With only one store link the card
  // still appears, but without a button.
  const isReached = links.zerozuzAppLink || (links.zerozuzIosApp && links.zerozuzAndroidApp);
  const open = () => (onOpen ? onOpen(links) : openPartnerApp(store));
  const title = isConnected ? texts.myVaskaZerozuzBtnText : texts.zerozuzButtonText;
  return (
    <ActionCard
      icon={Video}
      title={texts.zerozuzHeader}
      text={isConnected ? texts.myVaskaZerozuz : texts.zerozuzDesc}
      links={isReached ? [{ title, onPress: open }] : []}
    />
  );
}
