import Activity from 'lucide-react-native/icons/activity';
import Brain from 'lucide-react-native/icons/brain';
import Dumbbell from 'lucide-react-native/icons/dumbbell';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Newspaper from 'lucide-react-native/icons/newspaper';
import Tag from 'lucide-react-native/icons/tag';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { Columns } from '@/components/page/Columns';
import { getOrvStatus } from '@/member/contracts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { HealthCenterScreens } from '../screens';
import { useCareEvents } from '../useCareEvents';
import { useCareLink } from '../useCareLink';
import { useCareTexts } from '../useCareTexts';

export function Tracker() {
  const texts = useCareTexts();
  const openLink = useCareLink();
  const tell = useCareEvents('HEALTH_WELLNESS');
  const link = (title: string, address: string, event: string) => ({
    title,
    onPress: () => {
      tell(`TRACK_MY_PROGRESS_${event}`);
      openLink(address);
    },
  });
  return (
    <ActionCard
      icon={Activity}
      title={texts.sectionThreeHeader}
      text={texts.sectionThreeSubHeader}
      links={[
        link(texts.sectionThreeFirstButtonText, texts.sectionThreeFirstButtonTextURL, 'CONNECT_A_DEVICE'),
        link(texts.sectionThreeSecondButtonText, texts.sectionThreeSecondButtonTextURL, 'TRACK_ONLINE'),
      ]}
    />
  );
}

export function WellnessPrograms() {
  const texts = useCareTexts();
  const openLink = useCareLink();
  const tell = useCareEvents('HEALTH_WELLNESS');
  const isMedicare = useSelector(getOrvStatus);
  const viewAll = () => {
    if (isMedicare) tell('WELLNESS_PROGRAMS_VIEW_ALL');
    const label = `user has clicked ${texts.sectionFourLinkText} button, url: ${texts.sectionFourLinkTextURL}`;
    sendEvent('Health And Wellness Page', 'Available Mental Wellness Section Scenario', label);
    openLink(texts.sectionFourLinkTextURL);
  };
  const programs = [
    {
      icon: GraduationCap,
      title: texts.sectionFourFirstProgramTitle,
      text: texts.sectionFourFirstProgramText,
      button: texts.sectionFourFirstProgramLinkText,
      link: texts.sectionFourFirstProgramLinkTextURL,
      event: 'ARDEVO_WHATS_AVAILABLE',
    },
    {
      icon: Dumbbell,
      title: texts.sectionFourSecondProgramTitle,
      text: texts.sectionFourSecondProgramText,
      button: texts.sectionFourSecondProgramLinkText,
      link: texts.sectionFourSecondProgramLinkTextURL,
      event: 'ARDEVO_LEARN_MORE',
    },
    {
      icon: Tag,
      title: texts.sectionFourThreeProgramTitle,
      text: texts.sectionFourThreeProgramText,
      button: texts.sectionFourThreeProgramLinkText,
      link: texts.sectionFourThreeProgramLinkTextURL,
      event: 'VASKA365_GET_STARTED',
    },
  ];
  return (
    <>
      <SectionHeading
        title={texts.sectionFourHeader}
        link={{ title: texts.sectionFourLinkText, onPress: viewAll }}
      />
      <Columns>
        {programs.map(({ button, link, event, ...card }) => (
          <ActionCard
            key={event}
            fillsRow
            {...card}
            links={[
              {
                title: button,
                onPress: () => {
                  tell(`AVAILABLE_WELLNESS_${event}`);
                  openLink(link);
                },
              },
            ]}
          />
        ))}
      </Columns>
    </>
  );
}

export function MentalHealth() {
  const texts = useCareTexts();
  const { navigate } = useModule<HealthCenterScreens>();
  const tell = useCareEvents('HEALTH_WELLNESS');
  const isMedicare = useSelector(getOrvStatus);
  const open = () => {
    tell(`MENTAL_WELLNESS_${isMedicare ? 'LEARN_MORE' : 'GET_STARTED'}`);
    const label = `user has Clicked ${texts.sectionFiveButtonText} button`;
    sendEvent('Health And Wellness Page', 'Your Mental Health Section Scenario', label);
    navigate('careAndCondition');
  };
  return (
    <ActionCard
      icon={Brain}
      title={texts.sectionFiveHeader}
      text={texts.sectionFiveSubHeader}
      links={[{ title: texts.sectionFiveButtonText, onPress: open }]}
    />
  );
}

export function News() {
  const texts = useCareTexts();
  const openLink = useCareLink();
  return (
    <ActionCard
      icon={Newspaper}
      title={texts.newsTitle}
      text={texts.newsText}
      links={[{ title: texts.newsLinkText, onPress: () => openLink(texts.newsLinkURL) }]}
    />
  );
}
