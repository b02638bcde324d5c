/*
 * Tests the lists together with the cards, form fields and texts that are used in them. Small
 * components such as `PagedClaims`, `Lines` and `TwoOfThree` hold the state that a screen would
 * hold, so that presses have a visible result. The tests then look at what is on the screen, or at
 * what the callbacks were given.
 */
import { FlashList } from '@shopify/flash-list';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, Linking, Platform } from 'react-native';
import { RowCard } from '../cards/Card';
import { CollapsiblePanel } from '../cards/CollapsiblePanel';
import { HorizontalPager } from '../cards/HorizontalPager';
import { usePanels } from '../cards/usePanels';
import { draw } from '../drawForTest';
import { CheckBoxes } from '../form/CheckBox';
import { UserList } from '../form/UserList';
import { AppText } from '../text/AppText';
import { HtmlViewer } from '../text/HtmlViewer';
import { GrowingList } from './GrowingList';
import { Pager } from './Pager';
import { RecycledCell } from './RecycledCell';
import { usePages } from './usePages';

/**
 * Twelve is no multiple of the step of five used below, so the last page or step is a short one:
 * 5, 5 and 2.
 */
const claims = Array.from({ length: 12 }, (_, number) => `Claim ${number + 1}`);
/**
 * Reads the texts in the order they are drawn, so the comparisons below check the order as well.
 */
const shownClaims = () => screen.getAllByText(/^Claim/).map(({ props }) => props.children);

function PagedClaims({ items }: { items: string[] }) {
  const { shown, ...pages } = usePages(items, 5);
  return (
    <>
      {shown.map(claim => (
        <AppText key={claim}>{claim}</AppText>
      ))}
      <Pager {...pages} />
    </>
  );
}

// Twelve claims at five a page make three pages. Page 3 takes the slice from 10 to 15 and so shows
// the last two.
test('pages lead through a list, and follow it when it gets shorter', async () => {
  const { rerender } = await draw(<PagedClaims items={claims} />);
  expect(screen.queryByLabelText('Previous page')).toBeNull();
  await fireEvent.press(screen.getByLabelText('Page 3 of 3'));
  expect(shownClaims()).toEqual(['Claim 11', 'Claim 12']);
  expect(screen.queryByLabelText('Next page')).toBeNull();
  await fireEvent.press(screen.getByLabelText('Previous page'));
  expect(shownClaims()).toEqual(claims.slice(5, 10));
  // Page 2 is still the chosen one, but two claims fill just one page, so `usePages` brings it
  // back to page 1 instead of showing an empty slice.
  await rerender(<PagedClaims items={claims.slice(0, 2)} />);
  expect(shownClaims()).toEqual(['Claim 1', 'Claim 2']);
});

// The first and last page are on offer, with a run of three around the current one. At either end
// the run shifts inwards: page 100 of 100 gives 98, 99 and 100, beside page 1.
test.each([
  [1, 4, [1, 2, 3, 4]],
  [1, 100, [1, 2, 3, 100]],
  [50, 100, [1, 49, 50, 51, 100]],
  [100, 100, [1, 98, 99, 100]],
])('on page %d of %d, the pages to press are %j', async (page, pageCount, offered) => {
  await draw(<Pager page={page} pageCount={pageCount} onPage={() => {}} />);
  expect(screen.getAllByText(/^\d+$/).map(({ props }) => props.children)).toEqual(offered);
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent(String(page));
});

test('a page beside others stays the one on show when the device is turned', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  const page = (claim: string) => <AppText>{claim}</AppText>;
  await draw(<HorizontalPager items={claims} keyOf={claim => claim} renderPage={page} startsAt={2} />);
  // The event is fired at the button and goes to the nearest element around it that handles
  // `layout`, so the test needn't know which one that is.
  const hold = (width: number) =>
    fireEvent(screen.getByLabelText('Next page'), 'layout', { nativeEvent: { layout: { width } } });
  await hold(768);
  await hold(1024);
  // The page at index 2 begins two widths in: 2 × 1024 = 2048 after the turn, where it was 2 × 768
  // = 1536 before. It jumps there without animation.
  expect(scroll).toHaveBeenLastCalledWith({ offset: 2048, animated: false });
});

