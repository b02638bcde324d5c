import type { ChatLink } from './links';

// How the assistant marks up its texts.
const BOLD = /(?:\*+|<b>)(.+?)(?:\*+|<\/b>)/i;
const LINE_BREAK = /<br\s*\/?>/gi;
/** Around the id of a link, and around the words that greet. They mean nothing to the member. */
const LINK_OR_STRIP = /<\/?(?:link|welcome)>/gi;

/** Also the short ones for emergencies, a crisis, and people who don't hear. */
const PHONE = /(\b(?:1-)?\d{3}-\d{3}-\d{4}\b|\b(?:911|988|711)\b(?! ?[\p{Lu}\d]|[.,-]\d))/u;

export interface Piece {
  text: string;
  isBold: boolean;
  link?: ChatLink;
  isPhone?: boolean;
  /** The sign after a phone number. */
  closing?: string;
}

const withPhones = (text: string, isBold: boolean): Piece[] =>
  text.split(PHONE).flatMap((part, place, all) => {
    const isPhone = place % 2 === 1 && !all[place - 1]?.endsWith('$');
    return part ? { text: part, isBold, isPhone } : [];
  });

/** Finds the ids of links in one go: the words of one link may hold the id of another, and a longer number is none. */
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

/** A text of the assistant as pieces that look alike. Whatever markup it has beside its own marks is words. */
export function piecesOf(text: string, links: readonly ChatLink[] = []): Piece[] {
  const clean = text.replace(LINK_OR_STRIP, '').replace(LINE_BREAK, '\n').trim();
  return clean
    .split(new RegExp(BOLD, 'i'))
    .flatMap((part, place) => (part ? withLinks(part, place % 2 === 1, links) : []));
}

const CLOSING = /^[.,;:!?)]+/;
const isPlain = ({ link, isPhone }: Piece) => !link && !isPhone;

/** Each phone number with the sign that follows it, which would begin a line otherwise. */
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
