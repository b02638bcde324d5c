import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, waitFor } from '@testing-library/react-native';
import { showAlert } from '@/components/feedback/showAlert';
import { NavigationService } from '@/navigation/NavigationService';
import { ask } from '@/slices/flowMiddleware';
import type { Slice } from '@/slices/makeSlice';
import { registeredSlices } from '@/slices/registry';
import { nameOf } from '../../sandbox/answering';
import { members } from '../../sandbox/members/members';
import { memoryOf } from '../../sandbox/memory';
import { behaveWell, type Misbehaviour, orderMisbehaviour } from '../../sandbox/misbehaviour';
import { changedBetween, goBackTo, thisMoment } from '../../sandbox/moments';
import { timesDone } from '../../sandbox/repeats';
import { press, signIn } from './signedInForTest';

const LOST = 'its answer is lost';

interface Fault extends Partial<Misbehaviour> {
  /** What happens to all other operations meanwhile. */
  others?: Partial<Misbehaviour>;
  /** What happens when the member sends it again. */
  next?: Partial<Misbehaviour>;
}

/** What can go wrong when a member sends something. */
const FAULTS: Readonly<Record<string, Fault>> = {
  [LOST]: { done: true, status: 504 },
  'its answer is lost, and the next try is refused': { done: true, status: 504, next: { status: 400 } },
  'the back end fails after it was done, and its lists have it later': { late: 60_000, status: 500 },
  'it is refused': { status: 400 },
  'it is refused in a good answer': { refuses: true },
  'a web page comes in place of the answer': { html: true },
  'its answer is lost, and nothing else is answered': { done: true, status: 504, others: { status: 503 } },
  'the plan’s lists have it later': { late: 60_000 },
};

interface Write {
  member: string;
  /** Opens the page and fills in its form. Resolves to the title of the button that sends it. */
  begin: () => Promise<string>;
  /** Shown only if it was done. */
  says: string | RegExp;
  /** Shown only if nothing was done, if the page says so at all. */
  denies?: string | RegExp;
  /** The name of the operation in the sandbox, if another call's flow sends it. */
  operation?: string;
  /** It can't be undone. */
  isFinal?: true;
}

type WritesIn<Calls> = {
  [Name in keyof Calls as Calls[Name] extends { writes: string } ? Name : never]:
    | Write
    /** Why members can't send it, or never learn the outcome. */
    | string;
};

const SHOWS_LATER = 'It may take a few minutes to show here.';
const AGAIN = ['Try again', 'Send again', 'Ask again'];

/** The visible text, without the pages below this one. */
const texts = () =>
  screen
    .queryAllByText(/./)
    .map(({ props }) =>
      [props.children]
        .flat(2)
        .filter(child => typeof child === 'string')
        .join(''),
    )
    .join('\n');

/** Waits until the page has stopped changing. */
async function settle() {
  let before = '';
  for (let tries = 60; tries; tries -= 1) {
    await act(() => new Promise(resolve => setTimeout(resolve, 100)));
    const now = JSON.stringify(screen.toJSON());
    if (now === before) return;
    before = now;
  }
}

const buttonNamed = (name: string) => screen.queryAllByRole('button', { name, disabled: false }).at(-1);

async function pressNamed(title: string) {
  const button = buttonNamed(title);
  if (!button) throw new Error(`There is no button "${title}" to press`);
  await press(button);
}

/** Fetches the list that shows a write again, as another page of the app would. */
async function readList({ store }: Awaited<ReturnType<typeof signIn>>, shownBy: string) {
  for (const { calls, typeOf, read } of registeredSlices().values())
    for (const { service, success, request, keys } of Object.values(calls))
      if (service && success === shownBy)
        await act(() =>
          ask(store, { type: typeOf(request), payload: read(store.getState())[keys[3] ?? ''] ?? {} }),
        );
}

/**
 * Tries each write of a slice with everything that can go wrong: the page must claim nothing false, and
 * another press must not do anything twice. A new write doesn't compile without an entry here.
 */
