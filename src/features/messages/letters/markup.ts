/** What stands for a letter in markup. Others stay as they are written. */
const LETTERS: Readonly<Record<string, string>> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: ' ',
};
const LARGEST_LETTER = 0x10ffff;

function letterOf(written: string, name: string) {
  if (!name.startsWith('#')) return LETTERS[name.toLowerCase()] ?? written;
  const number = /^#x/i.test(name) ? Number.parseInt(name.slice(2), 16) : Number(name.slice(1));
  return number <= LARGEST_LETTER ? String.fromCodePoint(number) : written;
}

/** What no browser would show. */
const UNSEEN = /<!--[\s\S]*?(-->|$)|<(script|style)\b[\s\S]*?(<\/\2\s*>|$)/gi;

/** The words of a piece of markup, to be drawn as text. Nothing in it runs or loads, for it is only read. */
export const textOf = (markup: string): string =>
  markup
    .replace(UNSEEN, '')
    .replace(/<\/?[a-z][^>]*(>|$)/gi, '')
    .replace(/&(#x[\da-f]+|#\d+|\w+);/gi, letterOf)
    // Some editors write the code itself.
    .replace(/&nbsp;/g, ' ')
    .trim();

/** A letter's paragraphs, each without its markup. */
export const paragraphsOf = (markup: string): string[] =>
  markup
    .replace(UNSEEN, '')
    .split(/<\/(?:p|div|li|h\d)\s*>|<br\s*\/?>|\n/i)
    .map(textOf)
    .filter(Boolean);

const MOST = 2;

const textsIn = (markup: string, tag: 'p' | 'span') =>
  markup
    .replace(UNSEEN, '')
    .split(new RegExp(`<${tag}\\b[^>]*>`, 'i'))
    .slice(1)
    .map(rest => textOf(rest.replace(new RegExp(`</${tag}\\s*>[\\s\\S]*`, 'i'), '')))
    .filter(Boolean)
    .slice(0, MOST);

/** The first two paragraphs of a message that say something, for a row that previews it. */
export function extractPTagText(markup: string): string[] | undefined {
  if (markup.includes('<p>')) return textsIn(markup, 'p');
  return markup.includes('<span>') ? textsIn(markup, 'span') : undefined;
}
