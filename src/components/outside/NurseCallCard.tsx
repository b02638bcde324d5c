import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { wasMissed } from '@/member/careManagement';
import { getHelpedName } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { PLAN_ZONES, useTimeThere } from '@/member/useTimeThere';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import type { ScheduledCall } from '@/services/member/careManagement';
import { fill } from '@/texts/fill';
import { ActionCard } from '../cards/ActionCard';
import { handleCalendarSave } from './handleCalendarSave';

const LOCATIONS = {
  DASHBOARD: 'Dashboard',
  MY_HEALTH_CENTER: 'Zu Rorede Daruda',
  CARE_MANAGEMENT: 'Care Management',
};

interface NurseCallCardProps {
  call: ScheduledCall;
  /** The page with the card, for counting presses. */
  page: keyof typeof LOCATIONS;
  /** Omitted for people who may not change anything. */
  onEdit?: () => void;
  /** Draws it as a row within a card. */
  isRow?: boolean;
}

/** The next call that a nurse makes to the member, or one of today that may have been missed. */
export function NurseCallCard({ call, page, onEdit, isRow }: NurseCallCardProps) {
  const texts = useTexts('dashboard');
  const general = useTexts('general');
  const language = useLanguage();
  const timeThere = useTimeThere(PLAN_ZONES);
  const helped = useSelector(getHelpedName);
  const trackPress = useTrackPress();
  const { appointmentDate, appointmentTime, phoneNumber } = call;
  const time = timeThere(appointmentTime, appointmentDate);
  const tell = (subSubCapability: string) =>
    trackPress({ capability: 'GET_CARE', subCapability: page, subSubCapability });

  const save = async () => {
    tell('CONFIRMATION_ADD_TO_CALENDAR');
    await handleCalendarSave(call, general, time);
  };
  const edit = () => {
    sendEvent('cta_click', { cta_name: 'MCS_Edit_Call', cta_location: LOCATIONS[page] });
    tell('CONFIRMATION_EDIT_CALL_DETAILS');
    onEdit?.();
  };
  const number = formatPhoneNumber(phoneNumber) ?? phoneNumber;
  if (wasMissed(call))
    return (
      <ActionCard
        icon={CalendarClock}
        title={helped ? fill(texts.nurseCallMissedFor, { name: helped }) : texts.nurseCallMissed}
        text={fill(texts.nurseCallMissedText, { time, number })}
        links={onEdit ? [{ title: texts.newCallTime, onPress: edit }] : []}
      />
    );
  const date = formatDate(appointmentDate, 'weekday', { language }) ?? appointmentDate;
  return (
    <ActionCard
      isRow={isRow}
      icon={CalendarClock}
      title={helped ? fill(texts.nurseCallFor, { name: helped }) : texts.nurseCall}
      text={fill(texts.nurseCallText, { date, time, number })}
      links={[
        { title: texts.addToCalendar, onPress: save },
        ...(onEdit ? [{ title: texts.editCall, onPress: edit }] : []),
      ]}
    />
  );
}
