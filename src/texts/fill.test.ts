import { fill, type With } from './fill';

test('values stand in their places exactly as they are given', () => {
  const text: With<'from' | 'to'> = 'From [from] to [to], [from] first, [else] not at all';
  // "$&" survives because the replacement comes from a function, and the inserted "[to]" because
  // the text is scanned only once.
  expect(fill(text, { from: '$& [to] $1', to: 2 })).toBe(
    'From $& [to] $1 to 2, $& [to] $1 first, [else] not at all',
  );
  // @ts-expect-error A misspelt placeholder.
  fill(text, { from: 1, too: 2 });
  // @ts-expect-error A text that lacks a placeholder.
  const lacking: With<'from' | 'to'> = 'From [from]';
  // A value without a placeholder is ignored.
  expect(fill(lacking, { from: 1, to: 2 })).toBe('From 1');
});

// "1,200" starts with 1 but takes the plural, since a comma follows.
test.each([
  ['[count] [count:day|days] left', { count: 1 }, '1 day left'],
  ['[count] [count:day|days] left', { count: 0 }, '0 days left'],
  ['[count] [count:day|days] left', { count: '1,200' }, '1,200 days left'],
  ['Abre a [time:la|las] [time].', { time: '1:00 p. m.' }, 'Abre a la 1:00 p. m.'],
  ['Abre a [time:la|las] [time].', { time: '10:30' }, 'Abre a las 10:30.'],
])('%j with %j is "%s"', (text, values, filled) => {
  expect(fill<string>(text, values)).toBe(filled);
});
