import { addHours } from 'date-fns/addHours';
import { saveToCalendar } from '@/components/outside/saveToCalendar';
import { readDate } from '@/format/readDate';
import { zonesIn } from '@/format/zones';
import type { TimeSlot } from '@/services/member/appointments';
import type { AppointmentSchedulingTexts } from '@/texts/appointmentScheduling';
import { fill } from '@/texts/fill';
import type { GeneralTexts } from '@/texts/general';
import { type BookedProvider, placeOf } from '../provider';

/** Offers the visit to the calendar, at the moment when the office's clock shows its time; its title says so in words. */
export function saveVisit(
  { ta = '' }: TimeSlot,
  time: string,
  provider: BookedProvider,
  texts: AppointmentSchedulingTexts,
  general: GeneralTexts,
) {
  // By the office's clock, whatever offset its calendar writes.
  const [zone] = zonesIn(provider.providerState);
  const startDate = readDate(ta.slice(0, 19), zone);
  if (!startDate) return undefined;
  const event = {
    title: fill(texts.calendarTitle, { name: provider.providerDisplayName ?? '', time }),
    startDate,
    endDate: addHours(startDate, 1),
    location: Object.values(placeOf(provider)).filter(Boolean).join(', '),
    notes: provider.providerTelephoneNumber ?? '',
  };
  return saveToCalendar(event, general, { saved: texts.calendarHasIt, canceled: texts.calendarLacksIt });
}
