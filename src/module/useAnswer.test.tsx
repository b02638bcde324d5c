import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { storeForTest } from '@/app/storeForTest';
import { OldAnswers } from '@/components/page/OldAnswers';
import { ModuleContext } from '@/navigation/useModule';
import { operationsOf } from '@/services/operation';
import { noteReach } from '@/services/reach';
import type { ServiceResponse } from '@/services/response';
import { stateRestored } from '@/slices/actions';
import type { Call } from '@/slices/call';
import { makeSlice } from '@/slices/makeSlice';
import { noteRestored } from '@/slices/origins';
import { useAnswer } from './useAnswer';

const { post } = operationsOf('member');
const calls = {
  getPrice: {
    request: 'priceRequest',
    success: 'priceSuccess',
    failure: 'priceFailure',
    keys: ['priceFetching', 'price', 'priceError', 'pricedDoctor'],
    service: post<{ doctor: string }, { price: number }>('/price', 'request'),
    delegates: true,
  },
} as const satisfies Record<string, Call>;
const prices = makeSlice('prices', { state: {}, calls, saves: ['price'] }, {});

function Price({ doctor, takesHeld }: { doctor: string; takesHeld?: boolean }) {
  const { state, answer } = useAnswer(prices, calls.getPrice, doctor ? { doctor } : undefined, { takesHeld });
  return <Text>{`${doctor}: ${answer?.price ?? state}`}</Text>;
}

function setUp({ takesHeld = false } = {}) {
  const waiting = new Map<string, (response: ServiceResponse) => void>();
  const line = { isLost: false };
  const { store, sent } = storeForTest(
    (_operation, request) =>
      new Promise(resolve => {
        const lose = () => {
          noteReach('NETWORK_ERROR');
          resolve({ ok: false, problem: 'NETWORK_ERROR' });
        };
        if (line.isLost) setTimeout(lose, 100);
        else waiting.set((request as { doctor: string }).doctor, resolve);
      }),
  );
  const kept = new Map();
  const page = (...doctors: string[]) => (
    <Provider store={store}>
      <NavigationRouteContext value={{ key: 'prices', name: 'prices' }}>
        <ModuleContext value={{ kept } as never}>
          <OldAnswers />
          {doctors.map(doctor => (
            <Price key={doctor} doctor={doctor} takesHeld={takesHeld} />
          ))}
        </ModuleContext>
      </NavigationRouteContext>
    </Provider>
  );
  const answer = (doctor: string, response: Partial<ServiceResponse>) =>
    act(async () => waiting.get(doctor)?.({ ok: true, status: 200, ...response }));
  /** The member leaves the page, and the next one starts without its answers. */
  const leave = () => kept.clear();
  return { page, answer, sent, store, leave, line };
}

test('rows that ask side by side each get their own answer, in whatever order they come', async () => {
  const { page, answer } = setUp();
  await render(page('Ames', 'Bell', 'Cole'));
  await answer('Cole', { data: { price: 3 } });
  await answer('Ames', { data: { price: 1 } });
  await answer('Bell', { ok: false, status: 451 });
  for (const text of ['Ames: 1', 'Bell: refused', 'Cole: 3'])
    expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a page that was covered while it waited shows what came meanwhile, without asking again', async () => {
  const { page, answer, sent } = setUp();
  const { rerender } = await render(page('Ames'));
  await rerender(page('Bell'));
  await answer('Ames', { data: { price: 1 } });
  await answer('Bell', { data: { price: 2 } });
  await rerender(page('Ames'));
  expect(screen.getByText('Ames: 1')).toBeOnTheScreen();
  expect(sent).toHaveLength(2);
});

test('while somebody asks anew and once more, the newest answer stays on show, and the page says when it is old', async () => {
  const { page, answer, store } = setUp();
  await render(page('Ames'));
  await answer('Ames', { data: { price: 1 } });
  const askAgain = () =>
    act(async () => void store.dispatch(prices.actions.priceRequest({ doctor: 'Ames' })));
  await askAgain();
  await answer('Ames', { data: { price: 2 } });
  await askAgain();
  expect(screen.getByText('Ames: 2')).toBeOnTheScreen();
  expect(screen.queryByText(/out of date/)).toBeNull();
  await answer('Ames', { ok: false, status: 500 });
  expect(screen.getByText('Ames: 2')).toBeOnTheScreen();
  expect(screen.getByText(/out of date/)).toBeOnTheScreen();

  await fireEvent.press(screen.getByText('Try again'));
  await answer('Ames', { data: { price: 3 } });
  expect(screen.getByText('Ames: 3')).toBeOnTheScreen();
  expect(screen.queryByText(/out of date/)).toBeNull();
});

test('what was read before is still there when it can’t be read anew, with its time, and for no other question', async () => {
  const { page, answer, leave } = setUp();
  const { unmount } = await render(page('Ames'));
  await answer('Ames', { data: { price: 1 } });
  await unmount();
  leave();
  await render(page('Ames'));
  expect(screen.getByText('Ames: loading')).toBeOnTheScreen();
  await answer('Ames', { ok: false, problem: 'NETWORK_ERROR' });
  await answer('Ames', { ok: false, problem: 'NETWORK_ERROR' });
  expect(screen.getByText('Ames: 1')).toBeOnTheScreen();
  expect(screen.getByText(/out of date: it’s from \d+:\d\d [AP]M/)).toBeOnTheScreen();
  await screen.rerender(page('Bell'));
  await answer('Bell', { ok: false, status: 500 });
  expect(screen.getByText('Bell: failed')).toBeOnTheScreen();
});

