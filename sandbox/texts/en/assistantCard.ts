import type { ChatCardTexts } from '../../../src/texts/assistantCard';

export const chatCard: ChatCardTexts = {
  healthStatement: 'Health statement',
  healthStatementDesc: 'From your conversation with the assistant',
  downloadPermission: 'May we save this file?',
  downloadPermissionMsg: 'You asked for a document. Please let the app store it on your device.',
  askMeLater: 'Ask me later',
  ok: 'OK',
};
