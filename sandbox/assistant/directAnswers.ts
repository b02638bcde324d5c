import type { ChatConversationRequest } from '../../src/services/chat/assistant';
import type { DirectReply } from '../../src/services/chat/reply';
import type { Asking } from '../answering';
import { languageIn } from '../care/asking';
import { providerOf } from '../care/providers';
import { statementPdf } from '../documents/healthStatements';
import { words } from '../words';
import { moreDetailsOf } from './chatPhysician';

const UNKNOWN = words('We know no more about this doctor.', 'No sabemos más de este médico.');
const GONE = words('This statement is gone.', 'Este resumen de salud ya no existe.');

const template = <Payload extends { val: string; metaInfo: unknown }>(payload: Payload) => ({
  type: 'template' as const,
  val: { payload: { template_type: 'invokeDialogBox' as const, ...payload } },
});

/** What "more details" on a doctor's card shows. */
export function moreAbout({ UiCustomData, language: code }: ChatConversationRequest): DirectReply {
  const language = languageIn(code);
  const { providerKey } = (UiCustomData ?? {}) as { providerKey?: string };
  const provider = providerOf(providerKey);
  if (!provider) return { data: [{ type: 'text', val: UNKNOWN[language] }] };
  const metaInfo = moreDetailsOf(provider, language);
  return { data: [template({ val: 'changePCPMoreDetails' as const, metaInfo })] };
}

export function statementOf(
  asking: Asking,
  { UiCustomData, language }: ChatConversationRequest,
): DirectReply {
  const { guid = '' } = (UiCustomData ?? {}) as { guid?: string };
  const pdf = statementPdf(asking, guid);
  if (!pdf) return { data: [{ type: 'text', val: GONE[languageIn(language)] }] };
  const metaInfo = { data: { byteStream: pdf.toString('base64') } };
  return { data: [template({ val: 'healthStatement_PDFByteStream' as const, metaInfo })] };
}
