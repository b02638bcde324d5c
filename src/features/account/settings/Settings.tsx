import ExternalLink from 'lucide-react-native/icons/external-link';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { BiometricSwitch } from '@/components/deviceSignIn/BiometricSwitch';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { hasDeviceSettings, openDeviceSettings } from '@/native/deviceSettings';
import { NavigationService } from '@/navigation/NavigationService';
import { LanguageSwitch } from './LanguageSwitch';

/** How the app works for this member, on this phone. */
export function Settings() {
  const texts = useTexts('myAccount');
  return (
    <Screen>
      <SectionHeading title={texts.inThisApp} />
      <RowCard>
        <LanguageSwitch />
        <BiometricSwitch />
        <LinkRow
          bold
          title={texts.yourNotifications}
          note={texts.yourNotificationsNote}
          onPress={() => NavigationService.navigate('pushNotifications')}
        />
      </RowCard>
      {hasDeviceSettings ? (
        <>
          <SectionHeading title={texts.inPhoneSettings} />
          <RowCard>
            <LinkRow
              bold
              title={texts.allowNotifications}
              note={texts.allowNotificationsNote}
              icon={ExternalLink}
              onPress={() => openDeviceSettings('notifications')}
            />
            <LinkRow
              bold
              title={texts.allowLocation}
              note={texts.allowLocationNote}
              icon={ExternalLink}
              onPress={() => openDeviceSettings('location')}
            />
          </RowCard>
        </>
      ) : null}
    </Screen>
  );
}
