/*
 * Runs the lists, details and appeal pages of claims, appeals and authorizations as a signed-in
 * member would use them, against the sandbox back end. A test usually signs in and opens a route
 * through open, presses what is on the screen, and waits for text with shown before it checks that
 * something is absent. Faults are ordered with orderMisbehaviour before the request that they
 * should hit. Saving a file is mocked, so exports and forms are checked by what was handed to
 * saveFile.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { askedForPage } from '@/app/backEndForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { saveFile } from '@/native/files/files';
import { NavigationService } from '@/navigation/NavigationService';
import { claimsOf } from '../../../sandbox/members/claims/claimsOf';
import { behaveWell, orderMisbehaviour } from '../../../sandbox/misbehaviour';

// Nothing is written to a device. The mock resolves at once, as a successful save would.
jest.mock('@/native/files/files', () => ({ saveFile: jest.fn(async () => {}) }));
/**
 * The first argument of each call so far, oldest first, so the index tells which export is meant.
 */
const savedFiles = () => jest.mocked(saveFile).mock.calls.map(([file]) => file);

beforeEach(() => {
  behaveWell();
  // Clears the recorded calls but keeps the async mock in place, so savedFiles starts empty in
  // each test.
  jest.mocked(saveFile).mockClear();
});

/**
 * Returns the back end of the session, from which tests take asked, the requests made, or hold,
 * which delays an answer.
 */
async function open(member: string, route: string, params?: object) {
  const backEnd = await signIn(member);
  await act(() => NavigationService.open(route, params));
  return backEnd;
}

/**
 * Typing alone asks nothing, because ListSearch keeps the text to itself until it is submitted.
 * Both events are needed.
 */
async function search(text: string) {
  await fireEvent.changeText(screen.getByLabelText('Search'), text);
  await fireEvent(screen.getByLabelText('Search'), 'submitEditing');
}

test('who helps a member sees their claims, but no way to write in their name', async () => {
  await open('fay', 'claims');
  await press((await screen.findAllByText('Harbor Family Practice'))[0]);
  await shown('2. Blood count');
  // Checked after the services are on the screen. On a page still loading, the missing link would
  // prove nothing.
  expect(screen.queryByText('Ask a question')).toBeNull();
});

test('a member pages, filters and searches, and comes back from a claim to the same view', async () => {
  const { asked } = await open('ada', 'claims');
  await shown('1 to 10 of 51 claims');
  // 51 claims at ten a page make six pages, the last of which holds a single claim.
  await press(screen.getByLabelText('Page 6 of 6'));
  await shown('51 to 51 of 51 claims');

  await pressText('Filter and sort');
  await press(screen.getByRole('checkbox', { name: /^Cleo/ }));
  await pressText('Status');
  await press(screen.getByRole('checkbox', { name: 'Denied' }));
  await pressText('Apply');
  await shown('1 to 2 of 2 claims');

  await pressText('Harbor Family Practice');
  await shown('You have appealed this decision.');
  // Empties the same array that the back end writes to, so that it then holds just what is asked
  // after going back.
  asked.length = 0;
  await press(screen.getByLabelText('Back'));
  await shown('1 to 2 of 2 claims');
  // Coming back shows the filtered view again without another request for a page.
  expect(askedForPage(asked)).toEqual([]);

  // Taking away one choice leaves the other: Cleo has 9 claims, of which 2 were denied.
  await press(screen.getByLabelText('Remove Denied'));
  await shown('1 to 9 of 9 claims');
  // Finds the accented name Ñandú without its accents.
  await search('nandu');
  await shown('1 to 5 of 5 claims');
  // A search replaces the filter, so no chip is left to remove.
  expect(screen.queryByLabelText(/^Remove/)).toBeNull();
  // The straight apostrophe typed here has to match the curved one in the name.
  await search("children's");
  expect(await screen.findAllByText(/Children’s Hospital/)).not.toHaveLength(0);
  await search('knee mri');
  // A single result is worded without a range.
  await shown('1 claim');
  await search('nothing like this');
  // Leads out of a search without results, back to the whole list.
  await pressText('Show all');
  await shown('1 to 10 of 51 claims');
});

