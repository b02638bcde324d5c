/** @jest-environment node */
import { existsSync } from 'node:fs';

/**
 * Assigning undefined to process.env would store the text "undefined", so a missing brand becomes
 * an empty string.
 */
const { EXPO_PUBLIC_BRAND = '' } = process.env;
afterEach(() => {
  process.env.EXPO_PUBLIC_BRAND = EXPO_PUBLIC_BRAND;
});

/** The app's configuration as a phone gets it before the app starts. */
function start(brand: string) {
  process.env.EXPO_PUBLIC_BRAND = brand;
  // The modules pick their brand once, while loading, so a cached copy would keep the colours of
  // the previous call.
  jest.resetModules();
  const { brandColors }: typeof import('./brandColors') = require('./brandColors');
  const config = JSON.stringify(require('../../app.config')({ config: require('../../app.json').expo }));
  return { config, brandColors };
}

test.each(['', 'pellar'])('phones show the colour of the brand "%s" behind its icon', brand => {
  const { config, brandColors } = start(brand);
  // If the configuration has no such colour, match gives null and the set is empty, so the test
  // fails then too.
  expect(new Set(config.match(/#[\da-f]{6}\b/gi))).toEqual(new Set([brandColors.core3Dark]));
});

test('the second brand’s app takes nothing of the first: no name, no picture, no colour', () => {
  const first = Object.values(start('').brandColors);
  const { config } = start('pellar');
  expect(config).toContain('"name":"Pellar"');
  expect(config).not.toMatch(/calvera|vaska/i);
  // No reset since the last start, so this loads with the second brand still set.
  const { colors }: typeof import('./colors') = require('./colors');
  expect(first.filter(color => JSON.stringify(colors).includes(color))).toEqual([]);
  const pictures = config.match(/\.\/assets\/[\w/-]+\.png/g) ?? [];
  expect(pictures).not.toHaveLength(0);
  for (const picture of pictures) {
    expect(picture).toMatch(/pellar/);
    expect(existsSync(picture)).toBe(true);
  }
});
