import type { ChatLink } from './links';

// The assistant's markup.
const BOLD = /(?:\*+|<b>)(.+?)(?:\*+|<\/b>)/i;
const LINE_BREAK = /<br\s*\/?>/gi;
/** Tags around link ids and greetings, which are removed. */
const LINK_OR_STRIP = /<\/?(?:link|welcome)>/gi;

/** Includes the short numbers for emergencies, crises and people who are deaf or hard of hearing. */
const PHONE = /(\b(?:1-)?\d{3}-\d{3}-\d{4}\b|\b(?:911|988|711)\b(?! ?[\p{Lu}\d]|[.,-]\d))/u;

export interface Piece {
  text: string;
  isBold: boolean;
  link?: ChatLink;
  isPhone?: boolean;
  /** The punctuation mark after a phone number. */
  closing?: string;
}

const withPhones = (text: string, isBold: boolean): Piece[] =>
  text.split(PHONE).flatMap((part, place, all) => {
    const isPhone = place % 2 === 1 && !all[place - 1]?.endsWith('$');
    return part ? { text: part, isBold, isPhone } : [];
  });

/**
 * Finds all link ids in one pass, because the words of a link may contain another link's id. An id inside a longer
 * number doesn't count.
 */
function withLinks(text: string, isBold: boolean, links: readonly ChatLink[]): Piece[] {
  const byId = new Map(links.map(link => [link.mark, link]));
  if (!byId.size) return withPhones(text, isBold);
  return text
    .split(new RegExp(`(?<![\\w$]|\\d[.,])(${[...byId.keys()].join('|')})(?!\\w|[.,]\\d)`))
    .flatMap((part): Piece[] => {
      const link = byId.get(part);
      if (!link) return withPhones(part, isBold);
      const [, bold] = BOLD.exec(link.linkText) ?? [];
      const words = (bold ?? link.linkText).replace(LINK_OR_STRIP, '');
      return [{ text: words, isBold: isBold || bold !== undefined, link }];
    });
}

/** Splits the assistant's text into pieces with the same style. Unknown markup stays as text. */
export function piecesOf(text: string, links: readonly ChatLink[] = []): Piece[] {
  const clean = text.replace(LINK_OR_STRIP, '').replace(LINE_BREAK, '\n').trim();
  return clean
    .split(new RegExp(BOLD, 'i'))
    .flatMap((part, place) => (part ? withLinks(part, place % 2 === 1, links) : []));
}

const CLOSING = /^[.,;:!?)]+/;
const isPlain = ({ link, isPhone }: Piece) => !link && !isPhone;

/** Joins each phone number with the punctuation after it, which could otherwise start a new line. */
export const withClosings = (pieces: readonly Piece[]): Piece[] =>
  pieces.map((piece, place) => {
    const before = pieces[place - 1];
    if (isPlain(piece)) return before?.isPhone ? { ...piece, text: piece.text.replace(CLOSING, '') } : piece;
    const after = pieces[place + 1];
    const closing = piece.isPhone && after && isPlain(after) ? CLOSING.exec(after.text)?.[0] : undefined;
    return { ...piece, closing };
  });

export const plainText = (text: string, links?: readonly ChatLink[]) =>
  piecesOf(text, links)
    .map(piece => piece.text)
    .join('');
