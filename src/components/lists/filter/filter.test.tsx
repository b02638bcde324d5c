/*
 * Draws the filter, its chips and the search field with small wrappers that play the part of a
 * screen, then presses and types as a member would. Some wrappers keep the state that a screen
 * would hold, because the components report changes and expect them back as props. The other tests
 * check what the filter hooks supply and which days a named time span covers.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { draw } from '../../drawForTest';
import { Chips } from './Chips';
import { type FilterSource, noChoices } from './choices';
import { Filter } from './Filter';
import { SearchBarComponent } from './SearchBarComponent';
import { daysOf } from './timeSpans';
import { useFilterChips } from './useFilterChips';
import { useTrackerFilter, useWalletFilter } from './useHealthFilters';

/**
 * Value and label are the same here, so the expected results can be read as the words on the
 * screen.
 */
const optionsOf = (...labels: string[]) => labels.map(label => ({ value: label, label }));
const sections: FilterSource[] = [
  { key: 'members', title: 'Member', options: optionsOf('Ada', 'Ben') },
  { key: 'type', title: 'Document type', face: 'radios', options: optionsOf('Bill', 'Letter') },
];
const sortChoices = [
  { value: 'service', label: 'Service date' },
  { value: 'type', label: 'Type of service' },
];
/**
 * Has one choice in each section, so that the tests can both add to a choice and replace it.
 */
const inForce = { chosen: { members: ['Ada'], type: ['Bill'] }, sort: 'service', dates: noChoices.dates };
/**
 * Returns the promise of the press. Callers await it, so that the new state is drawn before the
 * next step.
 */
const press = (name: string) => fireEvent.press(screen.getByText(name));

test('a filter tells its result when it is applied, not before', async () => {
  const apply = jest.fn();
  await draw(
    <Filter
      sections={sections}
      sortChoices={sortChoices}
      dates={{}}
      choices={inForce}
      onApply={apply}
      onDismiss={() => {}}
    />,
  );
  expect(within(screen.getByLabelText('Document type')).getAllByRole('radio')).toHaveLength(2);
  // Ben joins Ada and Ada is then switched off, which leaves only Ben. Letter replaces Bill,
  // because that section uses radios.
  for (const choice of ['Ben', 'Ada', 'Letter', 'Type of service']) await press(choice);
  await fireEvent.changeText(screen.getByLabelText('From'), '03052024');
  expect(apply).not.toHaveBeenCalled();
  await press('Apply');
  expect(apply).toHaveBeenCalledWith({
    chosen: { members: ['Ben'], type: ['Letter'] },
    sort: 'type',
    dates: { from: '2024-03-05', to: '' },
  });

  // An invalid day isn't silently ignored, and counts as soon as it becomes valid.
  const times = apply.mock.calls.length;
  // March 4 is a real day, but lies before the start of March 5, so the range is wrong and
  // applying it adds no call.
  await fireEvent.changeText(screen.getByLabelText('To'), '03042024');
  await press('Apply');
  expect(apply).toHaveBeenCalledTimes(times);
  // Moving the start to March 3 also makes the untouched end valid, and both days are applied.
  await fireEvent.changeText(screen.getByLabelText('From'), '03032024');
  await press('Apply');
  expect(apply.mock.lastCall[0].dates).toEqual({ from: '2024-03-03', to: '2024-03-04' });

  await press('Clear all');
  expect(screen.getByLabelText('From')).toHaveProp('value', '');
  await press('Apply');
  // Clearing leaves a `direction` of undefined, which this comparison treats like a missing one.
  expect(apply).toHaveBeenLastCalledWith(noChoices);
});

test('an older list can do without an order again', async () => {
  const apply = jest.fn();
  await draw(
    <Filter
      inGroups
      sections={sections}
      sortChoices={sortChoices}
      choices={inForce}
      onApply={apply}
      onDismiss={() => {}}
    />,
  );
  // This sort is already selected, and with `inGroups` a second press takes it off.
  await press('Service date');
  await press('Apply');
  expect(apply.mock.calls[0][0].sort).toBeUndefined();
});

/**
 * Passes `onChange`, so the filter shows the choices stored here instead of its own draft. Chips
 * and filter therefore share one state, and taking off a chip also clears its checkbox.
 */
function StoredFilter() {
  const [choices, setChoices] = useState({
    ...inForce,
    dates: { from: '2024-03-05', to: '' },
  } as typeof noChoices);
  const chips = useFilterChips(choices, sections);
  // Each chip carries in `rest` the choices that remain without it, so closing one simply stores
  // them.
  return (
    <>
      <Chips items={chips} onClose={({ rest }) => setChoices(rest)} />
      <Filter
        sections={sections}
        choices={choices}
        onChange={setChoices}
        onApply={() => {}}
        onDismiss={() => {}}
      />
    </>
  );
}