test('a growing list keeps its rows, fetches ahead and ends with the last one', async () => {
  const fetchAhead = jest.fn();
  await draw(
    <GrowingList
      items={claims}
      step={5}
      first={5}
      keyOf={claim => claim}
      renderRow={claim => <AppText>{claim}</AppText>}
      onMore={fetchAhead}
      count={(shown, total) => `${shown} of ${total} claims`}
    />,
  );
  await fireEvent.press(screen.getByText('View more'));
  // The callback gets the number of rows now shown, 5 + 5, which lets a caller load more before
  // they are needed.
  expect(fetchAhead).toHaveBeenCalledWith(10);
  expect(screen.getByText('10 of 12 claims')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('View more'));
  // Another step would reach 15, but there are 12 claims, so all are shown and the button goes
  // away.
  expect(shownClaims()).toEqual(claims);
  expect(screen.queryByText('View more')).toBeNull();
});

test('an item that can’t be drawn costs only itself', async () => {
  // React logs an error that a component throws, which would clutter the output of a test that
  // expects one.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The cast lets an object pass as a text. It has no `trim`, so drawing the second row throws.
  const texts = ['Kind', { a: 1 }, 'Patient'] as string[];
  await draw(
    <GrowingList
      items={texts}
      keyOf={(_text, place) => String(place)}
      renderRow={text => <AppText>{text.trim()}</AppText>}
    />,
  );
  for (const text of ['Kind', 'We can’t show this part right now.', 'Patient'])
    expect(screen.getByText(text)).toBeOnTheScreen();
});

/**
 * The text inside a panel tells whether it is open: "open a" can be found only while panel a shows
 * its content.
 */
function Lines({ rules }: { rules: object }) {
  const lines = ['a', 'b', 'c'];
  const panel = usePanels(lines, rules);
  return lines.map(line => (
    <CollapsiblePanel key={line} title={line} {...panel(line)}>
      <AppText>open {line}</AppText>
    </CollapsiblePanel>
  ));
}

// With `doubleTap`, two quick taps turn the whole starting state over: a closes, b and c open. The
// fourth case shows that the taps may land on different panels, and the last that without the rule
// they are just two single taps.
test.each([
  [{ open: ['a'] }, ['b'], ['a', 'b']],
  [{ open: ['a'], oneAtATime: true }, ['b'], ['b']],
  [{ open: ['a'], doubleTap: 300 }, ['b', 'b'], ['b', 'c']],
  [{ open: ['a'], doubleTap: 300 }, ['b', 'c'], ['b', 'c']],
  [{ open: ['a'] }, ['b', 'c'], ['a', 'b', 'c']],
])('panels with %j, tapped at %j, leave %j open', async (rules, taps, open) => {
  await draw(<Lines rules={rules} />);
  for (const line of taps) await fireEvent.press(screen.getByText(line));
  expect(['a', 'b', 'c'].filter(line => screen.queryByText(`open ${line}`))).toEqual(open);
});

/**
 * The same name twice: only `personNumber` differs.
 */
const relatives = [
  { value: 'Ada', personNumber: '01' },
  { value: 'Ada', personNumber: '03' },
];

test('a panel opens as well where an Android’s screen reader is asked to open it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await draw(
    <CollapsiblePanel title="Costs">
      <AppText>$20</AppText>
    </CollapsiblePanel>,
  );
  // Sends the action itself instead of a press, since the panel has to answer to both.
  await fireEvent(screen.getByRole('button'), 'accessibilityAction', {
    nativeEvent: { actionName: 'expand' },
  });
  expect(screen.getByText('$20')).toBeOnTheScreen();
  // Puts `Platform.OS` back as well, so the tests after this one don't run as Android.
  jest.restoreAllMocks();
});

