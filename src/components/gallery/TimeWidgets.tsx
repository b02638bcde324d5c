/*
 * Shows a date field, a calendar and two time grids that all follow one selected day. Changing the
 * day in the field or the calendar rebuilds the times of both grids, while each grid keeps its own
 * choice.
 */
import { useState } from 'react';
import { CalendarFullView } from '../calendar/CalendarFullView';
import { DateField } from '../calendar/DateField';
import { TimeGrid } from '../calendar/TimeGrid';

/**
 * The added time makes the date local. A bare date is parsed as UTC, and west of it getDay would
 * give the day before. For '2026-12-12' the result is 6, a Saturday.
 */
const isWeekend = (day: string) => [0, 6].includes(new Date(`${day}T00:00`).getDay());

/**
 * The day is part of the value, so 9:00 AM on two days gives two different choices. Place 2, 11:00
 * AM, is taken on every day.
 */
const timesOf = (day: string) =>
  ['9:00 AM', '10:00 AM', '11:00 AM', '1:00 PM', '2:00 PM', '3:00 PM'].map((label, place) => ({
    value: `${day} ${label}`,
    label,
    isTaken: place === 2,
  }));

export function TimeWidgets() {
  const [day, setDay] = useState('2026-12-09');
  const [time, setTime] = useState<string[]>([]);
  const [wishes, setWishes] = useState<string[]>([]);
  return (
    <>
      <DateField label="Payment date" value={day} onChangeText={setDay} isClosed={isWeekend} />
      <CalendarFullView
        first="2026-11-20"
        last="2027-01-15"
        isClosed={isWeekend}
        selected={day}
        range={{ from: day, to: '2026-12-17' }}
        onSelect={setDay}
      />
      <TimeGrid day={day} times={timesOf(day)} chosen={time} onChange={setTime} columns={3} />
      <TimeGrid
        day={day}
        times={timesOf(day)}
        chosen={wishes}
        onChange={setWishes}
        most={3}
        zones={['Pacific/Auckland']}
      />
    </>
  );
}
