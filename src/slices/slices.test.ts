/*
 * Runs slices, the flow middleware and the app's root reducer together against a sender that
 * answers nothing by itself. Each test sets up a store, asks for an action, and answers the queued
 * requests by their place, in the order that suits the case. Then it compares the outcome given to
 * the asker with the state of the slice, because the two may differ. The numbers of adding writes
 * outlive a single store, so tests on them give each order an id of its own. The last tests cover
 * setters, lasting flows, and the checks made when a slice is created.
 */
import { waitFor } from '@testing-library/react-native';
import { applyMiddleware, legacy_createStore, type UnknownAction } from 'redux';
import { rootReducer } from '@/app/rootReducer';
import { sessionOperations } from '@/services/member/session';
import { type Operation, operationsOf } from '@/services/operation';
import type { Envelope, ServiceResponse } from '@/services/response';
import { creatorOf, flowEnded, flowPaused, flowResumed, resetMember } from './actions';
import { getReasonMessage, STANDARD_FAILURE_TEXT } from './answers';
import { ask, flow, flowMiddleware, type SendOptions } from './flowMiddleware';
import { makeSlice } from './makeSlice';

const { get, post } = operationsOf('member');
/**
 * The booking call and the order call both send postVisit, so what differs between them comes from
 * their rows in the slice below, not from the operation.
 */
const operations = {
  getVisit: get<{ id: string }, Envelope<{ total: number }>>('/visits/{id}'),
  postVisit: post<{ id: string }, Envelope<{ total: number }>>('/visits', 'request'),
  getRoom: get<{ id?: string }, object>('/rooms', undefined, { keepsNulls: true }),
};

/**
 * One row for each kind of call: two reads that remember their question under a fourth key, a
 * write that sets something, and a write that adds something. The order row has null for its keys,
 * so its result shows in the outcome alone. Its shownBy names the answer in which a finished order
 * would appear, here the room list.
 */
const visits = makeSlice(
  'visits',
  {
    state: { page: 1, note: '' },
    calls: {
      getVisit: {
        request: 'visitRequest',
        success: 'visitSuccess',
        failure: 'visitFailure',
        keys: ['visitFetching', 'visit', 'visitError', 'wantedVisit'],
        // An empty id gets no service, which lets a test see a request fail before anything is
        // sent.
        service: ({ id }: { id: string }) => (id === '' ? undefined : operations.getVisit),
        gives: 'innerData',
        delegates: 'reported',
        reports: 'No visit',
      },
      postVisit: {
        request: 'bookRequest',
        success: 'bookSuccess',
        failure: 'bookFailure',
        keys: ['bookFetching', 'booked', 'bookError'],
        service: operations.postVisit,
        writes: 'sets',
        passes: 'ok+body not -1',
        gives: 'innerData',
        retries: { times: 2, when: ({ status }) => status === 503 },
      },
      postOrder: {
        request: 'orderRequest',
        success: 'orderSuccess',
        failure: 'orderFailure',
        keys: [null, null, null],
        service: operations.postVisit,
        writes: 'adds',
        shownBy: 'roomSuccess',
      },
      getRoom: {
        request: 'roomRequest',
        success: 'roomSuccess',
        failure: 'roomFailure',
        keys: ['roomFetching', 'room', 'roomError', 'wantedRoom'],
        service: operations.getRoom,
      },
    },
  },
  { changePage: 'page', changeNote: (note: string, state) => ({ note: `${state.page}: ${note}` }) },
);
// Shares the setter name changePage with the slice above. If setters were matched by that name
// alone, a change of page there would set touched here.
makeSlice('diary', { state: {}, calls: {} }, { changePage: () => ({ touched: true }) });

/**
 * Visits and bookings give the inner data, so ok(2) reaches the asker as { total: 2 }. Rooms have
 * no such setting and keep the whole body, { data: { total: 2 } }.
 */
