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
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { PLAN_ZONES, useTimeThere } from '@/member/useTimeThere';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import type { ScheduledCall } from '@/services/member/careManagement';
import { fill } from '@/texts/fill';
import { CallOff } from '../CallOff';
import { useNurseEvent } from '../nurseEvents';
import type { layouts } from '../screens';
import { useCallTimes } from './useCallTimes';
import { useCallToMove } from './useCallToMove';

interface SchedulerProps {
  /** The call to reschedule, by its id or as a record. */
  appointmentId?: string;
  appointmentData?: ScheduledCall;
  /** A time that somebody else took while the member was on the next page. */
  taken?: string;
}

/** Chooses the day and time for a nurse's call. */
export default function Scheduler({ appointmentId, appointmentData, taken }: SchedulerProps) {
  const texts = useTexts('careManagement');
  const language = useLanguage();
  const timeThere = useTimeThere(PLAN_ZONES);
  const { navigate } = useModule<typeof layouts.digital>();
  const tell = useNurseEvent();
  const isMedicare = useSelector(getOrvStatus);
  const { call, isAwaited, askAgain } = useCallToMove(appointmentId, appointmentData);
  const { schedule, state, days, day, chooseDay, times, time, chooseTime } = useCallTimes(call);
  const [isMissing, setMissing] = useKeptState('missing', false);
  useEffect(() => sendScreenView('scheduler'), []);

  const isKnown = schedule.state === 'shown';
  useEffect(() => {
    if (isKnown)
      sendEvent('CareManagement', 'nurse schedule', 'get current call times available to schedule call');
  }, [isKnown]);

  const selectDay = (next: string) => {
    sendEvent('Scheduler', 'User has clicked the date', next);
    chooseDay(next);
  };
  /** When the member changes the month, selects its first day, so that the times below match. */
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
        appointmentTime: time,
        phoneNumber: call?.phoneNumber ?? '',
        memberPhoneInfo: schedule.answer?.data?.memberPhoneNumbers ?? [],
      },
      moved: call,
    });
  };
  const inWords = (date: string) => formatDate(date, 'weekday', { language }) ?? date;
  const hasCalendar = Boolean(schedule.answer?.data?.holidays?.length);
  return (
    <>
      <AppHeader text={texts.title} />
      <Screen
        bottom={
          state === 'shown' && !times.isFull ? (
            <>
              {time && day ? (
                <AppText variant="bodyBold" centered>
                  {fill(texts.dayAndTime, { day: inWords(day), time: timeThere(time, day) })}
                </AppText>
              ) : null}
              <AppButton title={texts.next} busy={isAwaited} onPress={next} />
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
            state={times.state}
            onRetry={times.retry}
            title={texts.noTimes}
            message={texts.noTimesText}
          >
            <TimeGrid
              day={day ?? ''}
              times={times.all}
              chosen={time ? [time] : []}
              columns={3}
              zones={PLAN_ZONES}
              onChange={([value]) => {
                setMissing(false);
                chooseTime(value);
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
