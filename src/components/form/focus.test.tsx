/*
 * Tests where the screen reader goes and what it is told when a press opens or closes a part of a
 * page, and when a form is sent with fields missing. Both channels to the screen reader are
 * replaced by spies: `said` records spoken texts and `read` the views that get an accessibility
 * event. The fake clock has to be moved on before looking, as the tests allow for delayed events.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import * as announcing from '@/native/speech/announce';
import { AppButton } from '../buttons/AppButton';
import { draw } from '../drawForTest';
import { Screen } from '../page/Screen';
import { AppInput } from './AppInput';
import { RadioButtons } from './RadioButtons';
import { useForm } from './useForm';

const said = jest.spyOn(announcing, 'announce').mockImplementation();
const read = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
/**
 * Names a view by its label, whichever of the two props carries it, so that expectations can be
 * written in words.
 */
const nameOf = (view: object) => {
  const { props } = view as { props: Record<string, string> };
  return props['aria-label'] ?? props.accessibilityLabel;
};
const readParts = () => read.mock.calls.map(([view]) => nameOf(view as object));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the calls but keeps the empty implementations of the two spies, which are set up just
  // once.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

/**
 * The button is removed while the field is open, so after Cancel a new button has to be found, not
 * the one that was pressed.
 */
function Mobile() {
  const [isOpen, setOpen] = useState(false);
  if (!isOpen) return <AppButton title="Change" label="Change: Mobile" onPress={() => setOpen(true)} />;
  return (
    <>
      <AppInput label="New number" value="" />
      <AppButton kind="outlined" title="Cancel" onPress={() => setOpen(false)} />
    </>
  );
}

test('the screen reader of a phone goes into what a press opens, and back to the button', async () => {
  await draw(
    <Screen>
      <AppButton title="More" />
      <Mobile />
    </Screen>,
  );
  await pass(1000);
  // Drops events from the appearance of the screen itself, so that the list starts with the press.
  read.mockClear();
  await press('Change: Mobile');
  await pass(1000);
  expect(readParts()).toEqual(['New number']);
  await press('Cancel');
  await pass(1000);
  expect(readParts()).toEqual(['New number', 'Change: Mobile']);
});

function Report() {
  const form = useForm({ kind: '', words: '' });
  // One row of checks for `form.check`; an empty string counts as missing.
  const isMissing = (name: 'kind' | 'words') => ({
    fails: (values: typeof form.values) => !values[name],
    message: `${name} is missing`,
    fields: [name],
  });
  return (
    <>
      <RadioButtons
        options={[{ value: 'map', label: 'The map' }]}
        selected={form.values.kind}
        onSelect={kind => form.change({ kind })}
        error={form.errors.kind}
      />
      <AppInput label="Words" {...form.field('words')} />
      <AppButton
        title="Send"
        onPress={() => void form.check([isMissing('kind'), isMissing('words')], { every: true })}
      />
    </>
  );
}

test('what is missing is said at each press, and the first field to mend has the focus', async () => {
  await draw(<Report />);
  await press('Send');
  await pass(100);
  expect(said.mock.calls).toEqual([['kind is missing'], ['words is missing']]);
  expect(read).toHaveBeenCalledTimes(1);
  await press('Send');
  await pass(100);
  // The first press says both messages. The second adds one call to those two, and it is for the
  // first wrong field.
  expect(said).toHaveBeenLastCalledWith('kind is missing');
  expect(said).toHaveBeenCalledTimes(3);

  // This fills in `kind`, so that `words` becomes the first field to mend and is the one
  // announced.
  await fireEvent.press(screen.getByRole('radio'));
  await press('Send');
  await pass(100);
  expect(read).toHaveBeenCalledTimes(2);
  expect(said).toHaveBeenLastCalledWith('words is missing');
});