const ok = (total: number): ServiceResponse => ({ ok: true, status: 200, data: { data: { total } } });

/** A store whose requests stay pending until the test answers them. */
function setUp() {
  // Everything that was sent, in order, log entries and repeats included. Its places are the
  // indexes that answer takes, and an index that isn't there yet is passed over silently.
  const waiting: {
    operation: Operation;
    number?: string;
    answer: (response: ServiceResponse) => void;
  }[] = [];
  const middleware = flowMiddleware(
    (operation, _request, options) =>
      new Promise(answer => waiting.push({ operation, answer, number: options?.transactionId })),
  );
  const store = legacy_createStore(rootReducer, applyMiddleware(middleware));
  return {
    store,
    // Binds ask to this store, so a test with two stores can send the same action object through
    // both.
    ask: (action: UnknownAction, options?: SendOptions) => ask(store, action, options),
    answer: (index: number, response: ServiceResponse) => waiting[index]?.answer(response),
    waiting,
  };
}

const { visitRequest, bookRequest, orderRequest, roomRequest, changePage, changeNote } = visits.actions;

// The requests are answered in reverse. The first asker still gets its own total of 1, marked as
// overtaken, but the state keeps the 2 of the newer request.
test('an overtaken read answers its asker alone, and the last result stays on show while a newer one loads', async () => {
  const { store, ask, answer } = setUp();
  const first = ask(visitRequest({ id: 'a' }));
  const second = ask(visitRequest({ id: 'b' }));
  answer(1, ok(2));
  answer(0, ok(1));
  expect([await first, await second]).toEqual([
    { ended: 'succeeded', answer: { total: 1 }, isOvertaken: true },
    { ended: 'succeeded', answer: { total: 2 } },
  ]);
  // The question changes at once while the answer stays: until c is answered, the slice holds the
  // total for b beside the wanted id c.
  void ask(visitRequest({ id: 'c' }));
  expect(visits.read(store.getState())).toMatchObject({
    visit: { total: 2 },
    visitFetching: true,
    wantedVisit: { id: 'c' },
  });
});

// Neither booking overtakes the other, since both may have taken effect on the server.
test('every write is answered, and a new one forgets the last result', async () => {
  const { store, ask, answer } = setUp();
  const first = ask(bookRequest({ id: 'a' }));
  const second = ask(bookRequest({ id: 'b' }));
  answer(0, ok(1));
  answer(1, ok(2));
  expect([await first, await second]).toMatchObject([{ answer: { total: 1 } }, { answer: { total: 2 } }]);
  // Unlike a read, a new booking clears the stored result as soon as it starts, so an old success
  // can't be taken for the new one.
  void ask(bookRequest({ id: 'c' }));
  expect(visits.read(store.getState()).booked).toBeNull();
});

// Each row gives a response and the end it must lead to. No status and status 500 leave open
// whether the order was carried out. A 400, or a code of refusal inside a 200, settles that it
// wasn't.
test.each<[how: string, response: ServiceResponse, end: object]>([
  ['no answer', { ok: false }, { isUnanswered: true }],
  ['a server that failed', { ok: false, status: 500 }, { isUnanswered: true }],
  ['nothing in a good answer', { ok: true, status: 204 }, { ended: 'succeeded' }],
  ['a refusal', { ok: false, status: 400 }, { isUnanswered: false }],
  [
    'a refusal in a good answer',
    { ok: true, status: 200, data: { responseCode: '1' } },
    { isUnanswered: false },
  ],
  ['a yes', { ok: true, status: 200, data: { responseCode: 'MCS000' } }, { ended: 'succeeded' }],
])(
  'after %s, what adds something leaves under the same number only while its end is not known',
  async (how, response, end) => {
    // The row's own name serves as id, so a number kept for one row can't match the order of
    // another.
    const order = orderRequest({ id: how });
    // Another store stands for another tab, or for the same member after another sign-in.
    const [one, another] = [setUp(), setUp()];
    const first = one.ask(order);
    // An adding write first awaits its transaction number, so the request isn't in the queue yet
    // when ask returns.
    await waitFor(() => expect(one.waiting).toHaveLength(1));
    one.answer(0, response);
    const outcome = await first;
    expect(outcome).toMatchObject(end);

    // A different order goes along to show that a kept number belongs to one payload and isn't
    // simply handed to the next order.
    void another.ask(orderRequest({ id: 'something else' }));
    void another.ask(order);
    await waitFor(() => expect(another.waiting).toHaveLength(2));
    const isOpen = outcome.ended === 'failed' && outcome.isUnanswered;
    // Counts matches instead of looking at a fixed place, so the order in which the two requests
    // leave doesn't matter. An open end gives one match, a settled one none.
    const numbers = another.waiting.map(({ number }) => number === one.waiting[0]?.number);
    expect(numbers.filter(Boolean)).toHaveLength(isOpen ? 1 : 0);
  },
);

