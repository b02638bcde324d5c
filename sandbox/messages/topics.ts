/*
 * Builds the message topics once from a table of names and offers them as a list and by short
 * name.
 */
import type { MessageTopic } from '../../src/services/member/compose';

const REASON = 'MWS9';

/** The topics for messages. The app recognises some of these names. */
const NAMES = {
  claim: 'Claim Status',
  benefits: 'Benefits and Coverage',
  billing: 'Billing and Payments',
  card: 'ID Card',
  address: 'Change of Address',
  tax: 'Request My 1095-B Tax Form',
  general: 'General Question',
};

export type TopicName = keyof typeof NAMES;

/**
 * The ids follow the order of the table, from TP1 for claim to TP7 for general, so a new name
 * belongs at the end.
 */
const topicEntries = Object.entries(NAMES).map(([name, gnInkeTskTypeName], index): [string, MessageTopic] => [
  name,
  { gnInkeBusinessId: `TP${index + 1}`, gnInkeTskTypeName, reasonCd: REASON },
]);

const byName = new Map(topicEntries);

export const topics = topicEntries.map(([, topic]) => topic);
export const topicOf = (name: TopicName) => byName.get(name) as MessageTopic;
