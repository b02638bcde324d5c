import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { handleCalendarSave } from '@/components/outside/handleCalendarSave';
import { formatDate } from '@/format/formatDate';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { formatTime } from '@/format/formatTime';
import { useGoToPage } from '@/links/useGoToPage';
import { careManagement } from '@/member/careManagement';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { sendEvent } from '@/services/analytics';
import type { ScheduledCall } from '@/services/member/careManagement';
import { fill } from '@/texts/fill';
import { HomePart } from '../HomePart';
import { getCallState, getNextCall } from '../partContents';
import { useHomeEvents } from '../useHomeEvents';

const ANSWERS = {
  saved: 'User has successfully saved calendar date',
  canceled: 'User has cancelled calendar save',
};

const event = (subSubCapability: string) => ({
  capability: 'GET_CARE',
  subCapability: 'DASHBOARD',
  subSubCapability,
});

/** The next call that a nurse makes to the member. */
export function NurseCall() {
  const { missingCall } = useTexts('dashboard');
  const state = useSelector(getCallState);
  const call = useSelector(getNextCall);
  return (
    <HomePart
      state={state}
      missing={missingCall}
      request={careManagement.actions.actionScheduledCallsRequest}
    >
      {call ? <CallCard {...call} /> : null}
    </HomePart>
  );
}

function CallCard(call: ScheduledCall) {
  const texts = useTexts('dashboard');
  const general = useTexts('general');
  const language = useLanguage();
  const goToPage = useGoToPage();
  const { tell } = useHomeEvents();
  const { appointmentId, appointmentDate, appointmentTime, phoneNumber } = call;

  const save = async () => {
    tell(event('CONFIRMATION_ADD_TO_CALENDAR'));
    const answer = await handleCalendarSave(call, general);
    if (answer) sendEvent('scheduleDetails', ANSWERS[answer]);
  };
  const edit = () => {
    sendEvent('cta_click', { cta_name: 'MCS_Edit_Call', cta_location: 'Dashboard' });
    tell(event('CONFIRMATION_EDIT_CALL_DETAILS'));
    goToPage({ on: 'careManagement', appointmentId });
  };
  return (
    <ActionCard
      icon={CalendarClock}
      title={texts.nurseCall}
      text={fill(texts.nurseCallText, {
        date: formatDate(appointmentDate, 'weekday', { language }) ?? appointmentDate,
        time: formatTime(appointmentTime, language),
        number: formatPhoneNumber(phoneNumber) ?? phoneNumber,
      })}
      links={[
        { title: texts.addToCalendar, onPress: save },
        { title: texts.editCall, onPress: edit },
      ]}
    />
  );
}
