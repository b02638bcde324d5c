import type { ChatReplyItem, ChatReplyLink } from '../../src/services/chat/reply';
import type { Language } from '../../src/services/member/session';
import { company } from '../members/brandOf';
import type { DemoMember } from '../members/members';
import { makePdf } from '../pdf';
import type { Words } from '../words';
import { dayIn } from './owing';
import { shownIn } from './shownOnPaper';

const ASSISTANT: Words = { en: 'Assistant', es: 'Asistente' };

/** Removes the app's markup, which has no meaning on paper. */
const withoutMarks = (text: string) =>
  text
    .replace(/<br\s*\/?>/gi, '\n')
    .replace(/<[^>]*>/g, '')
    .replaceAll('*', '');

function textOf(item: ChatReplyItem, language: Language): string {
  if (item.from === 'member' && typeof item.val === 'string') return item.val;
  const said = item.type === 'template' ? item.val.payload : item.val;
  if (typeof said === 'string') return withoutMarks(said);
  const { text, title, links = [] }: { text?: string; title?: string; links?: readonly object[] } = said;
  // The text of a link replaces its ID, except where the same digits are part of a longer number.
  const words = links.reduce<string>(
    (told, { link_id, link_text = '' }: ChatReplyLink) =>
      told.replace(
        new RegExp(`(?<![\\w,.])${String(link_id).padStart(3, '0')}(?!\\w)`, 'g'),
        () => link_text,
      ),
    [title, text].filter(Boolean).join('\n'),
  );
  const shown = item.type === 'template' ? shownIn(item.val.payload, language) : [];
  return [withoutMarks(words), ...shown].filter(Boolean).join('\n') || '…';
}

/** Signals to the app aren't part of what was said. */
const isSignal = ({ type, val }: ChatReplyItem) =>
  type === 'text' && typeof val === 'string' && val.endsWith('_triggerFCR');

/** Only keeps characters that the PDF's fonts have. */
const printable = (text: string) => text.replaceAll('’', "'").replace(/[^\n\u0020-\u00ff“”–…]/g, '');

/** The conversation as a PDF, in the member's own time: `offset` is in minutes from UTC. */
export function transcriptPdf(
  conversation: readonly ChatReplyItem[],
  { firstName }: DemoMember,
  { language, offset }: { language: Language; offset: number },
): string {
  const momentOf = (sentAt = '') => new Date(Date.parse(sentAt) + (offset || 0) * 60_000);
  const dayOf = (sentAt?: string) => momentOf(sentAt).toISOString().slice(0, 10);
  const timeOf = (sentAt?: string) =>
    momentOf(sentAt)
      .toLocaleTimeString(`${language}-US`, { timeStyle: 'short', timeZone: 'UTC' })
      .replace(/\s/g, ' ');
  const items = conversation.filter(item => !isSignal(item));
  const lines = items.flatMap((item, place) => {
    const day = dayOf(item.sentAt);
    const isNewDay = place === 0 || day !== dayOf(items[place - 1]?.sentAt ?? item.sentAt);
    return [
      ...(isNewDay ? [dayIn(day, language), ''] : []),
      `${timeOf(item.sentAt)}  ${item.from === 'member' ? firstName : ASSISTANT[language]}`,
      ...printable(textOf(item, language)).split('\n'),
      '',
    ];
  });
  return makePdf(company, language, lines).toString('base64');
}
