import type { Answered } from '@/module/useAnswer';
import type { ContentItem, ContentNode } from '@/services/member/content';

/** A point in a list, with the name of its icon. */
export interface ListItem {
  svgIcon: string | null;
  text: string | undefined;
}

/** A text, or the pieces of a sentence or list. */
export type Words = string | readonly (string | ListItem | undefined)[] | null | undefined;

/** The editors' content for one part of a page. Anything that they left out is undefined. */
export interface ContentEntry {
  visible?: boolean;
  pageTitle?: string;
  headerTitle?: string;
  content?: Words;
  content2?: Words;
  imageSource?: string;
  buttonLink?: string;
  buttonText?: string;
  buttonLink2?: string;
  buttonText2?: string;
}

/** The content of a whole page. `descOne` and `descTwo` come from the last parts that have them. */
export interface TourContent {
  headerObjMapper: ContentEntry[];
  descOne: string | null;
  descTwo: string | null;
}

/** The props of all pages in the tour. */
export interface TourPageProps {
  /** Has no entries if the editors' content couldn't be loaded. */
  content: TourContent;
  /** Whether the content has loaded, for pages that depend on it. */
  come: Pick<Answered<unknown>, 'state' | 'retry'>;
}

const LONG_TEXT = 3;

const first = (node: ContentNode | undefined) => node?.child?.[0];
const innerText = (node: ContentNode | undefined) => first(node)?.text ?? first(first(node))?.text;

const linkIn = (link: ContentNode | undefined) => ({ to: link?.attr?.href, text: innerText(link) });

/** A sentence with an emphasised middle: the text before, the pieces in the middle, and the text after. */
const sentenceIn = ([before, middle, after]: readonly ContentNode[]) => [
  before?.text,
  ...(middle?.child ?? []).map(({ text }) => text),
  after?.text,
];

interface Reading {
  entry: ContentEntry;
  page: TourContent;
  /** Lists have only texts, without icons. */
  isPlain: boolean;
}

function wordsIn(section: ContentNode, isSecond: boolean, { entry, page, isPlain }: Reading): Words {
  const parts = section.child ?? [];
  if (parts.length <= 1) return parts[0]?.text;
  const words: (string | ListItem | undefined)[] = [];
  for (const part of parts) {
    const { tag, text, child } = part;
    if (tag === 'b') page.descOne = first(part)?.text ?? null;
    else if (tag === 'a') {
      const link = linkIn(part);
      entry.buttonLink = link.to;
      entry.buttonText = link.text;
    } else if (text && text.length > LONG_TEXT) {
      page.descTwo = text;
      if (isSecond) words.push(text);
    } else if (child) {
      if (tag === 'li' && !isPlain)
        words.push({ svgIcon: part.attr?.class ?? null, text: first(part)?.text });
      else if (isPlain || isSecond) words.push(first(part)?.text);
      else words.push(...sentenceIn(parts));
    }
  }
  return words.length ? words : null;
}

const SECTIONS: Readonly<Record<string, (section: ContentNode, reading: Reading) => void>> = {
  header: (section, { entry }) => {
    entry.headerTitle = first(first(section))?.text;
  },
  content1: (section, reading) => {
    reading.entry.content = wordsIn(section, false, reading);
  },
  image1: (section, { entry }) => {
    entry.imageSource = first(section)?.attr?.src;
  },
  content2: (section, reading) => {
    reading.entry.content2 = reading.isPlain
      ? first(section)?.text || innerText(section)
      : wordsIn(section, true, reading);
  },
  button1: (section, { entry }) => {
    const { to, text } = linkIn(first(section));
    entry.buttonLink = to;
    entry.buttonText = text;
  },
  button2: (section, { entry }) => {
    const { to, text } = linkIn(first(section));
    entry.buttonLink2 = to;
    entry.buttonText2 = text;
  },
};

/** Reads the editors' content for a page of the tour. */
export function dataMapper(records: readonly ContentItem[], isPlain = false): TourContent {
  const page: TourContent = { headerObjMapper: [], descOne: null, descTwo: null };
  for (const { name, visible, body } of records) {
    const entry: ContentEntry = { visible, pageTitle: name };
    page.headerObjMapper.push(entry);
    for (const section of body?.child ?? [])
      SECTIONS[section.attr?.class ?? '']?.(section, { entry, page, isPlain });
  }
  return page;
}

/** The last part whose name contains this word, such as "card_1". */
export const entryOf = ({ headerObjMapper }: TourContent, word: string): ContentEntry =>
  headerObjMapper.findLast(({ pageTitle }) => pageTitle?.includes(word)) ?? {};

/** Joins the pieces of a text. */
export const textOf = (words: Words) =>
  typeof words === 'string'
    ? words
    : (words ?? []).map(word => (typeof word === 'string' ? word : (word?.text ?? ''))).join(' ');

/** The points of a list. A single text has none. */
export const itemsOf = (words: Words): ListItem[] =>
  typeof words === 'string'
    ? []
    : (words ?? []).flatMap(word => {
        const item = typeof word === 'string' ? { svgIcon: null, text: word } : word;
        return item?.text ? [item] : [];
      });
