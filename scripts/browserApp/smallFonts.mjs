import { readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import subsetFont from 'subset-font';

const range = (first, last) => Array.from({ length: last - first + 1 }, (_, place) => first + place);

/** The characters of the app's languages and of members' names. All others use the device's fonts. */
const LETTERS = String.fromCodePoint(
  ...range(0x20, 0x7e),
  ...range(0xa0, 0x17f),
  ...range(0x2010, 0x2026),
  ...[0x2032, 0x2033, 0x20ac, 0x2122, 0x2190, 0x2192, 0x2212, 0x2264, 0x2265],
);

/** Converts fonts to a smaller format, without characters that the app doesn't use. Returns the new names. */
export async function shrinkFonts(folder, fonts, scripts) {
  const names = new Map(fonts.map(font => [font, font.replace(/ttf$/, 'woff2')]));
  for (const [font, small] of names) {
    const content = await readFile(join(folder, font));
    await writeFile(join(folder, small), await subsetFont(content, LETTERS, { targetFormat: 'woff2' }));
    await rm(join(folder, font));
  }
  for (const script of scripts) {
    const path = join(folder, script);
    const code = await readFile(path, 'utf8');
    if (!code.includes('.ttf"')) continue;
    const changed = [...names].reduce((text, [font, small]) => text.replaceAll(font, small), code);
    await writeFile(path, changed);
  }
  return [...names.values()];
}
