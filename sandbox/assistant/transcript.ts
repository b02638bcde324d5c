import type { ChatReplyItem } from '../../src/services/chat/reply';
import { company } from '../members/brandOf';
import type { DemoMember } from '../members/members';
import { makePdf } from '../pdf';

const WIDTH = 78;
const LINES = 30;

const textOf = (item: ChatReplyItem): string => {
  if (item.type === 'template') return item.val.payload.text ?? item.val.payload.title ?? '…';
  return typeof item.val === 'string' ? item.val : item.val.text;
};

/** As it reads on paper: no marks of the app, nothing beyond the alphabet of the PDF's fonts. */
const plain = (text: string) =>
  text
    .replace(/<[^>]*>/g, ' ')
    .replace(/\*|[^\u0020-\u00ff’“”–…]/g, '')
    .replaceAll('’', "'");

const inLines = (text: string) => text.match(new RegExp(`.{1,${WIDTH}}(\\s|$)`, 'g')) ?? [];

const inPages = (lines: readonly string[]) =>
  Array.from({ length: Math.ceil(lines.length / LINES) }, (_, page) =>
    lines.slice(page * LINES, (page + 1) * LINES),
  );

/** The conversation on paper, in the time of whoever asks: `offset` in minutes from UTC. */
export function transcriptPdf(
  items: readonly ChatReplyItem[],
  { firstName }: DemoMember,
  offset: number,
): string {
  const timeOf = (sentAt = '') =>
    new Date(Date.parse(sentAt) + (offset || 0) * 60_000).toISOString().slice(11, 16);
  const lines = items.flatMap(item => [
    `${timeOf(item.sentAt)}  ${item.from === 'member' ? firstName : 'Assistant'}`,
    ...inLines(plain(textOf(item))),
    '',
  ]);
  return makePdf(company, ...inPages(lines)).toString('base64');
}
