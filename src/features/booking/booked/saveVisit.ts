import { addHours } from 'date-fns/addHours';
import { parseISO } from 'date-fns/parseISO';
import { saveToCalendar } from '@/components/outside/saveToCalendar';
import type { TimeSlot } from '@/services/member/appointments';
import type { AppointmentSchedulingTexts } from '@/texts/appointmentScheduling';
import { fill } from '@/texts/fill';
import type { GeneralTexts } from '@/texts/general';
import { type BookedProvider, placeOf } from '../provider';

/** Offers the visit to the calendar, at the time that the office's clock will show; its title says so in words. */
export function saveVisit(
  { ta = '' }: TimeSlot,
  time: string,
  provider: BookedProvider,
  texts: AppointmentSchedulingTexts,
  general: GeneralTexts,
) {
  // Whatever zone the office names is left out: a phone in another one would move the hour.
  const startDate = parseISO(ta.slice(0, 19));
  const event = {
    title: fill(texts.calendarTitle, { name: provider.providerDisplayName ?? '', time }),
    startDate,
    endDate: addHours(startDate, 1),
    location: Object.values(placeOf(provider)).filter(Boolean).join(', '),
    notes: provider.providerTelephoneNumber ?? '',
  };
  return saveToCalendar(event, general, { saved: texts.calendarHasIt, canceled: texts.calendarLacksIt });
}
