import Check from 'lucide-react-native/icons/check';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card, RowCard } from '@/components/cards/Card';
import { FactRow } from '@/components/cards/FactRow';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { useCall } from '@/components/outside/useCall';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { getOrvStatus } from '@/member/plan/contracts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useCareEvents } from '../useCareEvents';
import { useCareLink } from '../useCareLink';
import { useCareStart } from '../useCareStart';
import { getVariant, useCareTexts } from '../useCareTexts';
import { useTogether } from '../useTogether';
import { ConditionGuidelines } from './ConditionGuidelines';
import { CareManager, Programs, SpecialistNurse, useEligibility } from './Help';
import { AddictionEducation, News, Tracker } from './Learning';

/** Matches short numbers such as 988, and full ones such as "(202) 555-0102". */
const isPhoneNumber = (text: string) => [3, 14].includes(text.length) && /^[\d() -]+$/.test(text);

interface CareAndConditionProps {
  /** Scrolls to the programs when the page opens. */
  navigateToAvailablePrograms?: boolean;
}

/** The page about mental well-being, and about living with a condition. */
export default function CareAndCondition({ navigateToAvailablePrograms }: CareAndConditionProps) {
  const texts = useCareTexts('templatePageContent');
  const start = useCareStart();
  const eligibility = useEligibility();
  const { state, retry } = useTogether(start, [eligibility]);
  const isMedicare = useSelector(getOrvStatus);
  const isLooking = useSelector(mayOnlyLook);
  const variant = useSelector(getVariant);
  const sees = (key: string) => start.shows('Mental Health Section', key);
  const programs = sees('mental_health_wellness') ? <Programs /> : null;
  return (
    <>
      <AppHeader hideMenu text={texts.pageTitle} />
      <Screen>
        <EmergencyCard />
        <PageState state={state} onRetry={retry}>
          {navigateToAvailablePrograms ? programs : null}
          {sees('hero_quote_video_image') ? <Hero /> : null}
          {sees('viwe_benefits') ? <Benefits /> : null}
          {isMedicare && !isLooking ? <CareManager /> : null}
          {sees('nurse_scheduler') && !isLooking ? (
            <SpecialistNurse {...eligibility} hasScheduler={start.hasScheduler} />
          ) : null}
          {sees('clinical_guidelines') ? <ConditionGuidelines groups={start.guidelines} /> : null}
          {sees('mental_health_tracker_section') && !isLooking ? <Tracker /> : null}
          {navigateToAvailablePrograms ? null : programs}
          {sees('addiction_education_program') && variant === 'D' ? <AddictionEducation /> : null}
          {sees('news_articles_mental_wellness') ? <News /> : null}
        </PageState>
      </Screen>
    </>
  );
}

function Hero() {
  const texts = useCareTexts('templatePageContent');
  const call = useCall();
  const openLink = useCareLink();
  const tell = useCareEvents('MENTAL_WELL_BEING');
  const open = () => {
    tell('HERO', texts.heroButton);
    if (isPhoneNumber(texts.heroTarget)) call(texts.heroTarget);
    else openLink(texts.heroTarget);
  };
  return (
    <Card style={{ gap: 10 }}>
      <AppText variant="heading">{texts.heroTitle}</AppText>
      <AppText>{texts.heroText}</AppText>
      <AppButton title={texts.heroButton} onPress={open} />
    </Card>
  );
}

function Benefits() {
  const texts = useCareTexts('templatePageContent');
  const benefits = [texts.benefitOne, texts.benefitTwo, texts.benefitThree].filter(Boolean);
  return (
    <View style={{ gap: 10 }}>
      <SectionHeading title={texts.benefitsTitle} />
      <RowCard>
        {benefits.map(benefit => (
          <FactRow key={benefit} icon={Check} title={benefit} />
        ))}
      </RowCard>
    </View>
  );
}
