/*
 * Runs the older lists through the whole app: each test signs in as a sample member, opens a list
 * and checks the texts on the screen. The count line, such as "1 to 10 of 111 appeals", serves as
 * the main evidence of what was loaded, filtered or kept. The sample members' records fix these
 * numbers, so changing that data changes the expectations.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { askedForPage } from '@/app/backEndForTest';
import { press, pressText, shown, signIn } from '@/app/signedInForTest';
import { saveFile } from '@/native/files/files';
import { NavigationService } from '@/navigation/NavigationService';
import { setRoute } from '@/services/platform';
import { behaveWell, orderMisbehaviour } from '../../../../sandbox/misbehaviour';

// Replaces the saving of files, so that the export test can read what would have been written.
jest.mock('@/native/files/files', () => ({ saveFile: jest.fn(async () => {}) }));

beforeEach(behaveWell);

async function open(member: string, route: string) {
  const app = await signIn(member);
  await act(() => NavigationService.open(route));
  return app;
}

/**
 * Typing alone asks for nothing; the submit event starts the search.
 */
async function search(text: string) {
  await fireEvent.changeText(screen.getByLabelText('Search'), text);
  await fireEvent(screen.getByLabelText('Search'), 'submitEditing');
}

test('a Medicare member lets the appeals grow, and comes back from one to as many', async () => {
  const { asked } = await open('carl', 'appeals');
  await shown('1 to 10 of 111 appeals');
  await pressText('View more');
  await shown('1 to 20 of 111 appeals');
  expect(screen.getAllByText('Carl Sample')).toHaveLength(20);

  // getAllByText already throws when nothing matches, so the check is there for the type of the
  // first element.
  const [first] = screen.getAllByText('Harbor Family Practice');
  if (first) await press(first);
  await shown(/^A-/);
  expect(screen.queryByText('1. Office visit')).toBeNull();
  await pressText('Services');
  await shown('1. Office visit');
  // Empties the same array that the app's calls are recorded in, so the expectation below covers
  // only the way back: the twenty appeals must return without a new call for a page.
  asked.length = 0;
  await press(screen.getByLabelText('Back'));
  await shown('1 to 20 of 111 appeals');
  expect(askedForPage(asked)).toEqual([]);
});

test('what is on show stays when more of it fails to come, and can be asked for again', async () => {
  await open('fay', 'authorizations');
  await shown('1 to 10 of 27 authorizations');
  // Only the next call fails, so the second press can succeed.
  orderMisbehaviour({ operation: 'getAuthorizationsList', status: 500, once: true });
  await pressText('View more');
  await shown(/^Nothing is lost/);
  // The first question already covered records 0 to 19, which is why twenty can be shown although
  // the call for more failed.
  expect(screen.getByText('1 to 20 of 27 authorizations')).toBeOnTheScreen();
  await pressText('View more');
  await shown('1 to 27 of 27 authorizations');
  expect(screen.queryByText('View more')).toBeNull();
  expect(screen.queryByText(/^Nothing is lost/)).toBeNull();
});

test('ticks count once they are applied, and each can be taken off', async () => {
  await open('carl', 'appeals');
  await shown('1 to 10 of 111 appeals');
  await pressText('Filter and sort');
  await press(screen.getByRole('checkbox', { name: 'Hospital' }));
  // Closing without applying must drop the tick, so the list below still grows within all 111
  // appeals.
  await press(screen.getByLabelText('Close'));
  await pressText('View more');
  await shown('1 to 20 of 111 appeals');

  await pressText('Filter and sort');
  expect(screen.getByRole('checkbox', { name: 'Hospital' })).not.toBeChecked();
  await press(screen.getByRole('checkbox', { name: 'Hospital' }));
  await press(screen.getByRole('radio', { name: 'Date of service' }));
  await pressText('Apply');
  // A function, because the cards must be read anew after each change of order.
  const dates = () => screen.getAllByText(/ · Hospital$/).map(({ props }) => props.children);
  await shown(/^1 to 10 of 1\d appeals/);
  const oldestFirst = dates();
  await pressText('Filter and sort');
  await pressText('Descending');
  await pressText('Apply');
  await waitFor(() => expect(dates()).not.toEqual(oldestFirst));

  await press(screen.getByLabelText('Remove Hospital'));
  await shown('1 to 10 of 111 appeals');
});

test('whoever wants to see one person’s appeals sees no others', async () => {
  await open('emil', 'appeals');
  // Emil's records must be there first, or their absence later would prove nothing.
  await screen.findAllByText('Emil Sample');
  await pressText('Filter and sort');
  await press(screen.getByRole('checkbox', { name: 'Flora Sample' }));
  await pressText('Apply');
  await waitFor(() => expect(screen.queryByText('Emil Sample')).toBeNull());
  // An empty list would also lack Emil's name, so Flora's has to appear.
  expect(screen.getAllByText('Flora Sample').length).toBeGreaterThan(1);
});

test('members off the digital platform search their claims, and save all that they found', async () => {
  await open('emil', 'claims');
  await shown('1 to 10 of 60 claims');
  await search('ha');
  await pressText('Type at least three letters or numbers.');
  await pressText('OK');
  expect(screen.getByText('1 to 10 of 60 claims')).toBeOnTheScreen();
  await search('harbor');
  await shown(/^1 to 10 of 1\d claims/);
  await pressText('Export');
  await waitFor(() => expect(saveFile).toHaveBeenCalledTimes(1));
  const [file] = jest.mocked(saveFile).mock.calls[0] ?? [];
  // Without the heading row, the file must have as many rows as the count line's total, not just
  // the ten that are visible.
  const rows = String(Reflect.get(file ?? {}, 'text'))
    .trim()
    .split('\r\n')
    .slice(1);
  expect(`1 to 10 of ${rows.length} claims`).toBe(screen.getByText(/^1 to 10 of/).props.children);
});

test('members of the second brand find their appeals, and learn why one was lost', async () => {
  await signIn('emil');
  setRoute('U65');
  await act(() => NavigationService.navigate('claims'));
  await pressText('See your appeals');
  const [reason] = await screen.findAllByText('We looked at it again. The first decision stands.');
  expect(screen.getAllByText(/Denied/).length).toBeGreaterThan(0);
  if (reason) await press(reason);
  await shown(/You can ask a doctor outside the plan to decide/);
});
