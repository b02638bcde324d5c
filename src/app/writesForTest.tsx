import { act, screen } from '@testing-library/react-native';
import { showAlert } from '@/components/feedback/showAlert';
import type { Slice } from '@/slices/makeSlice';
import { nameOf } from '../../sandbox/answering';
import { members } from '../../sandbox/members/members';
import { memoryOf } from '../../sandbox/memory';
import { behaveWell, type Misbehaviour, orderMisbehaviour } from '../../sandbox/misbehaviour';
import { timesDone } from '../../sandbox/repeats';
import { press, signIn } from './signedInForTest';

/** What can go wrong with something that a member sends. */
const FAULTS: Readonly<Record<string, Partial<Misbehaviour>>> = {
  'its answer is lost': { done: true, status: 504 },
  'the back end fails after it was done': { done: true, status: 500 },
  'it is refused': { status: 400 },
  'it is refused in a good answer': { refuses: true },
  'a web page comes in place of the answer': { html: true },
};

interface Write {
  member: string;
  /** Opens the page, and fills in what it asks for. Resolves to the words on the button that sends it. */
  begin: () => Promise<string>;
  /** What the member reads only once it is done. */
  says: string | RegExp;
  /** What the member reads only when nothing was done, where the page says so at all. */
  denies?: string | RegExp;
  /** Sent by another call's flow: its name in the sandbox. */
  operation?: string;
}

type WritesIn<Calls> = {
  [Name in keyof Calls as Calls[Name] extends { writes: string } ? Name : never]:
    | Write
    /** Why no member can start it, or nobody learns how it ended. */
    | string;
};

const AGAIN = ['Try again', 'Send again', 'Ask again'];

/** What can be read now: pages below this one are hidden. */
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

/** Until the page has stood still for a moment. */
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

/**
 * Tries each write of a slice with everything that can go wrong on its way: the page claims nothing that isn't so, and
 * another press does nothing twice. A new write of the slice doesn't compile without its line here.
 */
export function testWrites<S extends Slice>(slice: S, writes: WritesIn<S['calls']>) {
  const tried = Object.entries<Write | string>(writes).flatMap(([name, write]) =>
    typeof write === 'string' ? [] : Object.keys(FAULTS).map(fault => [name, fault, write] as const),
  );
  afterEach(() => {
    behaveWell();
    // What was told to one member would stand before the next.
    act(() => showAlert({ replacesAll: true })());
  });

  test.each(tried)('%s, when %s', async (name, fault, { member, begin, says, denies, operation }) => {
    const call = slice.calls[name];
    const sent = operation ?? nameOf(call?.service);
    if (!sent) throw new Error(`${name}: name the operation that the sandbox answers`);
    const order = FAULTS[fault] ?? {};
    await signIn(member);
    const title = await begin();
    orderMisbehaviour({ operation: sent, ...order });
    const send = buttonNamed(title);
    if (!send) throw new Error(`There is no button "${title}" to press`);
    await press(send);
    await settle();
    if (!order.done) expect(texts()).not.toMatch(says);
    else if (denies) expect(texts()).not.toMatch(denies);

    behaveWell();
    const again = [...AGAIN, title].map(buttonNamed).find(Boolean);
    if (again) await press(again);
    await settle();
    const person = members.find(({ userId }) => userId === member);
    if (call?.writes === 'adds' && person) expect(timesDone(sent, memoryOf(person))).toBeLessThanOrEqual(1);
  });
}
