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
  /** Older lists lead there without a token of the plan. */
  isOlder?: boolean;
}

/** The plan's own care centers, for members who look elsewhere for what they get there. */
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
