import Bell from 'lucide-react-native/icons/bell';
import Mail from 'lucide-react-native/icons/mail';
import { useDispatch, useSelector } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';

/** Links to help, and to the member's communication settings. */
export function Help() {
  const texts = useTexts('careTeam');
  const { messageCenter, myCommunicationMyCare2 } = useTexts('myCare');
  const dispatch = useDispatch();
  const language = useLanguage();
  // Only the members themselves can use their messages and settings.
  const isCaregiver = useSelector(getCaregiverStatus);
  const count = (subCapability: string, subSubCapability: string, title: string) => {
    const event = { capability: 'Main Page', subCapability, subSubCapability, language };
    dispatch(myCareTeam.actions.postEventRequest(event));
    sendEvent('link_click', { link_type: 'button', link_text: ` ${title}` });
  };
  const write = () => {
    count('MESSAGE CENTER', 'Messages', messageCenter);
    NavigationService.navigate('messageCenter', { screen: '/messageCenter' });
  };
  const showPreferences = () => {
    count('View My Account', 'Communication Preferences', myCommunicationMyCare2);
    NavigationService.navigate('myAccount', {
      screen: 'myAccountDetailPages',
      title: myCommunicationMyCare2,
      parentLabel: myCommunicationMyCare2,
      data: { key: 'communicationPreference', access: true },
    });
  };
  return (
    <>
      <SectionHeading title={texts.needHelp} />
      <AppText>
        {`${texts.needHelpDes} `}
        <AppText variant="bodyBold" onPress={() => NavigationService.navigate('chatView')}>
          {texts.virtualAssitantLink}
        </AppText>
        {` ${texts.needHelpDesCont}`}
      </AppText>
      {isCaregiver ? null : (
        <RowCard>
          <LinkRow icon={Mail} title={messageCenter} onPress={write} />
          <LinkRow icon={Bell} title={myCommunicationMyCare2} onPress={showPreferences} />
        </RowCard>
      )}
    </>
  );
}
