import { operationsOf } from '@/services/operation';
import { givingWay } from './givingWay';
import { clearTokens } from './tokens';

const { get } = operationsOf('member');
const operation = get<string>('/anything');

/** A line on which answers come when the test says so. */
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

test('a back end that never answers holds nobody up for more than five seconds', async () => {
  jest.useFakeTimers();
  const { sent, ask } = lineForTest();
  for (const name of ['silent', 'mute', 'gone', 'd', 'e']) void ask(name, true);
  await jest.advanceTimersByTimeAsync(4900);
  expect(sent).toHaveLength(3);
  await jest.advanceTimersByTimeAsync(200);
  expect(sent).toEqual(['silent', 'mute', 'gone', 'd', 'e']);
  jest.useRealTimers();
});
