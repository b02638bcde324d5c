/*
 * The values play no part: "appeals" as a key in both tables makes the second call throw, and the
 * message names the owners in table order.
 */
import { joinTables } from './joinTables';

test('two features that name the same thing are both told of, instead of one taking over', () => {
  const claims = { claims: 1, appeals: 2 };
  expect(joinTables('route', { claims, payments: { Payments: 3 } })).toEqual({ ...claims, Payments: 3 });
  expect(() => joinTables('route', { claims, letters: { letters: 4, appeals: 5 } })).toThrow(
    'The route "appeals" is declared twice: by "claims" and by "letters"',
  );
});
