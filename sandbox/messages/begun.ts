import type { Asking } from '../answering';
import { openPlan } from '../members/openPlan';
import { type Words, words } from '../words';
import type { Conversation, KeptDraft, Reader } from './letterBox';
import { newId } from './newId';
import { topicOf } from './topics';

const HOUR = 3_600_000;

/** What these members have begun to write. */
export function draftsIn(
  conversations: readonly Conversation[],
  asking: Asking,
  reader: Reader,
): KeptDraft[] {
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
        get subject() {
          return words('Glasses for Ben', 'Lentes para Ben')[reader.language];
        },
        get message() {
          return words('Ben needs new glasses. May we…', 'Ben necesita lentes nuevos. ¿Podemos…')[
            reader.language
          ];
        },
      },
    ];
  const reply = (answered: Conversation, begun: Words) => ({
    ...shared,
    draftid: newId('draft'),
    editdraftmode: 'reply' as const,
    caseid: answered.id,
    topic: answered.topic.name,
    topicid: answered.topic.id,
    get subject() {
      return answered.subject;
    },
    get message() {
      return begun[reader.language];
    },
  });
  const ended = conversations.find(({ isClosed }) => isClosed);
  if (contract?.contractNumber !== 'C1004' || !first || !ended) return [];
  return [
    reply(first, words('Thank you. How long will it', 'Gracias. ¿Cuánto tardará')),
    // Nobody can send this one any more.
    reply(ended, words('And if I change', 'Y si cambio')),
  ];
}
