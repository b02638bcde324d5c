import type { ChatReplyItem, ChatReplyLink } from '../../src/services/chat/reply';
import type { Language } from '../../src/services/member/session';
import { company } from '../members/brandOf';
import type { DemoMember } from '../members/members';
import { makePdf } from '../pdf';

const WIDTH = 78;
const LINES = 30;

const ASSISTANT: Readonly<Record<Language, string>> = { en: 'Assistant', es: 'Asistente' };

function textOf(item: ChatReplyItem): string {
  const said = item.type === 'template' ? item.val.payload : item.val;
  if (typeof said === 'string') return said;
  const { text, title, links = [] }: { text?: string; title?: string; links?: readonly object[] } = said;
  // The words of a link stand where the text holds its id.
  return links.reduce<string>(
    (told, { link_id, link_text = '' }: ChatReplyLink) =>
      told.replaceAll(String(link_id).padStart(3, '0'), link_text),
    text ?? title ?? '…',
  );
}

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
  { language, offset }: { language: Language; offset: number },
): string {
  const timeOf = (sentAt = '') =>
    new Date(Date.parse(sentAt) + (offset || 0) * 60_000).toISOString().slice(11, 16);
  const lines = items.flatMap(item => [
    `${timeOf(item.sentAt)}  ${item.from === 'member' ? firstName : ASSISTANT[language]}`,
    ...inLines(plain(textOf(item))),
    '',
  ]);
  return makePdf(company, ...inPages(lines)).toString('base64');
}
