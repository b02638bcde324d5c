import { fill, type With } from './fill';

test('values stand in their places exactly as they are given', () => {
  const text: With<'from' | 'to'> = 'From [from] to [to], [from] first, [else] not at all';
  expect(fill(text, { from: '$& [to] $1', to: 2 })).toBe(
    'From $& [to] $1 to 2, $& [to] $1 first, [else] not at all',
  );
  // @ts-expect-error A misspelt place.
  fill(text, { from: 1, too: 2 });
  // @ts-expect-error A text that lacks a place.
  const lacking: With<'from' | 'to'> = 'From [from]';
  expect(fill(lacking, { from: 1, to: 2 })).toBe('From 1');
});