test('the answer to an older question is never shown', async () => {
  const { hold } = await open('ada', 'claims');
  await shown('1 to 10 of 51 claims');
  // Keeps back the answer for page 2 until answerPageTwo is called, so that the later search is
  // answered first.
  const answerPageTwo = hold('POST /claims/');
  await press(screen.getByLabelText('Page 2 of 6'));
  await search('nandu');
  await shown('1 to 5 of 5 claims');
  await act(async () => answerPageTwo());
  // Gives the late answer time to reach the screen. Without the wait, the check could pass before
  // the answer had any chance to replace the list.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(screen.getByText('1 to 5 of 5 claims')).toBeOnTheScreen();
});

test('a list that fails can be asked for again, and one that may not be seen says so', async () => {
  orderMisbehaviour({ operation: 'getFeatureInit', status: 500 });
  // Fails just once, so that the next press on Try again succeeds, although the feature's rules go
  // on failing.
  orderMisbehaviour({ operation: 'getClaimsList', status: 500, once: true });
  await open('ada', 'claims');
  await shown(/^If you call us about this, mention the code [\da-f]{8}\.$/);
  await pressText('Try again');
  await shown('1 to 10 of 51 claims');

  // A 451 gets its own words, which say that this part may not be seen.
  orderMisbehaviour({ operation: 'getClaimDetails', status: 451 });
  await pressText('Calvera Imaging Center');
  await shown('You can’t see this');
  await shown(/can’t show you this part of your plan/);
});

test.each([{ status: 204 }, { spoilt: 'empty' }, { spoilt: 'nulls' }] as const)(
  'claims that did not come (%j) are not taken for none',
  async fault => {
    // Each of these faults has to end in an offer to try again, not in a message that there are no
    // claims.
    orderMisbehaviour({ operation: 'getClaimsList', ...fault, once: true });
    await open('ada', 'claims');
    await pressText('Try again');
    await shown('1 to 10 of 51 claims');
  },
);

test('an export is saved once and holds all that was found, whichever page is on show', async () => {
  await open('ada', 'claims');
  await pressText('Export');
  await waitFor(() => expect(savedFiles()).toHaveLength(1));
  const [whole] = savedFiles();
  expect(whole).toMatchObject({ title: 'Claims', extension: 'csv' });
  // Drops the heading row. The trim takes off a line break at the end, which would otherwise count
  // as one more row.
  const rowsOf = (file: object = {}) => Reflect.get(file, 'text').trim().split('\r\n').slice(1);
  // All 51 claims, although the page on show has ten.
  expect(rowsOf(whole)).toHaveLength(51);
  // A name with a comma has to be in quotes, or it would be split into two columns.
  expect(rowsOf(whole).join()).toContain('"Clínica Ñandú, Fisioterapia"');

  await press(screen.getByLabelText('Page 6 of 6'));
  await pressText('Export');
  await waitFor(() => expect(savedFiles()).toHaveLength(2));
  // The last page shows one claim, and still the export has 51 rows.
  expect(rowsOf(savedFiles()[1])).toHaveLength(51);

  await search('linden');
  await shown('1 to 10 of 20 claims');
  await pressText('Export');
  await waitFor(() => expect(savedFiles()).toHaveLength(3));
  // The export follows the search: 20 rows, not 51 and not the ten on show.
  expect(rowsOf(savedFiles()[2])).toHaveLength(20);

  await pressText('Filter and sort');
  await press(screen.getByRole('checkbox', { name: /^Cleo/ }));
  await pressText('Apply');
  await shown(/^1 to 9 of 9/);
  await pressText('Export');
  await waitFor(() => expect(savedFiles()).toHaveLength(4));
  expect(rowsOf(savedFiles()[3])).toHaveLength(9);
  // The number alone could be right by chance, so each row is checked for the chosen member.
  for (const row of rowsOf(savedFiles()[3])) expect(row).toContain('Cleo');
});

