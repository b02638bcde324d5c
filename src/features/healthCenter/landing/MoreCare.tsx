/*
 * Shows further ways to get care as a grid of cards: centers, video visits, help, and either a
 * phone number or courses. Whether the member has Medicare, which brand the app carries and which
 * partner flags the plan has decide the cards, their targets and the names of the events. Each
 * handler reports the press first and then opens a page of the app, a web page or a partner's
 * link. The card for the partner's app reads its own flags and may draw nothing.
 */
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import HandHelping from 'lucide-react-native/icons/hand-helping';
import Leaf from 'lucide-react-native/icons/leaf';
import MapPin from 'lucide-react-native/icons/map-pin';
import Scale from 'lucide-react-native/icons/scale';
import Video from 'lucide-react-native/icons/video';
import { useSelector, useStore } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { openWebPage } from '@/components/outside/openWebPage';
import { PhoneText } from '@/components/outside/PhoneText';
import { Columns } from '@/components/page/Columns';
import { openPartnerApp } from '@/links/openPartnerApp';
import { getOrvStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { NavigationService } from '@/navigation/NavigationService';
import { fill } from '@/texts/fill';
import { phones } from '@/texts/phones';
import { isPellar } from '@/themes/brand';
import { useCareEvents } from '../useCareEvents';
import { useCareLink } from '../useCareLink';
import { useCareTexts } from '../useCareTexts';

/** Other ways to get care, some of them with the plan's partners. */
export function MoreCare() {
  const texts = useCareTexts();
  const isMedicare = useSelector(getOrvStatus);
  const openLink = useCareLink();
  const tell = useCareEvents('MY_HEALTH_CENTER');
  const tellWellness = useCareEvents('HEALTH_WELLNESS');
  const { isZerozuzPCP, isMyVaska, isMyVaskaConnectedCare } = useSelector(getMemberContractPlanName);
  // Connected care is enough by itself; otherwise both other flags are needed. A member with just
  // `isMyVaska`, or just `isZerozuzPCP`, therefore gets the ordinary link in `findHelp`.
  const isOfPartner = isMyVaskaConnectedCare || (isMyVaska && isZerozuzPCP);
  const openCenters = () => {
    // Used only without Medicare, whose event has a name of its own with no prefix. Others send,
    // for example, `MORE_CARE_OPTIONS_FIND_A_CENTER_NEAR_ME` if `isPellar` is false.
    const forOthers = isPellar ? 'SEE_MORE_DETAILS' : 'FIND_A_CENTER_NEAR_ME';
    tell(isMedicare ? 'FIND_CENTER_NEAR_ME' : `MORE_CARE_OPTIONS_${forOthers}`);
    // Medicare members have their own centers.
    if (isMedicare) openWebPage(texts.journeyArticleCardLinkOneORV);
    else openLink(texts.journeyArticleCardLinkOne);
  };
  const openCourses = () => {
    // The only press here that is reported under `HEALTH_WELLNESS` instead of `MY_HEALTH_CENTER`.
    tellWellness(
      `AVAILABLE_WELLNESS_${isPellar ? 'EDUCATIONAL_RESOURCES_SEE_MORE_DETAILS' : 'ARDEVO_WHATS_AVAILABLE'}`,
    );
    openLink(texts.sectionFourFirstProgramLinkTextURL);
  };
  const openVisits = () => {
    // The button's text goes along with the event, so what is reported follows the wording on the
    // screen.
    tell('VIRTUAL_VISITS_GET_CARE_NOW', texts.journeyArticleCardTwoButtonTextNew);
    NavigationService.navigate('findCareVirtualHealth', { screen: 'virtualVisit' });
  };
  const findHelp = () => {
    tell(isMedicare ? 'FIND_HELP' : 'MORE_CARE_OPTIONS_MEQUILIBRIUM_GET_STARED_TODAY', texts.helpButton);
    // Medicare members stay in the app and land on their documents and forms. For the others, the
    // partner flags choose between two addresses.
    if (isMedicare) NavigationService.navigate('documentsAndForms');
    else openLink(isOfPartner ? texts.journeyArticleCardLinkThreeZerozuz : texts.journeyArticleCardLinkThree);
  };
  // With Medicare, the help card changes its icon and the last place goes to a card with a phone
  // number within its text. Without it, that place holds the courses, so `openCourses` is never
  // reached by a Medicare member.
  return (
    <>
      <SectionHeading title={texts.moreCareTitle} />
      <Columns>
        <ActionCard
          fillsRow
          icon={MapPin}
          title={texts.centersTitle}
          text={texts.centersText}
          links={[{ title: texts.centersButton, onPress: openCenters }]}
        />
        <ActionCard
          fillsRow
          icon={Video}
          title={texts.visitsTitle}
          text={texts.visitsText}
          links={[{ title: texts.journeyArticleCardTwoButtonTextNew, onPress: openVisits }]}
        />
        <ActionCard
          fillsRow
          icon={isMedicare ? HandHelping : Leaf}
          title={texts.helpTitle}
          text={texts.helpText}
          links={[{ title: texts.helpButton, onPress: findHelp }]}
        />
        {isMedicare ? (
          <ActionCard fillsRow icon={Scale} title={texts.welvieTitle}>
            <PhoneText>{fill(texts.welvieText, { number: phones.medicare.number })}</PhoneText>
          </ActionCard>
        ) : (
          <ActionCard
            fillsRow
            icon={GraduationCap}
            title={texts.sectionFourFirstProgramTitle}
            text={texts.sectionFourFirstProgramText}
            links={[{ title: texts.sectionFourFirstProgramLinkText, onPress: openCourses }]}
          />
        )}
        <PartnerCare />
      </Columns>
    </>
  );
}

/** The partner's own app, for members whose doctors use it. */
function PartnerCare() {
  // The store itself is needed because `openPartnerApp` takes it as a whole. `useStore` doesn't
  // cause a new render when the state changes.
  const store = useStore<object>();
  const trackPress = useTrackPress();
  const texts = useTexts('careTeam');
  const { isZerozuzPCP, isMyVaskaConnectedCare } = useSelector(getMemberContractPlanName);
  // Wider than `isOfPartner` above: either flag is enough here. A member with only `isZerozuzPCP`
  // sees this card, though the help card still uses the ordinary link.
  if (!isZerozuzPCP && !isMyVaskaConnectedCare) return null;
  const open = () => {
    trackPress({
      capability: 'My_Health_Center',
      subCapability: 'My_Health_Center_Home',
      subSubCapability: 'Zerozuz_Account',
    });
    return openPartnerApp(store);
  };
  return (
    <ActionCard
      fillsRow
      icon={Video}
      title={texts.zerozuzHeader}
      text={texts.zerozuzDesc}
      links={[{ title: texts.zerozuzButtonText, onPress: open }]}
    />
  );
}
