/*
 * Checks how people with equal names are told apart, by full name, then birth year, then a number,
 * and how one of them is found again in a list.
 */
import { namesApart } from './namesApart';
import { placeAmong } from './people';

const father = { firstName: 'Ben', lastName: 'Okafor', dob: '1972-03-04' };
const son = { ...father, dob: '2004-05-06' };
const ada = { firstName: 'Ada', lastName: 'Okafor' };
const suharto = { firstName: '', lastName: 'Suharto' };

test.each([
  [
    [ada, suharto],
    ['Ada', 'Suharto'],
  ],
  [
    [father, ada, son],
    ['Ben (1972)', 'Ada', 'Ben (2004)'],
  ],
  [
    [father, { firstName: 'Ben', lastName: 'Lane' }],
    ['Ben Okafor', 'Ben Lane'],
  ],
  [
    [{ firstName: 'Ben' }, { firstName: 'Ben' }],
    ['Ben (1)', 'Ben (2)'],
  ],
])('%j are told apart as %j', (people, names) => expect(namesApart(people)).toEqual(names));

// Both Bens match by first name, so the son is found by his birthday. "BEN" has neither birthday
// nor surname to decide, and gets the first match.
test.each([
  [son, 2],
  [{ firstName: 'BEN' }, 0],
  [{ ...suharto, firstName: null }, 3],
  [{ firstName: 'Cleo' }, -1],
  [undefined, -1],
])('%j is at place %d of the list', (whom, place) =>
  expect(placeAmong([father, ada, son, suharto], whom)).toBe(place),
);
