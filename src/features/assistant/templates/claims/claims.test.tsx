/*
 * Asks the assistant questions and then presses the cards and forms that come back, as a member
 * would. Two tables check the helpers for amounts and statuses directly, without a conversation.
 */
import { screen } from '@testing-library/react-native';
import { press } from '@/app/signedInForTest';
import * as files from '@/native/files/files';
import { NavigationService } from '@/navigation/NavigationService';
import { behaveWell, orderMisbehaviour } from '../../../../../sandbox/misbehaviour';
import { ask } from '../../chatForTest';
import { findKeyValue } from './amountText';
import { isKnownStatus, statusKey } from './ChatStatus';

// Runs before each test, because the statement test orders a failure that mustn't last into
// another one.
beforeEach(behaveWell);

// The heading "Services" is inside a claim's panel. After all the claims have been pressed in
// turn, finding it once shows that opening a claim closed the one before.
test('claims unfold one at a time, down to what one service cost', async () => {
  await ask('my claims');
  const claims = await screen.findAllByText(/^(Harbor Family Practice|Linden Pharmacy)$/);
  expect(claims.length).toBeGreaterThan(1);
  for (const claim of claims) await press(claim);
  expect(screen.getAllByText('Services')).toHaveLength(1);
  await press(screen.getByText('See the whole claim'));
  expect(NavigationService.getRouteName()).toBe('claims');
});

test('on the older platform a claim opens, too', async () => {
  await ask('my claims', 'emil');
  const [claim] = await screen.findAllByText('Harbor Family Practice');
  await press(claim);
  await press(screen.getByText('See the whole claim'));
  await screen.findByText('Claim details');
});

// A value of 0 is a real amount and reads "$0.00", while a missing key or list reads as an empty
// text. Numbers sent as text are parsed, and null entries are skipped.
test.each([
  [[{ key: 'key_memberResponsibility', value: 0 }], '$0.00'],
  [[{ key: 'key_memberResponsibility', value: 1234.5 }], '$1234.50'],
  [[{ key: 'key_memberResponsibility', value: '12.5' }], '$12.50'],
  [[{ key: 'key_other', value: 3 }, null], ''],
  [null, ''],
])('the amount among %j reads "%s"', (amounts, text) => {
  expect(findKeyValue(amounts, 'memberResponsibility')).toBe(text);
});

// The key ends at the first colon, then loses its capitals, spaces and slashes. An unknown key is
// still returned, but has no colour.
test.each([
  ['In Process', 'inprocess', true],
  ['Denied: not covered', 'denied', true],
  ['pending/in process', 'pendinginprocess', false],
  [undefined, '', false],
])('the status %s is drawn as "%s"', (status, key, isKnown) => {
  expect([statusKey(status), isKnownStatus(status)]).toEqual([key, isKnown]);
});

test('a statement is chosen by month and saved; without one the assistant says so', async () => {
  const save = jest.spyOn(files, 'saveFile').mockResolvedValue('opened');
  await ask('monthly statement');
  await press(await screen.findByLabelText(/^Year,/));
  await press(screen.getAllByRole('radio')[0]);
  await press(screen.getByLabelText(/^Month,/));
  await press(screen.getAllByRole('radio')[0]);
  await press(screen.getByText('Submit'));
  const card = await screen.findByLabelText(/^Monthly health statement, Statement date/);
  await press(card);
  expect(save).toHaveBeenCalledWith(expect.objectContaining({ extension: 'pdf' }), expect.anything());
  // Ordered only after the first save has succeeded, so that pressing the same card again meets
  // the failure.
  orderMisbehaviour({ operation: 'getStatementBytes', status: 500 });
  await press(card);
  await screen.findByText(/^We couldn’t get an answer/);
});

test('past payments say when, how much and how it ended', async () => {
  await ask('past payments');
  await screen.findByText(/^Your past payments/);
  expect(screen.getAllByText('Paid')).toHaveLength(6);
});
