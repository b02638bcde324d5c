/*
 * Lets the member pick a day in the calendar and then a time in the grid, from the office's free
 * slots. Picks go to the store and come back through useTimes, which works out the days, the day
 * on show and the chosen slots. If the visit is only asked for, up to three slots can be held,
 * also on different days; otherwise, it is one. Confirming writes the day and the slots to the
 * store before it calls onDone.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { CalendarCard } from '@/components/calendar/CalendarCard';
import { TimeGrid } from '@/components/calendar/TimeGrid';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatTime } from '@/format/formatTime';
import { zonesIn } from '@/format/zones';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { sendEvent, sendScreenView } from '@/services/analytics';
import type { TimeSlot } from '@/services/member/appointments';
import { fill } from '@/texts/fill';
import { booking } from '../state';
import { OfficeCall } from '../visit/OfficeCall';
import type { OpenVisit } from '../visit/useVisit';
import { VisitPage } from '../visit/VisitPage';
import type { Wish } from '../visit/Wish';
import { OwnDoctorLater } from './OwnDoctorLater';
import { useTimes } from './useTimes';
import { useUnpaid } from './useUnpaid';
import { Wishes } from './Wishes';
import { dayOfSlot } from './words';

const { actions } = booking;
const MOST_WISHES = 3;

const count = (label: string) => sendEvent('Book Appointment Scenario', 'Appointment calendar', label);

interface TimeStepProps {
  visit: OpenVisit;
  wish: Wish;
  /** A time that somebody else took while the member was booking it. */
  taken?: string;
  onBack: () => void;
  onDone: () => void;
}

/** Chooses a day and time, or up to three times if the office confirms visits manually. */
export function TimeStep({ visit, wish, taken, onBack, onDone }: TimeStepProps) {
  const dispatch = useDispatch();
  const language = useLanguage();
  const texts = useTexts('appointmentScheduling');
  const { state, retry, days, day, chosen } = useTimes(visit, wish);
  const [isMissing, setMissing] = useState(false);
  useEffect(() => sendScreenView('Landed on Calendar Full View Page'), []);

  const select = (timeList: readonly TimeSlot[]) => {
    // The last slot of the list is stored next to the whole list. An empty list is stored as null,
    // so that MoreStep and TypeStep, which compare with null, don't count it as progress.
    const last = timeList.at(-1);
    setMissing(false);
    dispatch(actions.actionAppointmentSchedulingTime(last ? { timeSlots: last, timeList } : null));
  };
  const selectDay = (date: string) => {
    // Stays a list, because useTimes reads the day on show from its first entry.
    const next = days.filter(({ dateAvailable }) => dateAvailable === date);
    count('selected date');
    dispatch(actions.actionAppointmentSchedulingUserCalendar(next));
    // A single time can't outlive a change of day, so the first slot of the new day replaces it.
    // Wishes stay as they are, because they may be on several days.
    if (!visit.isAskedFor) select(next[0]?.timeSlots.slice(0, 1) ?? []);
  };
  /** When the member changes the month, selects its first day, so that the times below match. */
  const turnTo = (month: string) => {
    // Expects a month that is the beginning of a date, such as "2026-04" for "2026-04-01". In a
    // month without free days, the selection stays where it was.
    const next = days.find(({ dateAvailable }) => dateAvailable.startsWith(month));
    if (next) selectDay(next.dateAvailable);
  };
  const selectTimes = (values: readonly string[]) => {
    count('selected time');
    const all = days.flatMap(({ timeSlots }) => timeSlots);
    // Follows the order of the values, which is the order of preference that Wishes numbers. A
    // value without a matching slot is dropped.
    select(values.flatMap(value => all.find(({ ta }) => ta === value) ?? []));
  };
  const goBack = () => {
    count('clicked Back button in calendar full view');
    onBack();
  };
  const [first] = chosen;
  const next = () => {
    // Without a choice, the page stays and the grid shows the error until something is selected.
    if (!first) return setMissing(true);
    count('clicked confirm button in calendar full view');
    // The day and time on show may be mere defaults from useTimes that were never stored. They
    // have to be written here, before onDone, or the store would still lack them.
    if (day) dispatch(actions.actionAppointmentSchedulingUserCalendar([day]));
    select(chosen);
    onDone();
  };

  const firstDay = first && formatDate(dayOfSlot(first), 'dayOfYear', { language });
  const goOnWith = visit.isAskedFor
    ? fill(texts.goOnWithWishes, { count: chosen.length })
    : fill(texts.goOnWithTime, { day: firstDay ?? '', time: formatTime(first?.time ?? '', language) });
  // Hooks have to run on every render, so this one stays above the early return.
  const unpaid = useUnpaid(visit.provider, chosen);
  // An answer without any day also ends here, and is shown as "empty" with the call to the office
  // as the main button. Below this point, there is a day.
  if (state !== 'shown' || !day)
    return (
      <VisitPage
        visit={visit}
        name="time"
        title={texts.seeTheDoctor}
        onBack={goBack}
        bottom={state === 'loading' ? null : <OfficeCall visit={visit} isMain={state === 'shown'} />}
      >
        <PageState
          state={state === 'shown' ? 'empty' : state}
          title={texts.noTimesTitle}
          message={texts.noTimesMessage}
          onRetry={retry}
        />
      </VisitPage>
    );
  return (
    <VisitPage
      visit={visit}
      name="time"
      title={texts.seeTheDoctor}
      note={visit.isAskedFor ? texts.timesAvailable : undefined}
      onBack={goBack}
      bottom={
        <>
          <AppText variant="note">{texts.nothingBookedYet}</AppText>
          <AppButton title={first ? goOnWith : texts.chooseTime} onPress={next} />
        </>
      }
    >
      {taken ? <MessageBanner level="warning">{fill(texts.timeTaken, { time: taken })}</MessageBanner> : null}
      <CalendarCard
        selected={day.dateAvailable}
        first={days[0]?.dateAvailable}
        last={days.at(-1)?.dateAvailable}
        isClosed={date => !days.some(({ dateAvailable }) => dateAvailable === date)}
        onSelect={selectDay}
        onTurn={turnTo}
      />
      <TimeGrid
        day={day.dateAvailable}
        times={day.timeSlots.map(({ ta = '', time = '' }) => ({ value: ta, label: time }))}
        chosen={chosen.map(({ ta = '' }) => ta)}
        onChange={selectTimes}
        most={visit.isAskedFor ? MOST_WISHES : 1}
        zones={zonesIn(visit.address.state)}
        error={isMissing ? texts.timeMissing : undefined}
      />
      {visit.isAskedFor ? <Wishes times={chosen} onRemove={select} /> : null}
      {unpaid ? <MessageBanner level="warning">{unpaid}</MessageBanner> : null}
      <OwnDoctorLater provider={visit.provider} times={chosen} />
    </VisitPage>
  );
}
