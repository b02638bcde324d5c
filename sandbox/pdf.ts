import type { Language } from '../src/services/member/session';
import { type About, literal, writePdf } from './writePdf';

const LETTER = { width: 612, height: 792 };
const TOP = 740;
const LEADING = 24;
const MARGIN = 60;

/** The lines from below the heading down to the margin. */
const LINES = Math.floor((TOP - MARGIN) / LEADING);
/** In characters per line. */
const LETTERS = { heading: 44, line: 80 };

/** Breaks text that is too long for one line. */
function linesOf(text: string, letters = LETTERS.line): string[] {
  if (text.length <= letters) return [text];
  const end = text.lastIndexOf(' ', letters);
  const cut = end > 0 ? end : letters;
  return [text.slice(0, cut), ...linesOf(text.slice(cut).trim(), letters)];
}

/** A page without lines still has its heading. */
const pagesOf = (lines: readonly string[], room: number) =>
  Array.from({ length: Math.max(Math.ceil(lines.length / room), 1) }, (_page, number) =>
    lines.slice(number * room, (number + 1) * room),
  );

/** Lines that are an address lead there. The first one is below the heading. */
const linksIn = (lines: readonly string[], top: number) =>
  lines.flatMap((line, place) => {
    const bottom = top - place * LEADING - 6;
    return /^https?:/.test(line)
      ? { address: line, area: [MARGIN, bottom, LETTER.width - MARGIN, bottom + LEADING] }
      : [];
  });

/** A PDF with a heading and lines on each page: enough to show, save, print and read out. */
export function makePdf(title: string, language: Language, ...parts: readonly (readonly string[])[]): Buffer {
  const heading = linesOf(title, LETTERS.heading);
  const about: About = { title, language };
  const pages = (parts.length ? parts : [[]]).flatMap(part =>
    pagesOf(
      part.flatMap(line => linesOf(line)),
      LINES - heading.length,
    ),
  );
  return writePdf(
    pages.map(lines => ({
      ...LETTER,
      content: [
        `BT /F1 22 Tf ${MARGIN} ${TOP} Td ${LEADING} TL`,
        '/H1 BMC',
        ...heading.map(line => `${literal(`${line} `)} Tj T*`),
        'EMC /F2 13 Tf',
        ...lines.map(line => (line ? `T* /P BMC ${literal(line)} Tj EMC` : 'T*')),
        'ET',
      ].join('\n'),
      links: linksIn(lines, TOP - (heading.length + 1) * LEADING),
    })),
    about,
  );
}
