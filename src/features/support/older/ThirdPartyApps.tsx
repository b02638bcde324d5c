import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Video from 'lucide-react-native/icons/video';
import { useStore } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { openPartnerApp } from '@/links/openPartnerApp';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

const SHARED_DATA = { screen: 'myAccountDetailPages', data: { key: 'dataSharing' } };

/** Other companies' apps: the partner's own, and those that read the member's data. */
export default function ThirdPartyApps() {
  const texts = useTexts('support');
  const { '3rdPartyApps': title } = useTexts('hamburgerMenu');
  const store = useStore<object>();
  return (
    <>
      <AppHeader text={title} hideMenu />
      <Screen>
        <AppText>{texts.partnerAppsNote}</AppText>
        <ActionCard
          icon={Video}
          title={texts.partnerVisitsTitle}
          text={texts.partnerVisitsNote}
          links={[{ title: texts.partnerVisitsButton, onPress: () => openPartnerApp(store) }]}
        />
        <ActionCard
          icon={ShieldCheck}
          title={texts.sharedDataTitle}
          text={texts.sharedDataNote}
          links={[
            {
              title: texts.sharedDataButton,
              onPress: () => NavigationService.navigate('myAccount', SHARED_DATA),
            },
          ]}
        />
      </Screen>
    </>
  );
}