test('each choice in force is a chip that can be taken off by itself', async () => {
  await draw(<StoredFilter />);
  const chips = () =>
    screen.getAllByLabelText(/^Remove /).map(({ props }) => props['aria-label'] ?? props.accessibilityLabel);
  await fireEvent.press(screen.getByRole('checkbox', { name: 'Ben' }));
  // Chips follow the order of the sections, with the date last. The sort in force has no chip.
  expect(chips()).toEqual(['Remove Ada', 'Remove Ben', 'Remove Bill', 'Remove From Mar 5, 2024']);
  await fireEvent.press(screen.getByLabelText('Remove Ada'));
  await fireEvent.press(screen.getByLabelText('Remove From Mar 5, 2024'));
  expect(chips()).toEqual(['Remove Ben', 'Remove Bill']);
  expect(screen.getByRole('checkbox', { name: 'Ada' })).not.toBeChecked();
});

/**
 * Created outside the component, so that the test can look at the calls.
 */
const [search, tooShort] = [jest.fn(), jest.fn()];

function SearchForThreeLetters() {
  const [words, setWords] = useState('');
  return (
    <SearchBarComponent
      value={words}
      onChangeText={setWords}
      onSearch={search}
      shortest={3}
      onTooShort={tooShort}
    />
  );
}

test('a search needs enough letters, and clearing it shows everything again', async () => {
  await draw(<SearchForThreeLetters />);
  const send = async (words: string) => {
    await fireEvent.changeText(screen.getByLabelText('Search'), words);
    await fireEvent(screen.getByLabelText('Search'), 'submitEditing');
  };
  // The trailing space is trimmed before the length is checked: "la" has 2 letters, fewer than 3.
  await send('la ');
  expect(search).not.toHaveBeenCalled();
  expect(tooShort).toHaveBeenCalledWith('la');
  await send('lab');
  await fireEvent.press(screen.getByLabelText('Clear the search'));
  // Without an `onClear`, clearing searches for the empty text, which the minimum length doesn't
  // stop.
  expect(search.mock.calls).toEqual([['lab'], ['']]);
});

function WalletFilter({ onApply }: { onApply: (choices: typeof noChoices) => void }) {
  const merchants = ['Linden Pharmacy', 'Harbor Optics', 'City Gym', 'Lakeview Lab'];
  const filter = useWalletFilter({ merchants, rewardsTypes: ['Points'], more: 2 });
  return (
    <Filter {...filter} choices={{ ...noChoices, sort: 'date' }} onApply={onApply} onDismiss={() => {}} />
  );
}

test('payments from a health wallet show for all times until the member names one, and after clearing', async () => {
  const apply = jest.fn();
  await draw(<WalletFilter onApply={apply} />);
  const radio = (name: string) => screen.getByRole('radio', { name });
  // Nothing is chosen in `noChoices`. An empty section falls back to its `standard` value, which
  // is why this radio is checked.
  expect(radio('All Available')).toBeChecked();
  expect(radio('Date')).toBeChecked();
  expect(screen.getByText('City Gym')).toBeOnTheScreen();
  expect(screen.queryByText('Lakeview Lab')).toBeNull();

  await press('This Month');
  expect(radio('All Available')).not.toBeChecked();
  await press('Clear all');
  expect(radio('All Available')).toBeChecked();
  // Clearing also drops the sort, which has no standard value to return to.
  expect(radio('Date')).not.toBeChecked();
  await press('Apply');
  // The standard time span is only displayed, not stored, so the applied choices stay empty.
  expect(apply).toHaveBeenCalledWith(noChoices);
});

// Today is February 29, 2028, as months in `Date` count from 0. The leap day tests the end of the
// month, and the span of 12 months must start on February 28, since 2027 has no 29th.
test.each([
  ['allAvailable', '', ''],
  ['previousYear', '2027-01-01', '2027-12-31'],
  ['currentYear', '2028-01-01', '2028-12-31'],
  ['thisMonth', '2028-02-01', '2028-02-29'],
  ['last12Months', '2027-02-28', '2028-02-29'],
] as const)('%s lasts from "%s" to "%s"', (span, from, to) =>
  expect(daysOf(span, new Date(2028, 1, 29))).toEqual({ from, to }),
);

function TrackerFilter() {
  const sections = useTrackerFilter({ categories: ['HEART_RATE', 'steps10k'], first: 2 });
  return <Filter sections={sections} choices={noChoices} onApply={() => {}} onDismiss={() => {}} />;
}

test('the tasks of a health tracker are filtered by category and status, in plain words', async () => {
  await draw(<TrackerFilter />);
  // The first two names are made from the category keys, such as "Steps 10 K" from `steps10k`. The
  // two statuses come from the hook itself.
  for (const name of ['Heart Rate', 'Steps 10 K', 'Available', 'Completed'])
    expect(screen.getByRole('checkbox', { name })).toBeOnTheScreen();
});
