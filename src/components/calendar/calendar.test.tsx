/*
 * Draws the date field and the time grid inside small parents that keep the value, as a page
 * would, and then presses and types like a member. The parents matter because neither component
 * stores the choice itself: without them, a second press would still start from the first value.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { draw } from '../drawForTest';
import { DateField } from './DateField';
import { TimeGrid } from './TimeGrid';

/**
 * Without a time, the text would be read as UTC, and west of Greenwich `getDay` would give the day
 * before.
 */
const isWeekend = (day: string) => [0, 6].includes(new Date(`${day}T00:00`).getDay());

function PaymentDate({ onDay }: { onDay: (day: string) => void }) {
  const [day, setDay] = useState('2026-12-09');
  const choose = (next: string) => {
    setDay(next);
    onDay(next);
  };
  return (
    <DateField
      label="Pay on"
      value={day}
      onChangeText={choose}
      first="2026-12-02"
      last="2027-01-15"
      isClosed={isWeekend}
    />
  );
}

test('a day is chosen from the calendar, which ends where the days to choose end', async () => {
  const choose = jest.fn();
  await draw(<PaymentDate onDay={choose} />);
  await fireEvent.press(screen.getByLabelText('Choose from a calendar: Pay on'));
  expect(screen.getByRole('radio', { name: 'Wednesday, December 9' })).toBeChecked();
  expect(screen.queryByLabelText('Previous month')).toBeNull();
  // December 1 is before the first day but shares a week with it, so it is still drawn. December
  // 12 is within the bounds but a Saturday.
  for (const closed of ['Tuesday, December 1', 'Saturday, December 12'])
    await fireEvent.press(screen.getByLabelText(closed));
  expect(choose).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByLabelText('Next month'));
  expect(screen.queryByLabelText('Next month')).toBeNull();
  await fireEvent.press(screen.getByLabelText('Friday, January 1'));
  expect(choose).toHaveBeenCalledWith('2027-01-01');
  expect(screen.getByLabelText('Pay on')).toHaveProp('value', '01/01/2027');
});

test('a typed day counts once it is whole and open', async () => {
  const choose = jest.fn();
  await draw(<PaymentDate onDay={choose} />);
  const field = screen.getByLabelText('Pay on');
  for (const text of ['1210202', '12102026', '12/12/2026', '2/30/2027', '1/4/2027'])
    await fireEvent.changeText(field, text);
  // One call for each text: an unfinished year, an open Thursday, a Saturday, a day that doesn't
  // exist and an open Monday. What can't be used is reported as an empty string.
  expect(choose.mock.calls.flat()).toEqual(['', '2026-12-10', '', '', '2027-01-04']);
  await fireEvent(field, 'blur');
  expect(field).toHaveProp('value', '01/04/2027');

  // With two digits of the year typed and the focus still in the field, no error may appear yet.
  // Text that is no date at all has to wait for the blur as well.
  await fireEvent.changeText(field, '1/5/20');
  expect(screen.queryByRole('alert')).toBeNull();
  await fireEvent.changeText(field, '1/5/27');
  expect(choose).toHaveBeenLastCalledWith('2027-01-05');
  await fireEvent.changeText(field, 'soon');
  await fireEvent(field, 'blur');
  expect(screen.getByRole('alert')).toHaveTextContent('Write the day like this: 01/15/2027');

  // Four digits in a row make the date whole, so this Saturday is refused without a blur.
  await fireEvent.changeText(field, '12/12/2026');
  expect(screen.getByRole('alert')).toHaveTextContent(/This day can’t be chosen/);
});

const times = ['9:00 AM', '10:00 AM', '11:00 AM', '1:00 PM'].map(label => ({
  value: `2026-12-29 ${label}`,
  label,
  isTaken: label === '10:00 AM',
}));

/**
 * Starts with a time on the day before, which has no tile here but uses up one of the `most`
 * choices.
 */
function Times({ most }: { most?: number }) {
  const [chosen, setChosen] = useState(['2026-12-28 9:00 AM']);
  return <TimeGrid day="2026-12-29" times={times} chosen={chosen} onChange={setChosen} most={most} />;
}

// In the first row 10:00 is taken, and 11:00 fills the list, so 1:00 PM does nothing. In the
// second, pressing 9:00 again makes room for 1:00 PM. In the third, each open time replaces the
// one before, and pressing the chosen one again keeps it.
test.each([
  // The first of three wishes is for another day.
  ['checkbox', 3, ['9:00 AM', '10:00 AM', '11:00 AM', '1:00 PM'], ['9:00 AM', '11:00 AM']],
  ['checkbox', 3, ['9:00 AM', '11:00 AM', '9:00 AM', '1:00 PM'], ['11:00 AM', '1:00 PM']],
  ['radio', 1, ['9:00 AM', '1:00 PM', '10:00 AM', '1:00 PM'], ['1:00 PM']],
] as const)(
  'of a day’s times (%s, up to %i), presses at %j choose %j',
  async (role, most, presses, chosen) => {
    await draw(<Times most={most} />);
    screen.getByText('Times on Tuesday, December 29');
    for (const time of presses) await fireEvent.press(screen.getByText(time));
    expect(times.filter(({ label }) => screen.queryByRole(role, { name: label, checked: true }))).toEqual(
      times.filter(({ label }) => (chosen as readonly string[]).includes(label)),
    );
  },
);
