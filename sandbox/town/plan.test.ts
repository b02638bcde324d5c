/*
 * Checks the addresses that the town hands out and the ones that it finds from typed text or a
 * position. It works on the real streets and districts, so a change to the plan of the town can
 * change the results expected here.
 */
import { addressAt, addressNear, locate } from './plan';

it('gives every provider another address, always the same', () => {
  const addresses = Array.from({ length: 600 }, (_, index) => addressAt(index));
  const written = addresses.map(({ addressLine1, city }) => `${addressLine1}, ${city}`);
  // This needs at least 600 houses in the network, besides the step in `scattered` that visits
  // each before it repeats one.
  expect(new Set(written).size).toBe(600);
  expect(addresses[7]).toEqual(addressAt(7));
  expect(written).not.toContain('12 Harbor Street, Linden');
});

it.each([
  ['12 Harbor Street, Linden, KX 90012', '12 Harbor Street', '90012'],
  ['12 harbour st', '12 Harbor Street', '90012'],
  ['12 Harbor Street Linden, NX 80410', '12 Harbor Street', '80410'],
  ['4 Heron St, Heron Bay', '4 Heron Street', '90021'],
  ['90014', '', '90014'],
  ['old town, linden', '', '90013'],
  ['Lindn', '', '90012'],
  ['Aldr Mills', '', '90027'],
  ['38.411957,-75.646029', '12 Harbor Street', '90012'],
])('finds %s', (text, addressLine1, zipCode) => {
  // Districts that fit equally well are decided by their order, so "Lindn" gives the first one of
  // Linden, 90012.
  expect(locate(text)).toMatchObject({ addressLine1, zipCode });
});

it.each(['', 'Springfield', '99999', '52.52,13.4'])('knows no place called "%s"', text => {
  // The last example is read as a position, but no house is within 100 miles of it.
  expect(locate(text)).toBeUndefined();
});

it('names the house at a position', () => {
  const house = addressAt(42);
  // The house is at distance zero from its own position.
  expect(addressNear(house.latitude, house.longitude)).toEqual(house);
});
