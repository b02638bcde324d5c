import { operationsOf } from '@/services/operation';
import { givingWay } from './givingWay';
import { clearTokens } from './tokens';

const { get } = operationsOf('member');
const operation = get<string>('/anything');

/** A connection on which answers come when the test says so. */
function lineForTest() {
  const sent: string[] = [];
  const answers: (() => void)[] = [];
  const send = givingWay(async (_operation, name) => {
    sent.push(String(name));
    await new Promise<void>(resolve => answers.push(resolve));
    return { ok: true };
  });
  const ask = (name: string, canWait = false) => send(operation, name, { canWait });
  const answerOne = async () => {
    answers.shift()?.();
    await new Promise(setImmediate);
  };
  return { sent, ask, answerOne };
}

test('what can wait leaves places for what the member asks, and goes in its turn', async () => {
  const { sent, ask, answerOne } = lineForTest();
  for (const name of ['a', 'b', 'c', 'd', 'e']) void ask(name, true);
  void ask('pressed');
  expect(sent).toEqual(['a', 'b', 'c', 'pressed']);
  await answerOne();
  expect(sent).toHaveLength(4);
  await answerOne();
  await answerOne();
  expect(sent).toEqual(['a', 'b', 'c', 'pressed', 'd', 'e']);
});

test('what still waits at a sign-out is not sent in the name of the next member', async () => {
  const { sent, ask, answerOne } = lineForTest();
  for (const name of ['a', 'b', 'c']) void ask(name, true);
  const late = ask('d', true);
  clearTokens();
  await answerOne();
  expect(await late).toMatchObject({ ok: false, problem: 'CANCEL_ERROR' });
  expect(sent).toEqual(['a', 'b', 'c']);
});

test('however many back ends never answer, nobody waits behind them for more than five seconds', async () => {
  jest.useFakeTimers();
  const { sent, ask } = lineForTest();
  const silent = Array.from({ length: 7 }, (_, place) => `silent ${place}`);
  for (const name of [...silent, 'rest']) void ask(name, true);
  await jest.advanceTimersByTimeAsync(4900);
  expect(sent).toHaveLength(3);
  await jest.advanceTimersByTimeAsync(200);
  expect(sent.at(-1)).toBe('rest');
  // Requests without an answer have given up their places by now.
  await jest.advanceTimersByTimeAsync(5000);
  void ask('later', true);
  await jest.advanceTimersByTimeAsync(0);
  expect(sent.at(-1)).toBe('later');
  jest.useRealTimers();
});