test('a page that takes what others have asked for shows the last answer while they ask anew', async () => {
  const { page, answer, store } = setUp({ takesHeld: true });
  const askAgain = () =>
    act(async () => void store.dispatch(prices.actions.priceRequest({ doctor: 'Ames' })));
  await askAgain();
  await answer('Ames', { data: { price: 1 } });
  await askAgain();
  await render(page('Ames'));
  expect(screen.getByText('Ames: 1')).toBeOnTheScreen();
  await answer('Ames', { data: { price: 2 } });
  expect(screen.getByText('Ames: 2')).toBeOnTheScreen();
});

test('a question that failed is asked once more as soon as somebody else has got an answer', async () => {
  const { page, answer, sent, store } = setUp();
  await render(page('Ames'));
  await answer('Ames', { ok: false, status: 500 });
  expect(screen.getByText('Ames: failed')).toBeOnTheScreen();
  await act(async () => void store.dispatch(prices.actions.priceRequest({ doctor: 'Ames' })));
  await answer('Ames', { data: { price: 1 } });
  expect(screen.getByText('Ames: 1')).toBeOnTheScreen();
  expect(screen.queryByText(/out of date/)).toBeNull();
  await answer('Ames', { data: { price: 2 } });
  expect(screen.getByText('Ames: 2')).toBeOnTheScreen();
  expect(sent).toHaveLength(3);
});

test.each([
  ['CLIENT_ERROR', 1],
  ['SERVER_ERROR', 2],
])(
  'a question that met a %s is asked %s times within a while, and the page rests meanwhile',
  async (problem, times) => {
    jest.useFakeTimers();
    const { page, answer, sent } = setUp();
    await render(page('Ames'));
    noteReach(problem);
    await answer('Ames', { ok: false, problem });
    await act(() => jest.advanceTimersByTimeAsync(15_000));
    expect(screen.getByText('Ames: failed')).toBeOnTheScreen();
    expect(sent).toHaveLength(times);
    await answer('Ames', { data: { price: 1 } });
    expect(screen.getByText(times > 1 ? 'Ames: 1' : 'Ames: failed')).toBeOnTheScreen();
    jest.useRealTimers();
  },
);

function restorePrice(store: Store) {
  const price = { price: 7 };
  noteRestored(price, { question: '{"doctor":"Ames"}', since: Date.now() });
  store.dispatch(stateRestored({ slice: 'prices', values: { price } }));
}

test('what the device remembers of a question is on show until its answer has come, and of no other question', async () => {
  const { page, answer, sent, store } = setUp();
  restorePrice(store);
  await render(page('Ames', 'Bell'));
  expect(screen.getByText('Ames: 7')).toBeOnTheScreen();
  expect(screen.getByText('Bell: loading')).toBeOnTheScreen();
  expect(sent).toHaveLength(2);
  await answer('Ames', { data: { price: 1 } });
  expect(screen.getByText('Ames: 1')).toBeOnTheScreen();
});

test('a page that has no question yet shows no answer that the device remembers', async () => {
  const { page, sent, store } = setUp({ takesHeld: true });
  restorePrice(store);
  await render(page(''));
  expect(screen.getByText(': loading')).toBeOnTheScreen();
  expect(sent).toHaveLength(0);
});

test.each(['before', 'after'])(
  'an answer that somebody else asked for stays when they ask for another %s it came',
  async when => {
    const { page, answer, store } = setUp({ takesHeld: true });
    const askFor = (doctor: string) =>
      act(async () => void store.dispatch(prices.actions.priceRequest({ doctor })));
    await askFor('Ames');
    if (when === 'after') await answer('Ames', { data: { price: 1 } });
    await render(page('Ames'));
    await askFor('Nobody');
    await answer('Nobody', { ok: false, status: 404 });
    await answer('Ames', { data: { price: 1 } });
    expect(screen.getByText('Ames: 1')).toBeOnTheScreen();
  },
);

test.each([true, false])(
  'a page that shows an older answer (of an earlier visit: %s) asks on, ever more seldom',
  async isEarlier => {
    jest.useFakeTimers();
    const look = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
    const { page, answer, sent, store, leave, line } = setUp();
    await render(page('Ames'));
    await answer('Ames', { data: { price: 1 } });
    line.isLost = true;
    if (isEarlier) {
      await screen.unmount();
      leave();
      await render(page('Ames'));
    } else await act(async () => void store.dispatch(prices.actions.priceRequest({ doctor: 'Ames' })));
    const askedIn = async (minutes: number) => {
      const before = sent.length;
      for (let second = 0; second < minutes * 60; second++)
        await act(() => jest.advanceTimersByTimeAsync(1000));
      return sent.length - before;
    };
    await askedIn(3);
    const asked = await askedIn(10);
    expect(asked).toBeGreaterThan(5);
    expect(asked).toBeLessThan(25);
    look.mockRestore();
    noteReach(null);
    jest.useRealTimers();
  },
);
