/*
 * Draws the cards that lead on from the launchpad to staying healthy, mental wellness and the
 * member's programs. It asks for no data, so beyond the texts only the member's right to act
 * changes what is shown. Each press is reported twice, as a care event and as an analytics event,
 * before the next page opens. The first two cards navigate within the health center's own screens,
 * and the third opens a web page.
 */
import Brain from 'lucide-react-native/icons/brain';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import ListChecks from 'lucide-react-native/icons/list-checks';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { openWebPage } from '@/components/outside/openWebPage';
import { Columns } from '@/components/page/Columns';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { HealthCenterScreens } from '../screens';
import { useCareEvents } from '../useCareEvents';
import { useCareTexts } from '../useCareTexts';

/** Links to further pages about staying healthy, mental well-being and the member's programs. */
export function Programs() {
  const texts = useCareTexts();
  const { navigate } = useModule<HealthCenterScreens>();
  const isLooking = useSelector(mayOnlyLook);
  const tell = useCareEvents('MY_HEALTH_CENTER');
  const openWellness = () => {
    tell('PATH_TO_BETTER_HEALTH_SEE_WHATS_AVAILABLE');
    sendEvent('Care Launch Page', 'Live Healthier Section Scenario', 'user has Clicked Learn more button');
    navigate('healthAndWellness');
  };
  const openCondition = () => {
    tell('YOUR_MENTAL_WELLNESS_GET_STARTED');
    // The label contains the button's text, so a change of wording also changes what analytics
    // receives.
    const label = `user has clicked ${texts.serviceJourneyLearnMore} Button`;
    sendEvent('Care Launchpad Page', 'Mental Wellness Scenario', label);
    navigate('careAndCondition');
  };
  const openPrograms = () => {
    tell('MY_PROGRAMS_VIEW_MY_PROGRAMS');
    sendEvent('Care Launchpad Page', 'Health Programs Scenario', 'user has clicked Button');
    // Opened directly and not through `useCareLink`, as this is the plan's own page: it opens at
    // once, without the announcement that a partner's link gets.
    openWebPage(texts.viewMyProgramsURL);
  };
  // Someone who may only look doesn't get the card for the programs. The other two cards are there
  // for everybody, as they just lead to further pages.
  return (
    <>
      <SectionHeading title={texts.readOnTitle} />
      <Columns>
        <ActionCard
          fillsRow
          icon={HeartPulse}
          title={texts.healthierHeader}
          text={texts.healthierSubHeader}
          links={[{ title: texts.healthierHeaderButtonText, onPress: openWellness }]}
        />
        <ActionCard
          fillsRow
          icon={Brain}
          title={texts.mentalWellnessTitle}
          text={texts.mentalWellnessText}
          links={[{ title: texts.serviceJourneyLearnMore, onPress: openCondition }]}
        />
        {isLooking ? null : (
          <ActionCard
            fillsRow
            icon={ListChecks}
            title={texts.staticActiveProgramHeader}
            text={texts.staticActiveProgramSubHeader}
            links={[{ title: texts.viewMyPrograms, onPress: openPrograms }]}
          />
        )}
      </Columns>
    </>
  );
}
