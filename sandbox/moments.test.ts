/*
 * Checks that a moment is a real copy, and that going back restores even properties that are
 * undefined.
 */
import { forgetAll, memoryOf } from './memory';
import { changedBetween, goBackTo, thisMoment } from './moments';

afterEach(forgetAll);

test('what goes back is as it was, with all that was left open', () => {
  const memory = memoryOf({ userId: 'ada' });
  const rewards = { redeemed: [{ cents: 2500, isUnderWay: undefined, card: null }] };
  // A separate copy, because the pop below changes rewards itself, which the memory was given.
  const before = structuredClone(rewards);
  memory.set('rewards', rewards);
  const moment = thisMoment();
  rewards.redeemed.pop();
  const changed = changedBetween(moment, thisMoment());
  expect(changed).toHaveLength(1);
  goBackTo(moment, changed);
  expect(memory.get('rewards', () => null)).toStrictEqual(before);
});
