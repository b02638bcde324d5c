import type { ContentItem, ContentNode } from '@/services/member/content';

/** The content of a page by the plan's editors, flattened. Omitted parts are undefined. */
export interface AgeInContentCard {
  visible?: boolean;
  pageTitle?: string;
  headerTitle?: string;
  content?: string;
  /** The introduction, in bold. */
  content1?: string;
  imageSource?: string;
  /** An email address. */
  content2?: string;
  buttonText?: string;
  phoneNumber?: string;
  buttonLink?: string;
  subContent1?: string;
}

const innerText = (node?: ContentNode) => node?.child?.[0]?.text;

/** Reads a line with an email address, or one that ends with a phone number. */
function contactIn(line: string): AgeInContentCard {
  if (!line) return {};
  return line.includes('@') ? { content2: line } : { buttonText: line, phoneNumber: line.split(' ').at(-1) };
}

/** Reads each part of a page, by its role. */
const PIECES: Readonly<Record<string, (nodes: readonly ContentNode[]) => AgeInContentCard>> = {
  header: ([first]) => ({ headerTitle: first?.text }),
  content1: ([first, second]) => ({
    content: first?.text || second?.text,
    ...(first?.child?.length ? { content1: innerText(first) } : null),
  }),
  image1: ([first]) => ({ imageSource: first?.attr?.src }),
  content2: ([first]) => contactIn((first?.text || innerText(first) || '').toLowerCase()),
  button1: ([first]) => ({
    buttonText: innerText(first),
    phoneNumber: innerText(first),
    buttonLink: first?.attr?.href,
  }),
  button2: ([first]) => ({ content2: innerText(first) }),
  subContent1: ([first]) => ({ subContent1: first?.text }),
};

/** Returns a card for each page, in the same order. Later parts of a page overwrite earlier ones. */
export const dataMapper = (pages: readonly ContentItem[] | null | undefined): AgeInContentCard[] =>
  (pages ?? []).map(({ visible, name, body }) =>
    Object.assign(
      { visible, pageTitle: name },
      ...(body?.child ?? []).map(({ attr, child = [] }) => PIECES[attr?.class ?? '']?.(child)),
    ),
  );
