/*
 * Lays out the settings in two groups: those that the app keeps itself, and those that open the
 * phone's own settings. What appears depends on the stored device settings and on
 * `hasDeviceSettings`. The rows do their own work, so this page only decides which of them to show
 * and where the links lead.
 */
import ExternalLink from 'lucide-react-native/icons/external-link';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { BiometricSwitch } from '@/components/deviceSignIn/BiometricSwitch';
import { SavedUserIdSwitch } from '@/components/deviceSignIn/SavedUserIdSwitch';
import { SignOutLink } from '@/components/deviceSignIn/SignOutLink';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { hasDeviceSettings, openDeviceSettings } from '@/native/device/deviceSettings';
import { NavigationService } from '@/navigation/NavigationService';
import { settings } from '@/session/settings';
import { useLeavingEvent } from '../menu/useLeavingEvent';
import { LanguageSwitch } from './LanguageSwitch';

/** The app's settings for this member and device. */
export function Settings() {
  const texts = useTexts('myAccount');
  // Passed to the sign-out link, so that leaving from here is logged through the same hook as in
  // the menu.
  const tellLeaving = useLeavingEvent();
  // Empty rows would still show their dividers.
  const { faceIdStatus, touchAvailable, saveUserIdStored } = useSelector(settings.read);
  // The biometric row needs only one of its two flags, and the row for the saved user ID needs a
  // stored one. Language and notifications are there for everybody. The second heading is inside
  // the condition with its card, so that it can't stand alone.
  return (
    <Screen tellsPlan>
      <SectionHeading title={texts.inThisApp} />
      <RowCard>
        <LanguageSwitch />
        {faceIdStatus || touchAvailable ? <BiometricSwitch /> : null}
        {saveUserIdStored ? <SavedUserIdSwitch /> : null}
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
      <SignOutLink onLeave={tellLeaving} />
    </Screen>
  );
}
