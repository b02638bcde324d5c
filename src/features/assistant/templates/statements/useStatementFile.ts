/*
 * Asks the assistant for the bytes of one statement and deals with whatever comes back. The
 * returned function builds the request from the kind of statement and the guid and passes it to
 * ask, which hands a successful answer to read. A PDF goes on to the download; a text, an
 * unexpected answer or a failed request ends as a message in the chat.
 */
import { useStore } from 'react-redux';
import { useDownload } from '@/components/files/useDownload';
import type { DirectReply } from '@/services/chat/reply';
import { useOutcome } from '@/slices/useOutcome';
import { useChatText } from '../../conversation/chatTexts';
import { listed } from '../../conversation/listed';
import { chatRequest } from '../../conversation/request';
import { useChat } from '../../conversation/useChat';
import { chatBot } from '../../state';

/** The request to the assistant for each kind of document. */
const KINDS: Readonly<Record<string, { message: string; type: string }>> = {
  monthlyHealthStatement: { message: 'MonthlyStmtPDF', type: 'monthly' },
};

/** Loads a statement and saves it. If there is none, shows the assistant's explanation. */
export function useStatementFile(statementType = '') {
  const store = useStore<object>();
  const download = useDownload();
  const text = useChatText();
  const { postSelectionErrorMessage } = useChat();

  const read = (answer: DirectReply | null) => {
    // Only the first item of the answer counts.
    const [item] = listed(answer?.data);
    if (item?.type === 'template' && item.val?.payload?.val === 'healthStatement_PDFByteStream') {
      const base64 = item.val.payload.metaInfo?.data?.byteStream;
      if (base64) return download({ base64, title: statementType, extension: 'pdf' });
    }
    // The val of a text item is either a string or an object with a text. An empty text also gives
    // way to the general error, because the next line uses || and not ??.
    const said = item?.type === 'text' ? item.val : undefined;
    postSelectionErrorMessage((typeof said === 'string' ? said : said?.text) || text('chatError'));
  };
  const ask = useOutcome(chatBot.actions.chatStatementBytesRequest, {
    succeeded: read,
    failed: () => postSelectionErrorMessage(text('chatError')),
  });
  return async (guid?: string) => {
    const { message, type } = KINDS[statementType] ?? { message: '', type: '' };
    return ask(await chatRequest(store, { message, UiCustomData: { guid, type } }));
  };
}
