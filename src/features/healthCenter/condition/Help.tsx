/*
 * Builds the cards through which a member gets help from people: a call to schedule, a specialist
 * nurse, a provider search and a partner's program. All wording, and the partner's web address,
 * come from the texts of `templatePageContent`, while pages inside the app are opened by name. The
 * answer about eligibility is asked for by one hook and handed to the nurse's card as props, so
 * the card itself asks for nothing. Where a press is reported, the report goes out before the
 * member leaves the page.
 */
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import Phone from 'lucide-react-native/icons/phone';
import Search from 'lucide-react-native/icons/search';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { Columns } from '@/components/page/Columns';
import { getOrvStatus } from '@/member/plan/contracts';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { isPellar } from '@/themes/brand';
import { careLaunchpad } from '../state';
import { useCareEvents } from '../useCareEvents';
import { useCareLink } from '../useCareLink';
import { useCareTexts } from '../useCareTexts';

export function CareManager() {
  const texts = useCareTexts('templatePageContent');
  const open = () => NavigationService.navigate('careManagement', { screen: 'scheduler' });
  return (
    <ActionCard
      icon={Phone}
      title={texts.mentalCTATitle}
      text={texts.mentalCTABody}
      links={[{ title: texts.scheduleNowCTAm, onPress: open }]}
    />
  );
}

export const useEligibility = () =>
  useAnswer(careLaunchpad, careLaunchpad.calls.getCareLaunchEligibility, {});

/**
 * Takes over the whole result of `useEligibility`, so a caller can spread it in next to
 * `hasScheduler`.
 */
interface SpecialistNurseProps extends ReturnType<typeof useEligibility> {
  hasScheduler: boolean;
}

/** A specialist nurse, for members whose plan has them. Some schedule the call on the partner's page. */
export function SpecialistNurse({ answer, hasScheduler }: SpecialistNurseProps) {
  const texts = useCareTexts('templatePageContent');
  const openLink = useCareLink();
  const tell = useCareEvents('MENTAL_WELL_BEING');
  // Only an explicit `true` shows the card. An answer that hasn't come, has failed or lacks the
  // field hides it without a notice.
  if (answer?.data?.isEligible !== true) return null;
  const open = () => {
    tell('SCHEDULE_APPOINTMENT_SCHEDULE_NOW');
    const label = `user has clicked ${texts.sectionThreeButtonText} button`;
    sendEvent('Care And Condition Page', 'Schedule CM now Scenario', label);
    openLink(texts.lucetURL);
  };
  // Without a scheduler the card still appears, as plain information with no button.
  return (
    <ActionCard
      icon={HeartHandshake}
      title={texts.sectionThreeHeaderNew}
      text={texts.sectionThreeSubHeaderNew}
      links={hasScheduler ? [{ title: texts.sectionThreeButtonText, onPress: open }] : []}
    />
  );
}

export function Programs() {
  const texts = useCareTexts('templatePageContent');
  const openLink = useCareLink();
  const isMedicare = useSelector(getOrvStatus);
  const tell = useCareEvents('MENTAL_WELL_BEING');
  const openPartner = () => {
    tell(`AVAILABLE_PROGRAMS_${isPellar ? 'EDUCATIONAL_RESOURCES_SEE_MORE_DETAILS' : 'CALL_LUCET'}`);
    openLink(texts.lucetURL);
  };
  const findProvider = () => {
    // The brand decides before the plan does: `isMedicare` counts only if `isPellar` is false. A
    // Medicare member then sends `AVAILABLE_PROGRAMS_FIND_A_DOCTOR_SEE_TYPES_OF_CARE`.
    const forOthers = isMedicare ? 'FIND_A_DOCTOR' : 'FIND_A_MENTAL_HEALTH_PROFESSIONAL';
    const event = isPellar ? 'ONLINE_PROVIDER_DIRECTORY_FIND_A_PROVIDER' : `${forOthers}_SEE_TYPES_OF_CARE`;
    tell(`AVAILABLE_PROGRAMS_${event}`);
    NavigationService.navigate('findCare', { screen: 'behavioralHealth' });
  };
  return (
    <>
      <SectionHeading title={texts.programsTitle} />
      <Columns>
        <ActionCard
          fillsRow
          icon={Search}
          title={texts.providerTitle}
          text={texts.providerText}
          links={[{ title: texts.providerButton, onPress: findProvider }]}
        />
        <ActionCard
          fillsRow
          icon={HeartHandshake}
          title={texts.sectionSixFirstProgramTitle}
          text={texts.sectionSixFirstProgramText}
          links={[{ title: texts.sectionSixFirstProgramLinkText, onPress: openPartner }]}
        />
      </Columns>
    </>
  );
}
