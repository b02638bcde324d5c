/*
 * Decides what a member sees about calls with a nurse: the next call, an invitation to schedule
 * one, a notice with a retry, or nothing. Two requests feed it, one for eligibility and one for
 * scheduled calls; the launchpad starts both through the hook and hands the result back in. A
 * known call wins over everything else. Only without one does the eligibility matter, and then the
 * state of the calls.
 */
import Phone from 'lucide-react-native/icons/phone';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { NurseCallCard } from '@/components/outside/NurseCallCard';
import { PageState } from '@/components/page/PageState';
import { useGoToPage } from '@/links/useGoToPage';
import { nextCallOf } from '@/member/careManagement';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { isPellar } from '@/themes/brand';
import { careLaunchpad } from '../state';
import { useCareEvents } from '../useCareEvents';
import { useCareTexts } from '../useCareTexts';

const { getCareLaunchEligibility, getCareLaunchScheduledCalls } = careLaunchpad.calls;

/** The second brand has no calls with nurses. */
const question = isPellar ? undefined : {};

/**
 * Both hooks run for either brand, as React needs the same hooks on each render; the missing
 * question stands for no request. The calls' `state`, `answer` and `retry` lie at the top level
 * and the eligibility's in a field of its own, so they don't overwrite each other.
 */
export function useNurse() {
  const eligibility = useAnswer(careLaunchpad, getCareLaunchEligibility, question);
  const calls = useAnswer(careLaunchpad, getCareLaunchScheduledCalls, question);
  return {
    ...calls,
    eligibility,
    parts: isPellar ? [] : [eligibility, calls],
  };
}

/**
 * The nurse's next call, or a button to schedule one. A scheduled call is shown even if the member can't schedule
 * another.
 */
export function Nurse({ eligibility, state, answer, retry }: ReturnType<typeof useNurse>) {
  const isLooking = useSelector(mayOnlyLook);
  const goToPage = useGoToPage();
  const call = nextCallOf(answer?.data);
  // The order of these checks matters: each later one relies on there being no call and on the
  // earlier ones having passed.
  if (!call && eligibility.state !== 'shown')
    return isPellar ? null : <PageState state={eligibility.state} onRetry={eligibility.retry} />;
  if (!call && eligibility.answer?.data?.isEligible !== true) return null;
  // An answer that came without data is treated as failed, so the member can retry and isn't
  // invited to schedule a call that may already exist.
  if (!call && (state !== 'shown' || !answer?.data))
    return <PageState state={state === 'shown' ? 'failed' : state} onRetry={retry} />;
  // Members who may only look get neither the invitation nor, below, a way to edit a call.
  if (!call) return isLooking ? null : <Invitation />;
  const edit = () => goToPage({ on: 'careManagement', appointmentId: call.appointmentId });
  return <NurseCallCard call={call} page="MY_HEALTH_CENTER" onEdit={isLooking ? undefined : edit} />;
}

function Invitation() {
  const texts = useCareTexts();
  const tell = useCareEvents('MY_HEALTH_CENTER');
  // Serves both buttons. The first sends `LEARN_ABOUT_CARE_MANAGEMENT_SCHEDULE_A_CALL_NOW` and
  // opens `scheduler`; the second opens the start of `careManagement`.
  const open = (screen: 'careManagement' | 'scheduler', event: string, name: string) => {
    tell(`LEARN_ABOUT_CARE_MANAGEMENT_${event}`);
    sendEvent('cta_click', { cta_name: name, cta_location: 'Zu Rorede Daruda' });
    NavigationService.navigate('careManagement', { screen });
  };
  return (
    <ActionCard
      icon={Phone}
      title={texts.nurseTitle}
      text={texts.nurseText}
      links={[
        {
          title: texts.staticScheduleNow,
          onPress: () => open('scheduler', 'SCHEDULE_A_CALL_NOW', 'MCS_Scheduler'),
        },
        {
          title: texts.nurseLearnMore,
          onPress: () => open('careManagement', 'LEARN_MORE_ABOUT_THE_PROGRAM', 'MCS_Learn_More'),
        },
      ]}
    />
  );
}