// Steps are the actions, with their answers, that happen between the lost order and its repeat.
// Only those that show or cause a change in what is there may end the old number: a list with
// total 2 instead of 1, another order that went through, or a booking. A refused order changed
// nothing, and a list for another id is no comparison.
test.each<[since: string, isAnother: boolean, steps: readonly [UnknownAction, ServiceResponse][]]>([
  ['nothing', false, []],
  ['the same list as before', false, [[roomRequest({}), ok(1)]]],
  ['a list that shows it', true, [[roomRequest({}), ok(2)]]],
  ['a list of something else', false, [[roomRequest({ id: 'b' }), ok(2)]]],
  ['another order', true, [[orderRequest({ id: '11:00' }), ok(1)]]],
  ['another order that was refused', false, [[orderRequest({ id: '11:00' }), { ok: false, status: 400 }]]],
  ['a change of what there is', true, [[bookRequest({ id: 'none' }), ok(1)]]],
])('after a lost answer and %s, the same order is another one: %s', async (since, isAnother, steps) => {
  const { ask, answer, waiting } = setUp();
  const order = orderRequest({ id: `10:00, ${since}` });
  const run = async (action: UnknownAction, response: ServiceResponse) => {
    const running = ask(action);
    const place = waiting.length;
    await waitFor(() => expect(waiting.length).toBeGreaterThanOrEqual(place || 1));
    // A read is already queued when place is taken, but an order still waits for its number, and
    // then the check above passes on older requests alone. The pause lets the order arrive, so
    // that the last place is its own.
    await new Promise(resolve => setTimeout(resolve, 5));
    answer(waiting.length - 1, response);
    return running;
  };
  // The list before the order, with total 1. Later lists are compared with it.
  await run(roomRequest({}), ok(1));
  await run(order, { ok: false });
  const first = waiting.at(-1)?.number;
  for (const step of steps) await run(...step);
  // Leaves time for work that goes on after the last step has given its outcome, before the order
  // is repeated.
  await new Promise(resolve => setTimeout(resolve, 20));
  await run(order, ok(1));
  expect(waiting.at(-1)?.number !== first).toBe(isAnother);
});

