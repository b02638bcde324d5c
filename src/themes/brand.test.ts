/** @jest-environment node */
import { existsSync } from 'node:fs';

test('the second brand’s app takes nothing of the first: no name, no colour, no picture', () => {
  const { EXPO_PUBLIC_BRAND = '' } = process.env;
  process.env.EXPO_PUBLIC_BRAND = 'pellar';
  jest.isolateModules(() => {
    const config = JSON.stringify(require('../../app.config')({ config: require('../../app.json').expo }));
    expect(config).toContain('"name":"Pellar"');
    expect(config).not.toMatch(/calvera|vaska|#002852/i);
    const pictures = config.match(/\.\/assets\/[\w/-]+\.png/g) ?? [];
    expect(pictures).not.toHaveLength(0);
    for (const picture of pictures) {
      expect(picture).toMatch(/pellar/);
      expect(existsSync(picture)).toBe(true);
    }
  });
  process.env.EXPO_PUBLIC_BRAND = EXPO_PUBLIC_BRAND;
});
