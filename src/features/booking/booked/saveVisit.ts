import { addHours } from 'date-fns/addHours';
import { saveToCalendar } from '@/components/outside/saveToCalendar';
import { readDate } from '@/format/readDate';
import { zonesIn } from '@/format/zones';
import type { TimeSlot } from '@/services/member/appointments';
import type { AppointmentSchedulingTexts } from '@/texts/appointmentScheduling';
import { fill } from '@/texts/fill';
import type { GeneralTexts } from '@/texts/general';
import { type BookedProvider, placeOf } from '../provider';

/**
 * Adds the visit to the calendar at the time when it takes place by the office's clock. The title also contains that
 * time.
 */
export function saveVisit(
  { ta = '' }: TimeSlot,
  time: string,
  provider: BookedProvider,
  texts: AppointmentSchedulingTexts,
  general: GeneralTexts,
) {
  // Uses the office's time zone and ignores the offset that its calendar sends.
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
