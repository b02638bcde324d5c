import { careManagement } from '@/member/careManagement';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import type { ScheduledCall } from '@/services/member/careManagement';
import { openDays, startOf } from './days';

const { getNurseSchedule, getNurseHours } = careManagement.calls;

/** The times at which a nurse can call, and the member's choice. `call` is the one being rescheduled. */
export function useCallTimes(call?: ScheduledCall) {
  const [chosenDay, setDay] = useKeptState<string | undefined>('day', undefined);
  const [chosenTime, setTime] = useKeptState<string | undefined>('time', undefined);
  const schedule = useAnswer(careManagement, getNurseSchedule, {});
  const days = openDays(schedule.answer?.data ?? {}, call?.appointmentDate);
  const day = [chosenDay, call?.appointmentDate].find(wanted => wanted && days.includes(wanted)) ?? days[0];
  const hours = useAnswer(careManagement, getNurseHours, day === undefined ? undefined : startOf(day));

  // The time of the call being rescheduled remains available to the member, even on a day that is now full.
  const ownTime = day === call?.appointmentDate ? call?.appointmentTime : undefined;
  const offeredHours = hours.answer?.data?.scheduleTimes;
  const offered = (offeredHours ?? []).flatMap(({ time, label, available }) => {
    const value = time || label;
    return value ? [{ value, label: value, isTaken: !available && value !== ownTime }] : [];
  });
  const isListed = !ownTime || offered.some(({ value }) => value === ownTime);
  const times = isListed ? offered : [{ value: ownTime, label: ownTime, isTaken: false }, ...offered];
  const free = times.filter(({ isTaken }) => !isTaken);
  const isFull = times.length > 0 && !free.length;

  return {
    schedule,
    state: listState(schedule.state, schedule.answer?.data?.availableDates, days),
    days,
    day,
    chooseDay(next: string) {
      setDay(next);
      setTime(undefined);
    },
    /** The times of the selected day. */
    times: {
      all: times,
      isFull,
      state: isFull ? ('empty' as const) : listState(hours.state, offeredHours, times),
      retry: hours.retry,
    },
    time: free.find(({ value }) => value === (chosenTime ?? ownTime))?.value,
    chooseTime(next?: string) {
      // Keeps the day, which would change if the call to reschedule were only found now.
      setDay(day);
      setTime(next);
    },
  };
}
