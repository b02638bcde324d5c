/*
 * Turns a scheduled call into the title, sentence and links that a page draws. Date, time and
 * number are formatted first, then filled into the member's texts. Both links count the press
 * before they act, under the page that shows the call.
 */
import { useSelector } from 'react-redux';
import { formatDate } from '@/format/formatDate';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { formatTime } from '@/format/formatTime';
import { getHelpedName } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import type { ScheduledCall } from '@/services/member/careManagement';
import { fill } from '@/texts/fill';
import { handleCalendarSave } from './handleCalendarSave';

/**
 * Only the analytics event of an edit uses these names; `tell` sends the key itself.
 */
const LOCATIONS = {
  DASHBOARD: 'Dashboard',
  MY_HEALTH_CENTER: 'Zu Rorede Daruda',
  CARE_MANAGEMENT: 'Care Management',
};

export interface NurseCallProps {
  call: ScheduledCall;
  /** Where the call stands, as presses are counted. */
  page: keyof typeof LOCATIONS;
  /** Left out for who may only look. */
  onEdit?: () => void;
}

/** What a member reads of a nurse's call that is to come, and what can be done about it. */
export function useNurseCall({ call, page, onEdit }: NurseCallProps) {
  const texts = useTexts('dashboard');
  const general = useTexts('general');
  const language = useLanguage();
  const helped = useSelector(getHelpedName);
  const trackPress = useTrackPress();
  const tell = (subSubCapability: string) =>
    trackPress({ capability: 'GET_CARE', subCapability: page, subSubCapability });

  const save = async () => {
    // Comes first, so that the press counts even if nothing is saved to the calendar.
    tell('CONFIRMATION_ADD_TO_CALENDAR');
    await handleCalendarSave(call, general);
  };
  // Returned even without `onEdit`; a press is then still counted, but opens nothing. The link, in
  // contrast, is left out.
  const edit = () => {
    sendEvent('cta_click', { cta_name: 'MCS_Edit_Call', cta_location: LOCATIONS[page] });
    tell('CONFIRMATION_EDIT_CALL_DETAILS');
    onEdit?.();
  };
  // A date that can't be formatted is shown as it came, like the number below.
  const date = formatDate(call.appointmentDate, 'weekday', { language }) ?? call.appointmentDate;
  const time = formatTime(call.appointmentTime, language);
  const number = formatPhoneNumber(call.phoneNumber) ?? call.phoneNumber;
  return {
    title: helped ? fill(texts.nurseCallFor, { name: helped }) : texts.nurseCall,
    text: fill(texts.nurseCallText, { date, time, number }),
    time,
    number,
    edit,
    links: [
      { title: texts.addToCalendar, onPress: save },
      ...(onEdit ? [{ title: texts.editCall, onPress: edit }] : []),
    ],
  };
}
