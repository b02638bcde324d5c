/** @jest-environment node */

const wordsIn = (text: unknown): string[] =>
  typeof text === 'object' && text ? Object.values(text).flatMap(wordsIn) : [String(text)];

test('the second brand speaks in its own name only', () => {
  const { EXPO_PUBLIC_BRAND } = process.env;
  process.env.EXPO_PUBLIC_BRAND = 'pellar';
  jest.isolateModules(() => {
    const words = wordsIn(require('./texts').texts);
    expect(words.filter(text => /vaska/i.test(text))).toEqual([]);
    expect(words).toContain('Pellar');
  });
  process.env.EXPO_PUBLIC_BRAND = EXPO_PUBLIC_BRAND ?? '';
});
