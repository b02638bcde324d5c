import { useStore } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { openPartnerApp } from '@/links/openPartnerApp';
import { useTexts } from '@/member/texts';
import type { careCenterFor } from './careCenterFor';
import { openPartner } from './openPartner';

interface PartnerBannerProps {
  careCenter: NonNullable<ReturnType<typeof careCenterFor>>;
  /** Set for older lists, which open the partner without a token from the plan. */
  isOlder?: boolean;
}

/** Points members to the plan's own care centers when they look elsewhere for care that these offer. */
export function PartnerBanner({ careCenter, isOlder = false }: PartnerBannerProps) {
  const store = useStore<object>();
  const texts = useTexts('providerSearch');
  const { specialistBanner, emergencyBanner } = useTexts('careTeam');
  const links = useTexts('dashboard');
  const open = () => void (isOlder ? openPartner('results', links) : openPartnerApp(store));
  return (
    <MessageBanner link={{ title: `${texts.totalCarePlusProgramSubDescription}.`, onPress: open }}>
      {careCenter === 'specialist' ? specialistBanner : emergencyBanner}
    </MessageBanner>
  );
}
