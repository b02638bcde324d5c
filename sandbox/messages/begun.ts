/*
 * Builds the unfinished drafts that a letter box starts with. letterBoxOf calls draftsIn while it
 * first creates the box, so the conversations passed in are already complete. The open plan's
 * contract number decides what comes back: C1001 gets a new letter, C1004 gets replies to given
 * conversations, and other plans get an empty list.
 */
import type { Asking } from '../answering';
import { languageOf, openPlan } from '../members/openPlan';
import type { Conversation, KeptDraft } from './letterBox';
import { newId } from './newId';
import { topicOf } from './topics';

const HOUR = 3_600_000;

/** The drafts that these members have when the sandbox starts. */
export function draftsIn(conversations: readonly Conversation[], asking: Asking): KeptDraft[] {
  const isSpanish = languageOf(asking) === 'es';
  const shared = {
    draftid: newId('draft'),
    time: Date.now() - 5 * HOUR,
    status: 'open',
    attachmentsdata: [],
  };
  const { contract } = openPlan(asking) ?? {};
  const [first] = conversations;
  if (contract?.contractNumber === 'C1001')
    return [
      {
        ...shared,
        editdraftmode: 'compose',
        topic: topicOf('benefits').gnInkeTskTypeName,
        topicid: topicOf('benefits').gnInkeBusinessId,
        plantype: contract.planName,
        memberfirstname: 'Ben',
        memberlastname: 'Sample',
        subject: isSpanish ? 'Lentes para Ben' : 'Glasses for Ben',
        message: isSpanish ? 'Ben necesita lentes nuevos. ¿Podemos…' : 'Ben needs new glasses. May we…',
      },
    ];
  // The subject is read here once, so a draft keeps the language of its creation, while the demo
  // letters follow the member's choice. The new draftid replaces the shared one, as otherwise both
  // replies would have the same ID.
  const reply = ({ id, topic, subject }: Conversation, message: string) => ({
    ...shared,
    draftid: newId('draft'),
    editdraftmode: 'reply' as const,
    caseid: id,
    topic: topic.name,
    topicid: topic.id,
    subject,
    message,
  });
  const ended = conversations.find(({ isClosed }) => isClosed);
  if (contract?.contractNumber !== 'C1004' || !first || !ended) return [];
  return [
    reply(first, isSpanish ? 'Gracias. ¿Cuánto tardará' : 'Thank you. How long will it'),
    // This draft can't be sent any more.
    reply(ended, isSpanish ? 'Y si cambio' : 'And if I change'),
  ];
}