// With isListed the caller can look the order up in the plan's list, and here the answer is always
// no. A good answer to a repeat is then doubtful, because the plan may only be repeating what it
// said to an earlier try.
test('what the plan confirms again though its list lacks it is a new order only once the list can’t be late', async () => {
  const order = orderRequest({ id: 'late' });
  const { ask, answer, waiting } = setUp();
  const isListed = async () => false;
  const run = async (response: ServiceResponse) => {
    // Taken before asking, so the wait below ends only when this try itself has been sent.
    const place = waiting.length;
    const running = ask(order, { isListed });
    await waitFor(() => expect(waiting.length).toBeGreaterThan(place));
    answer(place, response);
    return running;
  };
  await run({ ok: false });
  // Two repeats, both confirmed by the server and both reported as unanswered, since the list
  // still lacks the order. With the lost first try that makes three requests under one number.
  for (let tries = 2; tries; tries -= 1) expect(await run(ok(1))).toMatchObject({ isUnanswered: true });
  expect(new Set(waiting.map(({ number }) => number)).size).toBe(1);
  // Six minutes on, the missing entry can no longer be explained by a slow list. The old number is
  // dropped, and the confirmation counts because this try is a first one.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
  expect(await run(ok(1))).toMatchObject({ ended: 'succeeded' });
  clock.mockRestore();
  expect(new Set(waiting.map(({ number }) => number)).size).toBe(2);
});

// The first try is lost, the second gets a 400, the third succeeds. Alone, the 400 would settle
// the matter, but for a repeat it is turned into an unanswered failure, so the number is kept.
test('a refused repeat says nothing about the first try, so the next one leaves under its number too', async () => {
  const { ask, answer, waiting } = setUp();
  const order = orderRequest({ id: 'refused later' });
  for (const [place, response] of [{ ok: false }, { ok: false, status: 400 }, ok(1)].entries()) {
    const outcome = ask(order);
    await waitFor(() => expect(waiting).toHaveLength(place + 1));
    answer(place, response);
    expect(await outcome).toMatchObject(response.ok ? { ended: 'succeeded' } : { isUnanswered: true });
  }
  expect(new Set(waiting.map(({ number }) => number)).size).toBe(1);
});

test('a day after a lost answer the same order is another one', async () => {
  const order = orderRequest({ id: 'every week' });
  const [one, later] = [setUp(), setUp()];
  const first = one.ask(order);
  await waitFor(() => expect(one.waiting).toHaveLength(1));
  one.answer(0, { ok: false });
  await first;
  // 25 hours are 90,000,000 milliseconds, just over a day. A kept number must not swallow an order
  // that is meant anew.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 60 * 60_000);
  void later.ask(order);
  await waitFor(() => expect(later.waiting).toHaveLength(1));
  // Comes before the comparison, so that a failing one doesn't leave later tests with a fixed
  // clock.
  clock.mockRestore();
  expect(later.waiting[0]?.number).not.toBe(one.waiting[0]?.number);
});

test('a failure is kept without what was sent, a refused delegate ends the loader, both are reported', async () => {
  const { store, ask, answer, waiting } = setUp();
  const failed = ask(visitRequest({ id: 'a' }));
  answer(0, {
    ok: false,
    status: 500,
    problem: 'SERVER_ERROR',
    config: { headers: { Authorization: 'Bearer x' } },
  });
  await failed;
  expect(visits.read(store.getState())).toMatchObject({
    visitFetching: false,
    visitError: { message: STANDARD_FAILURE_TEXT, response: { status: 500 } },
  });
  // The response carried its request's headers. Neither the slice nor any other part of the state
  // may hold them.
  expect(JSON.stringify(store.getState())).not.toContain('Bearer');

  const refused = ask(visitRequest({ id: 'a' }));
  // Place 1 is the log entry for the failure above, so the second visit is at 2 and its own log
  // entry at 3.
  answer(2, { ok: false, status: 451, problem: 'CLIENT_ERROR' });
  expect(await refused).toMatchObject({ ended: 'refused' });
  expect(visits.read(store.getState()).visitFetching).toBe(false);
  expect(waiting.map(({ operation }) => operation === sessionOperations.postLog)).toEqual([
    false,
    true,
    false,
    true,
  ]);
});

// The older request fails after the newer one has succeeded, so the room that is already shown
// must stay.
test('an error code is no answer, even with a success status', async () => {
  const { store, ask, answer } = setUp();
  const [first, second] = [ask(roomRequest({})), ask(roomRequest({}))];
  answer(1, ok(1));
  await second;
  answer(0, { ok: true, status: 200, data: { responseCode: '020' } });
  expect(await first).toMatchObject({ ended: 'failed' });
  expect(visits.read(store.getState()).room).toEqual(ok(1).data);
});

