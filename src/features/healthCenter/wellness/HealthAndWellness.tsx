/*
 * Puts the wellness page together from the start data, the videos and the care plan. All three are
 * requested at the top of the page and not in their sections, so that the page can be held back
 * until they are there and its content doesn't jump. The answers then go down to the sections as
 * props. The start data also decides by key which sections the member sees, while the first card
 * chooses its own content from the member's flags.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { getCurrentSelectedContract, getOrvStatus } from '@/member/plan/contracts';
import { hasYearlyCare } from '@/member/plan/medicareYears';
import { getHRAStatus, getMedicareStatus, getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getDashboardConfig, getMemberContractInfo, mayOnlyLook } from '@/member/plan/memberInfo';
import { NavigationService } from '@/navigation/NavigationService';
import { sendScreenView } from '@/services/analytics';
import { useCareEvents } from '../useCareEvents';
import { useCareStart } from '../useCareStart';
import { useCareTexts } from '../useCareTexts';
import { useTogether } from '../useTogether';
import { CarePlan, useCarePlan } from './CarePlan';
import { Films, useChosenFilms } from './Films';
import { GoodHabits } from './GoodHabits';
import { Guidelines } from './Guidelines';
import { MentalHealth, News, Tracker, WellnessPrograms } from './Offers';

/** Medicare now has its own guidelines, but not for supplement plans. */
const hasNewGuidelines = (root: object) =>
  hasYearlyCare({
    isMedicareMember: getOrvStatus(root),
    flags: getMemberContractPlanName(root),
    planEffectiveDate:
      getDashboardConfig(root)?.planEffectiveDate ??
      getCurrentSelectedContract(root)?.planEffectiveDate ??
      getMemberContractInfo(root)?.effectiveDate,
  });

/**
 * Options that the page takes from whoever opens it.
 */
interface HealthAndWellnessProps {
  /** Scrolls to the videos when the page opens. */
  scrollToWellnessVideo?: boolean;
}

/** Recommended check-ups for people of this age and sex, with videos about them. */
export default function HealthAndWellness({ scrollToWellnessVideo }: HealthAndWellnessProps) {
  const texts = useCareTexts();
  const start = useCareStart();
  const films = useChosenFilms();
  const carePlan = useCarePlan();
  // The state follows `start` alone: if the videos or the care plan fail, the page still opens,
  // just without them. They can only delay it, for up to three seconds. A retry loads `start`
  // again and those of the others that failed. Without a care plan its `parts` are empty, so
  // nothing is waited for.
  const { state, retry } = useTogether(start, [films, ...carePlan.parts]);
  const areNew = useSelector(hasNewGuidelines);
  // Used only to hide the tracker. The constant of the same name in `FirstCard` comes from another
  // selector, so don't swap one for the other.
  const isMedicare = useSelector(getMedicareStatus);
  const sees = (key: string) => start.shows('Health & Wellness Section', key);
  // The empty list makes this run once when the page mounts, even if its content is still loading,
  // and not again when answers arrive.
  useEffect(() => sendScreenView('Health And Wellness Screen'), []);
  // The videos stand in one of two places, never in both. With `scrollToWellnessVideo` they are
  // drawn first, which brings them into view without any scrolling here. Otherwise they follow the
  // care plan.
  return (
    <>
      <AppHeader hideMenu text={texts.healthAndWellnessTitle} />
      <Screen>
        <PageState state={state} onRetry={retry}>
          {scrollToWellnessVideo ? <Films {...films} /> : null}
          <FirstCard areNew={areNew} />
          {sees('dsnp_personalized_care_plan') ? <CarePlan {...carePlan} /> : null}
          {scrollToWellnessVideo ? null : <Films {...films} />}
          {sees('preventive_guidelines') ? (
            <>
              <Guidelines people={start.people} areNew={areNew} />
              <GoodHabits />
            </>
          ) : null}
          {sees('health_wellness_tracker') && !isMedicare ? <Tracker /> : null}
          {sees('wellness_programs') ? <WellnessPrograms /> : null}
          {sees('content_block') ? <MentalHealth /> : null}
          {sees('news_articles_health_wellness') ? <News /> : null}
        </PageState>
      </Screen>
    </>
  );
}

/** A card with the first step: finding a doctor, or answering questions about the member's health. */
function FirstCard({ areNew }: { areNew: boolean }) {
  const texts = useCareTexts();
  const isMedicare = useSelector(getOrvStatus);
  const isAnswered = useSelector(getHRAStatus);
  // Hides the card only while it offers the questions. With `areNew` it offers the search for a
  // doctor and stays.
  const isLooking = useSelector(mayOnlyLook);
  const tell = useCareEvents('HEALTH_WELLNESS');
  // The label depends on `isAnswered`, and so does the address in `open`. Change both together, or
  // the button will promise one page and open another.
  const questions = isAnswered
    ? texts.sectionOneCardButtonTextCompleted
    : texts.sectionOneUpdatedCardButtonText;
  // `areNew` comes first: the search for a doctor replaces the questions whether or not they have
  // been answered.
  const button = areNew ? texts.findDoctorButton : questions;
  const open = () => {
    tell(isMedicare ? 'FIND_DOCTOR' : 'GET_STARTED_NOW', button);
    if (areNew) NavigationService.navigate('findCare');
    else
      openWebPage(
        isAnswered ? texts.sectionOneCardButtonTextURLCompleted : texts.sectionOneCardButtonTextURL,
      );
  };
  // The questions are about the health of somebody else.
  if (isLooking && !areNew) return null;
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="heading">{areNew ? texts.findDoctorTitle : texts.sectionOneTitle}</AppText>
      <AppText>{areNew ? texts.findDoctorText : texts.sectionOneText}</AppText>
      <AppButton title={button} onPress={open} />
    </Card>
  );
}
