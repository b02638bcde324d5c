import { getNextName } from './nextName';

const letters = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];
const withNumber = (number: number) => letters.map(letter => `${letter}${number}`);

test.each<[string, string[] | null, number, string, number]>([
  ['none', null, 0, 'A', 0],
  ['A and C', ['A', 'C'], 0, 'B', 0],
  ['a letter and a number', ['A1', 'B'], 1, 'A', 1],
  ['all letters but Q', letters.filter(letter => letter !== 'Q'), 0, 'Q', 0],
  ['all letters', letters, 0, 'A1', 1],
  ['all letters, A1 and A2', [...letters, 'A1', 'A2'], 1, 'B2', 2],
  ['all up to Z2', [...letters, ...withNumber(1), ...withNumber(2)], 1, 'A3', 2],
])('after %s', (_used, usedNames, counter, name, next) => {
  expect(getNextName(usedNames, counter)).toEqual({ name, counter: next });
});