test('null in an answer is a field that is not there, except where it says something', async () => {
  const { ask, answer } = setUp();
  const data = { data: { total: null, doctors: [null, { name: 'Ames', room: null }] } } as never;
  const [visit, room] = [ask(visitRequest({ id: 'a' })), ask(roomRequest({}))];
  answer(0, { ok: true, data });
  answer(1, { ok: true, data });
  // Strict equality matters here, since toEqual would also accept a total that is present but
  // undefined. Nulls go from lists as well as from objects, while getRoom keeps them through
  // keepsNulls.
  expect(await visit).toStrictEqual({ ended: 'succeeded', answer: { doctors: [{ name: 'Ames' }] } });
  expect(await room).toStrictEqual({ ended: 'succeeded', answer: data });
});

test('a request that no service answers fails without being sent', async () => {
  const { ask, waiting } = setUp();
  expect(await ask(visitRequest({ id: '' }))).toMatchObject({ ended: 'failed' });
  // Looks for visits only, because this call also reports failures by a log request.
  expect(waiting.filter(({ operation }) => operation === operations.getVisit)).toEqual([]);
});

// Two repeats after the first try make three requests. The third 503 is final.
test('a call is repeated only as often and only when its row says so', async () => {
  const { ask, answer, waiting } = setUp();
  const outcome = ask(bookRequest({ id: 'a' }));
  for (const index of [0, 1, 2]) {
    answer(index, { ok: false, status: 503 });
    // Lets the repeat reach the queue. Otherwise the next answer would find no request at its
    // place and be lost.
    await new Promise(resolve => setTimeout(resolve));
  }
  expect(await outcome).toMatchObject({ ended: 'failed' });
  expect(waiting).toHaveLength(3);
});

// The booking's own rule repeats only a 503, so a lost connection ends it. The room has no such
// rule and is repeated because the asker calls it a question.
test('only a question whose answer got lost is asked once more', async () => {
  const { ask, answer, waiting } = setUp();
  const lost = { ok: false, problem: 'NETWORK_ERROR' };
  const booked = ask(bookRequest({ id: 'a' }));
  answer(0, lost);
  expect(await booked).toMatchObject({ ended: 'failed', isUnanswered: true });
  const room = ask(roomRequest({}), { isQuestion: true });
  answer(1, lost);
  await new Promise(resolve => setTimeout(resolve));
  answer(2, ok(1));
  expect(await room).toMatchObject({ ended: 'succeeded' });
  expect(waiting).toHaveLength(3);
});

// The asker is told void instead of getting an answer that belongs to the last member, and the
// page goes from 4 back to its initial 1.
test('after a change of member nothing of the last one is left, however late it arrives', async () => {
  const { store, ask, answer } = setUp();
  const late = ask(visitRequest({ id: 'a' }));
  store.dispatch(changePage(4));
  store.dispatch(resetMember('signOut'));
  answer(0, ok(1));
  expect(await late).toEqual({ ended: 'void' });
  expect(visits.read(store.getState())).toEqual(visits.initialState);
});

// The sign-out falls into the gap while the order waits for its number, so the run has to stop
// before it sends.
test('what was ordered right before a sign-out leaves no more', async () => {
  const { store, ask, waiting } = setUp();
  const order = ask(orderRequest({ id: 'too late' }));
  store.dispatch(resetMember('signOut'));
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(waiting).toEqual([]);
  expect(await order).toEqual({ ended: 'void' });
});

