import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { CalendarCard } from '@/components/calendar/CalendarCard';
import { TimeGrid } from '@/components/calendar/TimeGrid';
import { RowCard } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { RadioButtons } from '@/components/form/RadioButtons';
import { AppHeader } from '@/components/page/AppHeader';
import { MissingNotice } from '@/components/page/MissingNotice';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { careManagement } from '@/member/careManagement';
import { getOrvStatus } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { PLAN_ZONES, useTimeThere } from '@/member/useTimeThere';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import type { ScheduledCall } from '@/services/member/careManagement';
import { fill } from '@/texts/fill';
import { CallOff } from '../CallOff';
import { useNurseEvent } from '../nurseEvents';
import type { layouts } from '../screens';
import { openDays, startOf } from './days';
import { useCallToMove } from './useCallToMove';

const { getNurseSchedule, getNurseHours } = careManagement.calls;

interface SchedulerProps {
  /** The call to move, by its number or as it stands. */
  appointmentId?: string;
  appointmentData?: ScheduledCall;
  /** A time that somebody else took while the member was on the next page. */
  taken?: string;
}

/** The day and the time at which a nurse calls. */
export default function Scheduler({ appointmentId, appointmentData, taken }: SchedulerProps) {
  const texts = useTexts('careManagement');
  const language = useLanguage();
  const timeThere = useTimeThere(PLAN_ZONES);
  const { navigate } = useModule<typeof layouts.digital>();
  const tell = useNurseEvent();
  const isMedicare = useSelector(getOrvStatus);
  const { call, askAgain } = useCallToMove(appointmentId, appointmentData);
  const [chosenDay, setDay] = useKeptState<string | undefined>('day', undefined);
  const [chosenTime, setTime] = useKeptState<string | undefined>('time', undefined);
  const [isMissing, setMissing] = useKeptState('missing', false);
  useEffect(() => sendScreenView('scheduler'), []);

  const schedule = useAnswer(careManagement, getNurseSchedule, {});
  const isKnown = schedule.state === 'shown';
  useEffect(() => {
    if (isKnown)
      sendEvent('CareManagement', 'nurse schedule', 'get current call times available to schedule call');
  }, [isKnown]);
  const days = openDays(schedule.answer?.data ?? {}, call?.appointmentDate);
  const day = [chosenDay, call?.appointmentDate].find(wanted => wanted && days.includes(wanted)) ?? days[0];
  const hours = useAnswer(careManagement, getNurseHours, day === undefined ? undefined : startOf(day));
  // The time of the call that is moved is taken by the member alone, also on a day that is full by now.
  const ownTime = day === call?.appointmentDate ? call?.appointmentTime : undefined;
  const offeredHours = hours.answer?.data?.scheduleTimes;
  const offered = (offeredHours ?? []).flatMap(({ time, label, available }) => {
    const value = time || label;
    return value ? [{ value, label: value, isTaken: !available && value !== ownTime }] : [];
  });
  const isListed = !ownTime || offered.some(({ value }) => value === ownTime);
  const slots = isListed ? offered : [{ value: ownTime, label: ownTime, isTaken: false }, ...offered];
  const wanted = chosenTime ?? ownTime;
  const free = slots.filter(({ isTaken }) => !isTaken);
  const isFull = slots.length > 0 && !free.length;
  const time = free.find(({ value }) => value === wanted);

  const selectDay = (next: string) => {
    sendEvent('Scheduler', 'User has clicked the date', next);
    setDay(next);
    setTime(undefined);
  };
  /** Under a month stand times of that month. */
  const turnTo = (month: string) => {
    const first = days.find(date => date.startsWith(month));
    if (first) selectDay(first);
  };
  const next = () => {
    tell('CARE_MANAGEMENT_SCHEDULER_CALENDER');
    setMissing(!time);
    if (!time || !day) return;
    sendEvent('Scheduler', 'User is navigating to phone detail screen');
    navigate('phoneDetails', {
      appointmentData: {
        appointmentDate: day,
        appointmentTime: time.value,
        phoneNumber: call?.phoneNumber ?? '',
        memberPhoneInfo: schedule.answer?.data?.memberPhoneNumbers ?? [],
      },
      moved: call,
    });
  };
  const inWords = (date: string) => formatDate(date, 'weekday', { language }) ?? date;
  const hasCalendar = Boolean(schedule.answer?.data?.holidays?.length);
  const state = listState(schedule.state, schedule.answer?.data?.availableDates, days);
  return (
    <>
      <AppHeader text={texts.title} />
      <Screen
        bottom={
          state === 'shown' && !isFull ? (
            <>
              {time && day ? (
                <AppText variant="bodyBold" centered>
                  {fill(texts.dayAndTime, { day: inWords(day), time: timeThere(time.value, day) })}
                </AppText>
              ) : null}
              <AppButton title={texts.next} onPress={next} />
            </>
          ) : null
        }
      >
        <AppText variant="title">{isMedicare ? texts.schedulerTitle1M : texts.scheduleCallTitle}</AppText>
        {taken && !time ? (
          <MessageBanner level="warning">
            {fill(texts.timeTaken, { time: timeThere(taken, day) })}
          </MessageBanner>
        ) : null}
        {askAgain && state === 'shown' ? (
          <MissingNotice askAgain={askAgain}>{texts.callsUnknown}</MissingNotice>
        ) : null}
        <PageState state={state} onRetry={schedule.retry} title={texts.noDaysTitle} message={texts.noDays}>
          {hasCalendar ? (
            <CalendarCard
              selected={day}
              first={days[0]}
              last={days.at(-1)}
              isClosed={date => !days.includes(date)}
              onSelect={selectDay}
              onTurn={turnTo}
            />
          ) : (
            <RadioButtons
              title={texts.selectDate}
              options={days.map(value => ({ value, label: inWords(value) }))}
              selected={day}
              onSelect={selectDay}
            />
          )}
          <PageState
            state={isFull ? 'empty' : listState(hours.state, offeredHours, slots)}
            onRetry={hours.retry}
            title={texts.noTimes}
            message={texts.noTimesText}
          >
            <TimeGrid
              day={day ?? ''}
              times={slots}
              chosen={time ? [time.value] : []}
              columns={3}
              zones={PLAN_ZONES}
              onChange={([value]) => {
                setMissing(false);
                // A call that is found only now would bring its own day.
                setDay(day);
                setTime(value);
              }}
              error={isMissing && !time ? texts.schedulerAlert : undefined}
            />
          </PageState>
        </PageState>
        {call ? (
          <RowCard>
            <CallOff />
          </RowCard>
        ) : null}
      </Screen>
    </>
  );
}