export function testWrites<S extends Slice>(slice: S, writes: WritesIn<S['calls']>) {
  const tried = Object.entries<Write | string>(writes).flatMap(([name, write]) =>
    typeof write === 'string' ? [] : Object.keys(FAULTS).map(fault => [name, fault, write] as const),
  );
  // The device remembers writes whose outcome is unknown.
  beforeEach(() => AsyncStorage.clear());
  afterEach(async () => {
    behaveWell();
    // Removes alerts for one member before the next one signs in.
    await act(() => showAlert({ replacesAll: true })());
  });

  test.each(tried)('%s, when %s', async (name, fault, { member, begin, says, denies, operation }) => {
    const call = slice.calls[name];
    const sent = operation ?? nameOf(call?.service);
    if (!sent) throw new Error(`${name}: name the operation that the sandbox answers`);
    const { others, next, ...order } = FAULTS[fault] ?? {};
    await signIn(member);
    const title = await begin();
    orderMisbehaviour({ operation: sent, ...order });
    if (others) orderMisbehaviour({ operation: '*', ...others });
    await pressNamed(title);
    await settle();
    if (!order.done && !order.late) expect(texts()).not.toMatch(says);
    else if (denies) expect(texts()).not.toMatch(denies);
    // What is confirmed can't be sent again, and the page says so even if it can't show it yet.
    if (order.late && !order.status) {
      expect(buttonNamed('Try again')).toBeUndefined();
      if (!texts().match(says)) expect(texts()).toMatch(SHOWS_LATER);
      return;
    }

    behaveWell();
    const tryAgain = async () => {
      const again = [...AGAIN, title].map(buttonNamed).find(Boolean);
      if (again) await press(again);
      await settle();
    };
    if (next) {
      orderMisbehaviour({ operation: sent, ...next });
      await tryAgain();
      if (denies) expect(texts()).not.toMatch(denies);
      behaveWell();
    }
    for (let tries = 2; tries && !texts().match(says); tries -= 1) await tryAgain();
    const person = members.find(({ userId }) => userId === member);
    if (call?.writes === 'adds' && person) expect(timesDone(sent, memoryOf(person))).toBeLessThanOrEqual(1);
  });
  const listed = tried.filter(
    ([name, fault, { isFinal }]) => slice.calls[name]?.shownBy && fault === LOST && !isFinal,
  );
  if (!listed.length) return;
  const undone = listed.flatMap(([name, , write]) =>
    (['was seen in the list', 'was never seen'] as const).map(how => [name, how, write] as const),
  );
  test.each(undone)(
    '%s, when its answer is lost, it %s, is undone elsewhere and sent again',
    async (name, how, write) => {
      const { service, shownBy = '' } = slice.calls[name] ?? {};
      const app = await signIn(write.member);
      const title = await write.begin();
      await readList(app, shownBy);
      const before = thisMoment();
      orderMisbehaviour({ operation: nameOf(service) ?? '', ...FAULTS[LOST] });
      if (how === 'was never seen') orderMisbehaviour({ operation: '*', status: 503 });
      await pressNamed(title);
      await settle();
      if (how === 'was seen in the list') {
        behaveWell();
        await readList(app, shownBy);
      }
      const changed = changedBetween(before, thisMoment());
      goBackTo(before, changed);
      // New entries in the sandbox's memory were only created by reading.
      const added = changed.filter(place => before.has(place));
      expect(added).not.toEqual([]);
      behaveWell();
      // Right after the write, its list might only be late.
      const { now } = Date;
      const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 6 * 60_000);

      await act(() => NavigationService.startWith({ name: 'home' }));
      await pressNamed(await write.begin());
      await settle();
      // An unsure page says so. Its button then checks, or sends once more.
      for (let tries = 2; tries && !texts().match(write.says); tries -= 1) {
        const again = [...AGAIN, title].map(buttonNamed).find(Boolean);
        if (again) await press(again);
        await settle();
      }
      // If the plan has it but the page doesn't, `after` must fetch the list, with the page's own parameters. If
      // neither has it although the page claims success, `useSending` needs `isListed`.
      await waitFor(() => expect(texts()).toMatch(write.says));
      expect(changedBetween(before, thisMoment())).toEqual(expect.arrayContaining(added));
      clock.mockRestore();
    },
  );
}