test('a setter reaches its own slice only, and may work with the state', () => {
  const { store } = setUp();
  store.dispatch(changePage(3));
  // The setter reads the page from the state, so the change to 3 must come first to give "3:
  // late".
  store.dispatch(changeNote('late'));
  expect(visits.read(store.getState())).toMatchObject({ page: 3, note: '3: late' });
  expect(store.getState()).toMatchObject({ diary: {} });
  expect(store.getState().diary).not.toHaveProperty('touched');
});

// A number and its string find the same text. The constructor row makes sure that names inherited
// by every object aren't taken for reason codes.
test.each([
  [-1, 'Data not found.'],
  ['-1', 'Data not found.'],
  ['01', 'fallback'],
  ['constructor', 'fallback'],
  [undefined, 'fallback'],
])('reason code %p reads "%s"', (code, message) => {
  expect(getReasonMessage({ '-1': 'Data not found.', '1': 'One', '01': '' }, code, 'fallback')).toBe(message);
});

const watch = creatorOf<string>('WATCH');
const seen: string[] = [];
// Registered once for the whole file, not for each store. The loop goes on as long as wait gives
// something truthy, which makes wait the place where the run pauses or ends.
flow(
  watch,
  async (what, { wait }) => {
    while (await wait(5)) seen.push(what);
    return undefined;
  },
  { endsOlder: true },
);

test('a lasting flow gives way to a newer one, rests while nobody looks, and can be ended', async () => {
  const { store } = setUp();
  // Long enough for several rounds of 5 milliseconds.
  const rest = () => new Promise(resolve => setTimeout(resolve, 40));
  void store.dispatch(watch('old'));
  const last = store.dispatch(watch('new'));
  await rest();
  // The old run was replaced before its first wait was over, so it never added its word.
  expect(new Set(seen)).toEqual(new Set(['new']));

  store.dispatch(flowPaused(watch.type));
  // A round may still be under way when the pause arrives, so the count is taken only after it has
  // had time to finish.
  await rest();
  const resting = seen.length;
  await rest();
  expect(seen).toHaveLength(resting);
  store.dispatch(flowResumed(watch.type));
  await rest();
  expect(seen.length).toBeGreaterThan(resting);
  store.dispatch(flowEnded(watch.type));
  // Resolves only if ending the flow really lets its loop return.
  await last;
});

const { getVisit, postVisit } = visits.calls;
/**
 * Keeps the success and failure actions of the booking but starts from another request, so the
 * same answers would come from two sources.
 */
const ownRequest = { postVisit: { ...postVisit, request: 'stay' } };

// A clash shows when the slice is made, not when an action is sent. Each pattern looks for both
// parties, so the message says where to search.
test.each([
  ['one name', 'visits', {}, /"visits": { visitFetching.* and { note/],
  [
    'other work for an action',
    'rival',
    { getVisit: { ...getVisit, gives: 'body' as const } },
    /visits.*rival/,
  ],
  ['one answer to other requests', 'guest', ownRequest, /visits.*guest/],
])('two slices with %s fail at once, and the message names both', (_what, name, calls, message) => {
  expect(() => makeSlice(name, { state: { note: '' }, calls }, {})).toThrow(message);
});

// The same calls that fail for the guest above are accepted once shared lists both answers.
test('a slice may get the answers of another one by requests of its own, if it says so', () => {
  const lodger = makeSlice(
    'lodger',
    { state: {}, calls: ownRequest, shared: ['bookSuccess', 'bookFailure'] },
    {},
  );
  expect(lodger.actions.bookSuccess.type).toBe(visits.actions.bookSuccess.type);
});

test('a request that was given up before it could leave brings nothing', async () => {
  const { store, answer } = setUp();
  // The signal is already aborted when the request is made, so there is nothing to answer and the
  // loader must not be left on.
  const request = ask(store, visitRequest({ id: 'a' }), { signal: AbortSignal.abort() });
  answer(0, ok(1));
  expect(await request).toEqual({ ended: 'void' });
  expect(visits.read(store.getState())).toMatchObject({ visit: null, visitFetching: false });
});
