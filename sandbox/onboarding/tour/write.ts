import type { ContentItem, ContentNode } from '../../../src/services/member/content';

/** The elements from which the plan's editors build a page. */
export const text = (words: string): ContentNode => ({ text: words });
export const bold = (words: string): ContentNode => ({ tag: 'b', child: [text(words)] });
export const point = (words: string, icon?: string): ContentNode => ({
  tag: 'li',
  attr: icon ? { class: icon } : undefined,
  child: [text(words)],
});
/** Highlights part of a sentence. */
export const strong = (words: string): ContentNode => ({ tag: 'span', child: [text(words)] });
export const link = (words: string, href: string): ContentNode => ({
  tag: 'a',
  attr: { href },
  child: [strong(words)],
});

type Section = 'header' | 'content1' | 'content2' | 'button1' | 'button2';

/** A text, or several elements. */
type Written = string | readonly ContentNode[];

const written = (section: string, words: Written): ContentNode[] => {
  if (typeof words !== 'string') return [...words];
  return section === 'header' ? [{ tag: 'p', child: [text(words)] }] : [text(words)];
};

/** A named part of a page: `part('card_1', { header: 'Save money', content1: 'Ask for generics.' })`. */
export const part = (name: string, sections: Partial<Record<Section, Written>>): ContentItem => ({
  name,
  visible: true,
  body: {
    child: Object.entries(sections).map(([section, words]) => ({
      attr: { class: section },
      child: written(section, words),
    })),
  },
});
