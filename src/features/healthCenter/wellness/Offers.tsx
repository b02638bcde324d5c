/*
 * Holds the offers in the lower part of the wellness page: tracking, programs, mental health and
 * news. They share one pattern, in which the texts fill an action card and a press opens a web
 * address, a page of the app or a general link, mostly after an entry in the log. The programs are
 * the involved part, because their icons, actions and log names depend on the member's variant, on
 * the brand and on what the member may do.
 */
import Activity from 'lucide-react-native/icons/activity';
import Brain from 'lucide-react-native/icons/brain';
import Dumbbell from 'lucide-react-native/icons/dumbbell';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Newspaper from 'lucide-react-native/icons/newspaper';
import Phone from 'lucide-react-native/icons/phone';
import Search from 'lucide-react-native/icons/search';
import Tag from 'lucide-react-native/icons/tag';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { openWebPage } from '@/components/outside/openWebPage';
import { Columns } from '@/components/page/Columns';
import { useGoToPage } from '@/links/useGoToPage';
import { getOrvStatus } from '@/member/plan/contracts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { isPellar } from '@/themes/brand';
import type { HealthCenterScreens } from '../screens';
import { useCareEvents } from '../useCareEvents';
import { useCareLink } from '../useCareLink';
import { getVariant, useCareTexts } from '../useCareTexts';

/**
 * Two links to tracking tools. The helper `link` ties title, address and event together, so that a
 * press logs before it opens the address.
 */
export function Tracker() {
  const texts = useCareTexts();
  const openLink = useCareLink();
  const tell = useCareEvents('HEALTH_WELLNESS');
  const link = (title: string, address: string, event: string) => ({
    title,
    onPress: () => {
      // The first link logs 'TRACK_MY_PROGRESS_CONNECT_A_DEVICE'.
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

/** The names of the three programs in the log. */
const EVENTS = {
  P: [
    'AVAILABLE_WELLNESS_EDUCATIONAL_RESOURCES_SEE_MORE_DETAILS',
    'AVAILABLE_WELLNESS_ONLINE_PROVIDER_DIRECTORY_FIND_A_PROVIDER',
    'AVAILABLE_WELLNESS_MEQUILIBRIUM_GET_STARED_TODAY',
  ],
  M: [
    'SCHEDULE_CASE_MANAGEMENT_CALL',
    'SILVER_SNEAKERS_LEARN_MORE',
    'AVAILABLE_WELLNESS_VASKA365_GET_STARTED',
  ],
  D: [
    'AVAILABLE_WELLNESS_ARDEVO_WHATS_AVAILABLE',
    'AVAILABLE_WELLNESS_ARDEVO_LEARN_MORE',
    'AVAILABLE_WELLNESS_VASKA365_GET_STARTED',
  ],
};

/**
 * Shows up to three programs side by side. Texts, actions and log names are joined by position, so
 * a change to the order of one needs the same change in the others.
 */
export function WellnessPrograms() {
  const texts = useCareTexts();
  const variant = useSelector(getVariant);
  // In this variant the first program is a call to arrange and not a link to open, which changes
  // its icon and its action.
  const isNurse = variant === 'M';
  const mayArrange = !useSelector(mayOnlyLook);
  const goToPage = useGoToPage();
  const openLink = useCareLink();
  const tell = useCareEvents('HEALTH_WELLNESS');
  const isMedicare = useSelector(getOrvStatus);
  const viewAll = () => {
    // Only members with this status get the care event. The general event below is sent for
    // everybody.
    if (isMedicare) tell('WELLNESS_PROGRAMS_VIEW_ALL');
    const label = `user has clicked ${texts.sectionFourLinkText} button, url: ${texts.sectionFourLinkTextURL}`;
    sendEvent('Health And Wellness Page', 'Available Mental Wellness Section Scenario', label);
    openWebPage(texts.sectionFourLinkTextURL);
  };
  const findCare = () => NavigationService.navigate('findCare');
  // Also serves as a mark: the cards below are compared with this very function to find the one
  // that arranges a call. Wrapped in another arrow function, it would no longer be equal, and
  // people who may only look would see the card.
  const arrangeCall = () => goToPage({ on: 'careManagement' });
  // The order must match the lists in `EVENTS`, which are read by index. For variant 'M', the
  // first program logs 'SCHEDULE_CASE_MANAGEMENT_CALL'.
  const programs = [
    {
      icon: isNurse ? Phone : GraduationCap,
      title: texts.sectionFourFirstProgramTitle,
      text: texts.sectionFourFirstProgramText,
      button: texts.sectionFourFirstProgramLinkText,
      open: isNurse ? arrangeCall : () => openLink(texts.sectionFourFirstProgramLinkTextURL),
    },
    {
      icon: isPellar ? Search : Dumbbell,
      title: texts.sectionFourSecondProgramTitle,
      text: texts.sectionFourSecondProgramText,
      button: texts.sectionFourSecondProgramLinkText,
      open: isPellar ? findCare : () => openLink(texts.sectionFourSecondProgramLinkTextURL),
    },
    {
      icon: Tag,
      title: texts.sectionFourThreeProgramTitle,
      text: texts.sectionFourThreeProgramText,
      button: texts.sectionFourThreeProgramLinkText,
      open: () => openLink(texts.sectionFourThreeProgramLinkTextURL),
    },
  ];
  // The card for a call becomes null for people who may only look. Filtering it out beforehand
  // would move the others up: the second program would get place 0 and log the name of the first.
  return (
    <>
      <SectionHeading
        title={texts.sectionFourHeader}
        link={{ title: texts.sectionFourLinkText, onPress: viewAll }}
      />
      <Columns>
        {programs.map(({ button, open, ...card }, place) =>
          open === arrangeCall && !mayArrange ? null : (
            <ActionCard
              key={card.title}
              fillsRow
              {...card}
              links={[
                {
                  title: button,
                  // `open` was taken out of the card's props above, so this press is the only way
                  // to it, and the log entry can't be passed over.
                  onPress: () => {
                    tell(EVENTS[variant][place] ?? '');
                    open();
                  },
                },
              ]}
            />
          ),
        )}
      </Columns>
    </>
  );
}

/**
 * Leads to the page on care and conditions. It is opened without parameters here, unlike from the
 * good habits, which ask for the available programs.
 */
export function MentalHealth() {
  const texts = useCareTexts();
  const { navigate } = useModule<HealthCenterScreens>();
  const tell = useCareEvents('HEALTH_WELLNESS');
  const isMedicare = useSelector(getOrvStatus);
  const open = () => {
    // Gives 'MENTAL_WELLNESS_LEARN_MORE' with the Medicare status and
    // 'MENTAL_WELLNESS_GET_STARTED' without it.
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

/**
 * A card with a single link, which goes straight to the web page from the texts.
 */
export function News() {
  const texts = useCareTexts();
  return (
    <ActionCard
      icon={Newspaper}
      title={texts.newsTitle}
      text={texts.newsText}
      links={[{ title: texts.newsLinkText, onPress: () => openWebPage(texts.newsLinkURL) }]}
    />
  );
}
