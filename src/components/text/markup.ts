import { characterEntitiesHtml4 } from 'character-entities-html4';

/** Markup's names for characters. Unknown ones stay as they are written. */
const LETTERS = new Map(Object.entries({ ...characterEntitiesHtml4, apos: "'", nbsp: ' ' }));
const LARGEST_LETTER = 0x10ffff;

function letterOf(written: string, name: string) {
  if (!name.startsWith('#')) return LETTERS.get(name) ?? written;
  const number = /^#x/i.test(name) ? Number.parseInt(name.slice(2), 16) : Number(name.slice(1));
  return number <= LARGEST_LETTER ? String.fromCodePoint(number) : written;
}

/** What browsers wouldn't show. */
const UNSEEN = /<!--[\s\S]*?(-->|$)|<(script|style)\b[\s\S]*?(<\/\2\s*>|$)/gi;
export const withoutUnseen = (markup: string) => markup.replace(UNSEEN, '');

/** The text of some markup. Nothing in it runs or loads, because it is only read. */
export const textOf = (markup: string): string =>
  withoutUnseen(markup)
    .replace(/<\/?[a-z][^>]*(>|$)/gi, '')
    .replace(/&(#x[\da-f]+|#\d+|\w+);/gi, letterOf)
    // Some editors write the code itself.
    .replace(/&nbsp;/g, ' ')
    .trim();

/** The paragraphs of some markup, as plain text. */
export const paragraphsOf = (markup: string): string[] =>
  withoutUnseen(markup)
    .split(/<\/(?:p|div|li|h\d|t[dh])\s*>|<br\s*\/?>|\n/i)
    .map(textOf)
    .filter(Boolean);

/** A part of a sentence: plain, bold, or a link with its address. */
interface TextRun {
  text: string;
  isBold?: boolean;
  link?: string;
}

const MARKED = /<b>(.*?)<\/b>|<link="([^"]*)"\s*>(.*?)<\/link>/gis;
const STRAY = /<\/?b>/gi;

/** Splits a sentence with <b>bold</b> words and <link="address">links</link> into its parts. */
export function textRuns(sentence: string): TextRun[] {
  const runs: TextRun[] = [];
  let end = 0;
  for (const match of sentence.matchAll(MARKED)) {
    const [whole, bold, link, label = ''] = match;
    runs.push(
      { text: sentence.slice(end, match.index) },
      bold === undefined ? { text: label, link } : { text: bold, isBold: true },
    );
    end = match.index + whole.length;
  }
  return [...runs, { text: sentence.slice(end) }]
    .map(run => ({ ...run, text: run.text.replace(STRAY, '') }))
    .filter(run => run.text);
}
