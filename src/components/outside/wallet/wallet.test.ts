/*
 * Checks the pass request of a nearly empty card.
 */
import { walletPassRequest } from './walletPassRequest';

test('a pass has every field of the card as text, whatever the card lacks', () => {
  const pass = walletPassRequest({ memberFirstName: 'Ada', planNumber: 0 }, { isOrv: false });
  expect(pass).toMatchObject({ memberFirstName: 'Ada', memberLastName: '', planNumber: '', isOrv: false });
  // The id, 14 card fields and the added `isOrv`.
  expect(Object.keys(pass)).toHaveLength(16);
});
