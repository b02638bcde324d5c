import { textOf, withoutUnseen } from '@/components/text/markup';

const MOST = 2;

const textsIn = (markup: string, tag: 'p' | 'span') =>
  withoutUnseen(markup)
    .split(new RegExp(`<${tag}\\b[^>]*>`, 'i'))
    .slice(1)
    .map(rest => textOf(rest.replace(new RegExp(`</${tag}\\s*>[\\s\\S]*`, 'i'), '')))
    .filter(Boolean)
    .slice(0, MOST);

/** The first two paragraphs of a message that contain text, for its preview in a list. */
export function extractPTagText(markup: string): string[] | undefined {
  if (markup.includes('<p>')) return textsIn(markup, 'p');
  return markup.includes('<span>') ? textsIn(markup, 'span') : undefined;
}