test('a denied claim says why, what it costs and until when it can be appealed', async () => {
  await open('ada', 'claims');
  await pressText('Calvera Imaging Center');
  await shown('Why it was denied');
  for (const text of [/^The plan needs a prior authorization.* You have until/, 'Ask a question'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getAllByText('$1,240.18')).toHaveLength(2);
  // Only the first service is open.
  expect(screen.getByText('30410')).toBeOnTheScreen();
  // The code of a service that is still folded up.
  expect(screen.queryByText('30450')).toBeNull();

  await pressText('Download the claim form');
  expect(savedFiles()).toMatchObject([{ title: 'ClaimForm', extension: 'pdf' }]);
  await pressText('Appeal this claim');
  await shown('File an appeal');
});

test('who can’t see the way to appeal in time is told so, and may try again', async () => {
  await signIn('ada');
  orderMisbehaviour({ operation: 'getFeatureInit', status: 500 });
  await act(() => NavigationService.navigate('claims'));
  await pressText('Calvera Imaging Center');
  await shown('We couldn’t load the way to appeal this claim.');
  // Lifts the fault, so that trying again brings the rules and with them the button to appeal.
  behaveWell();
  await pressText('Try again');
  await shown('Appeal this claim');
});

test('a claim that was refused long ago says until when it could be appealed', async () => {
  // Reads the sandbox's own record, so that the deadline can be changed in the data that it
  // answers with.
  const [claim] = claimsOf('C1001', 'en').filter(
    ({ record }) => record.facility === 'Calvera Imaging Center',
  );
  if (!claim) throw new Error('Ada has no such claim');
  // Set before the page is opened, so that the answer already carries a day in the past.
  const lastDay = jest.replaceProperty(claim.details.claimDetails, 'appealDeadline', '2020-01-31');
  await open('ada', 'claims');
  await pressText('Calvera Imaging Center');
  await shown(/The last day to appeal was January 31, 2020/);
  expect(screen.queryByText('Appeal this claim')).toBeNull();
  // The record is shared with other tests, which need the real deadline back.
  lastDay.restore();
});

test.each([
  ['appeals', '1 to 4 of 4 appeals', 'Optics "The Clear View", Inc.', 'A-'],
  ['authorizations', '1 to 10 of 27 authorizations', 'Saint Marguerite', 'PA-'],
])('the %s of a member and what is known of one', async (route, count, facility, number) => {
  await open('ada', route);
  await shown(count);
  // A facility can occur in several records, and the first will do.
  const [first] = screen.getAllByText(new RegExp(facility));
  if (first) await press(first);
  // The prefix of the number tells that the details of the right kind were opened.
  await shown(new RegExp(`^${number}`));
});

test('a refused approval says until when to appeal, and how to get a quick answer', async () => {
  await open('ada', 'authorizations');
  const [denied] = await screen.findAllByText('Denied');
  if (denied) await press(denied);
  await shown(/within 72 hours\. You have until .+ to appeal\.$/);
  await pressText('File an appeal');
  await shown('Download the form');
});

test('who may only look at a plan appeals neither claims nor authorizations', async () => {
  await open('fay', 'authorizations');
  const [denied] = await screen.findAllByText('Denied');
  await press(denied);
  // Waits for the reason first, so that the missing button below isn't just a page that hasn't
  // loaded.
  await shown('Why it was denied');
  expect(screen.queryByText('File an appeal')).toBeNull();
});

test('an authorization that is partly approved says for which care, and why not for all', async () => {
  await open('ada', 'authorizations');
  const [partly] = await screen.findAllByText('Knee surgery, Physical therapy');
  await press(partly);
  // Both parts are one text with a line break, approved care first.
  await shown('Approved: Knee surgery\nDenied: Physical therapy');
  await shown('Why a part was denied');
});

test('whoever files an appeal on paper learns for how long they can', async () => {
  await open('ada', 'claims');
  await pressText('File an appeal');
  // Opened from the list, the page knows no claim and so gives the general terms instead of a last
  // day.
  await shown(/for 180 days after our decision.*within 72 hours/);
});

test.each([
  ['claims', 'getClaimDetails', 'Calvera Imaging Center', 'Claim details', 'Try again'],
  ['appeals', 'getAppealDetails', 'Linden Pharmacy', 'Appeal details', 'Try again'],
])(
  'one of the %s of which only null is known leaves the way back',
  async (route, operation, facility, title, words) => {
    // The answer arrives but holds nothing usable. The title and the way back have to stay on the
    // screen all the same.
    orderMisbehaviour({ operation, spoilt: 'nulls' });
    await open('ada', route);
    await pressText(facility);
    await shown(words);
    expect(screen.getByText(title)).toBeOnTheScreen();
    await press(screen.getByLabelText('Back'));
    await shown(facility);
  },
);
