import { useStore } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { openPartnerApp } from '@/links/openPartnerApp';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { getURL } from '@/services/transaction';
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
  const { navigate } = useModule<CareScreens>();
  const open = () => {
    if (isOlder) return void openPartner('results', links);
    void openPartnerApp(store);
    navigate('Disclaimer', { link: getURL(texts.zerozuzWebLink) });
  };
  return (
    <MessageBanner link={{ title: `${texts.totalCarePlusProgramSubDescription}.`, onPress: open }}>
      {careCenter === 'specialist' ? specialistBanner : emergencyBanner}
    </MessageBanner>
  );
}
