/*
 * Checks how `StepFrame` leads through steps of which some may be left out. `Task` holds the
 * current step as a caller would, and each step shows a button with its own count, which reveals
 * whether kept state stays with its step. The tests change `hasChild` or the first step and then
 * read the counts and the "Step 2 of 4" line.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ModuleContext, type OpenModule, useKeptState } from '@/navigation/useModule';
import { AppButton } from '../buttons/AppButton';
import { draw } from '../drawForTest';
import { StepFrame } from './StepFrame';

type Key = 'who' | 'child' | 'terms' | 'done';

/** Counts its own presses, and only the step itself stores the count. */
function Presses({ name }: { name: string }) {
  // All steps use the same key, so separate counts prove that they don't share their state.
  const [count, setCount] = useKeptState('presses', 0);
  return <AppButton title={`${name} ${count}`} onPress={() => setCount(count + 1)} />;
}

const done = jest.fn();

function Task({ start, hasChild = true }: { start?: string; hasChild?: boolean }) {
  const [step, setStep] = useState(start as Key | undefined);
  return (
    <StepFrame<Key>
      title="Add somebody"
      step={step}
      onStep={setStep}
      onDone={done}
      onLeave={() => {}}
      hasBack
      steps={[
        { key: 'who', name: 'Who', content: <Presses name="who" /> },
        { key: 'child', name: 'Child', isLeftOut: !hasChild, content: <Presses name="child" /> },
        { key: 'terms', name: 'Terms', content: <Presses name="terms" />, skip: 'Skip', check: () => false },
        { key: 'done', name: 'Check', isLeftOut: !hasChild, content: <Presses name="done" /> },
      ]}
    />
  );
}

/**
 * One map serves all tests here, so counts may outlast a test. Only the first test reads them.
 */
const module = { kept: new Map() } as unknown as OpenModule;
const task = (props: { start?: string; hasChild?: boolean }) => (
  <ModuleContext value={module}>
    <Task {...props} />
  </ModuleContext>
);
const press = (name: string) => fireEvent.press(screen.getByText(name));

test('what a step keeps stays its own when one before it is no longer asked', async () => {
  const { rerender } = await draw(task({}));
  await press('Continue');
  await press('child 0');
  await press('Continue');
  await press('terms 0');
  await press('terms 1');
  // Now only "who" and "terms" are left. The member is still at "terms", which becomes the second
  // of two.
  await rerender(task({ hasChild: false }));
  // `getByText` throws if the text is absent, so the bare call is a check.
  screen.getByText('terms 2');
  screen.getByText('Step 2 of 2');
  await press('Back');
  screen.getByText('who 0');
  await rerender(task({ hasChild: true }));
  await press('Continue');
  screen.getByText('child 1');
});

// The `check` of "terms" always fails, so "Continue" can't pass. Without a child it is also the
// last step, so "Skip" ends the task.
test('a step can be passed by that can’t be left unanswered otherwise', async () => {
  await draw(task({ start: 'terms', hasChild: false }));
  await press('Continue');
  expect(done).not.toHaveBeenCalled();
  await press('Skip');
  expect(done).toHaveBeenCalledTimes(1);
});

// A stored step that is now left out leads to the next one asked, or to the last if none follows:
// both "child" and "done" end at "terms". An unknown key starts from the beginning.
test.each([
  ['terms', true, 'Step 3 of 4'],
  ['child', false, 'Step 2 of 2'],
  ['done', false, 'Step 2 of 2'],
  ['a step of last year', true, 'Step 1 of 4'],
])('a member who stopped at %s (child: %s) goes on with %s', async (start, hasChild, words) => {
  await draw(task({ start, hasChild }));
  screen.getByText(words);
});

test('whoever taps twice passes by no step that they haven’t seen', async () => {
  await draw(task({ start: 'who' }));
  const tap = () =>
    fireEvent.press(screen.getByText('Continue'), { nativeEvent: { pageX: 180, pageY: 700 } });
  // Both taps hit the same spot almost at once, so the second must not pass the step that has just
  // appeared.
  await tap();
  await tap();
  expect(screen.getByText('Step 2 of 4')).toBeOnTheScreen();
  // The spy still calls the real clock while the argument is worked out, so this is half a second
  // from now.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 500);
  await tap();
  expect(screen.getByText('Step 3 of 4')).toBeOnTheScreen();
  jest.restoreAllMocks();
});