test('relatives of one name are told apart, beside the family as a whole', async () => {
  const choose = jest.fn();
  const family = { value: 'Family', personNumber: '' };
  await draw(<UserList people={relatives} family={family} selected={1} onSelect={choose} />);
  const tabs = screen.getAllByRole('tab');
  expect(tabs[1]).toBeSelected();
  for (const tab of tabs) await fireEvent.press(tab);
  // The family takes index 0 and moves the relatives up by one, so the second Ada reports 2.
  // Pressing the tab that is already selected, index 1, reports nothing.
  expect(choose.mock.calls).toEqual([
    [family, 0],
    [relatives[1], 2],
  ]);
});

function TwoOfThree() {
  const [checked, setChecked] = useState<string[]>([]);
  const options = ['Medical', 'Dental', 'Vision'].map(label => ({ value: label, label }));
  return <CheckBoxes options={options} most={2} checked={checked} onChange={setChecked} />;
}

// Vision takes the second and last place, so the press on Dental has no effect until Medical is
// unticked.
test('no more boxes can be ticked than allowed', async () => {
  await draw(<TwoOfThree />);
  const box = (name: string) => screen.getByRole('checkbox', { name });
  // The text is part of the check box, so it isn't read out separately.
  for (const name of ['Medical', 'Vision', 'Dental'])
    await fireEvent.press(within(box(name)).getByText(name));
  expect(box('Dental')).not.toBeChecked();
  await fireEvent.press(box('Medical'));
  await fireEvent.press(box('Dental'));
  expect(box('Dental')).toBeChecked();
});

test('marked-up text runs nothing and opens only plain links', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const html = `<p>Hello <b>[firstName]</b> [constructor], <a href="javascript:steal()">one</a>
    <a href="https://example.com/two">two</a></p><script>steal()</script><style>p{}</style>`;
  await draw(<HtmlViewer value={html} places={{ firstName: '<i>Ada' }} />);
  // Checked before and after the wait below, so that neither the first drawing nor the finished
  // one may show the script or the style.
  expect(screen.queryByText(/steal|p\{/)).toBeNull();
  // What fills a place is shown as it is written: the `<i>` appears as text and isn't read as
  // markup.
  expect(await screen.findByText('<i>Ada')).toBeOnTheScreen();
  expect(screen.queryByText(/steal|p\{/)).toBeNull();
  await fireEvent.press(screen.getByText('one'));
  expect(open).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('two'));
  expect(open).toHaveBeenCalledWith('https://example.com/two');
});

test('a row that a shorter list has lost may still be measured', async () => {
  jest.useFakeTimers();
  const row = ({ item }: { item: string }) => <AppText>{item}</AppText>;
  const list = (items: string[]) => (
    <FlashList data={items} renderItem={row} CellRendererComponent={RecycledCell} />
  );
  const { rerender } = await draw(list(claims));
  const [, second] = screen.getAllByText(/^Claim/);
  const size = { nativeEvent: { layout: { width: 100, height: 50 } } };
  // Climbs from the text to the nearest element that handles `onLayout`, which stands for the
  // row's cell.
  let cell = second?.parent;
  while (cell && !cell.props.onLayout) cell = cell.parent;
  // The handler is taken while the row exists and called after the list has shrunk to one item, as
  // happens when a measurement arrives late. The test passes if that call doesn't throw.
  const { onLayout } = cell?.props ?? {};
  await rerender(list(claims.slice(0, 1)));
  await act(() => onLayout(size));
});

/**
 * Calls `onCome` once each time it is mounted, not when it is merely drawn again, so the calls
 * count the mounts.
 */
function Row({ onCome }: { onCome: () => void }) {
  const come = useEffectEvent(onCome);
  useEffect(() => come(), []);
  return null;
}

test('a row that moves down in its card is not drawn anew: it may have the focus', async () => {
  const comes = jest.fn();
  const card = (...names: string[]) => (
    <RowCard>
      {names.map(name => (
        <Row key={name} onCome={() => comes(name)} />
      ))}
    </RowCard>
  );
  const { rerender } = await draw(card('Choose a document'));
  await rerender(card('bill.pdf', 'Choose a document'));
  // Had the first row been mounted again on moving down, its name would be here twice.
  expect(comes.mock.calls).toEqual([['Choose a document'], ['bill.pdf']]);
});
