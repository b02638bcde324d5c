/*
 * Turns the template of a chat reply into plain lines of text. The kind of template decides which
 * fields are read, and the filled ones are joined with commas, so a missing field leaves no gap.
 * Only the claims depend on the language, through their date and the member's share.
 */
import type { ChatTemplatePayload } from '../../src/services/chat/reply';
import type { ChatAmount, ChatPcpRecord } from '../../src/services/chat/templates';
import type { Language } from '../../src/services/member/session';
import { words } from '../words';
import { dollars } from '../writing';
import { dayIn } from './owing';

const YOU_PAY = words('you pay', 'usted paga');

const line = (...parts: readonly (string | undefined)[]) => parts.filter(Boolean).join(', ');

const doctor = ({ providerFullName, specialty, address, PhoneNo }: ChatPcpRecord) =>
  line(providerFullName, specialty, address?.[0]?.addressLine1, address?.[0]?.city, PhoneNo);

const share = (amounts: readonly ChatAmount[] = [], language: Language) => {
  // Part of the key is enough, and the first match wins. Without a match the result is undefined,
  // so the claim's line ends with its status.
  const own = amounts.find(({ key }) => key?.includes('memberResponsibility'));
  return own && `${YOU_PAY[language]} ${dollars(own.value)}`;
};

/** What a template shows in addition to its text, as lines. Forms have nothing worth keeping. */
export function shownIn(payload: ChatTemplatePayload, language: Language): string[] {
  switch (payload.val) {
    case 'buttonTable':
      return Object.entries(payload.metaInfo).map(([name, value]) => `${name}: ${value}`);
    case 'pcpCard':
      return [doctor(payload.metaInfo)];
    case 'changePCP':
      return (payload.metaInfo.data ?? []).map(doctor);
    case 'claims':
      return (payload.metaInfo.data ?? []).map(({ serviceDate, provider, patient, status, amounts }) =>
        line(dayIn(serviceDate, language), provider, patient, status, share(amounts, language)),
      );
    case 'authorizations':
      // An authorization stays one line however many services it has: two of them give "first,
      // second, provider, patient, status".
      return (payload.metaInfo.data ?? []).map(({ provider, patient, status, services = [] }) =>
        line(...services.map(({ desc }) => desc), provider, patient, status),
      );
    case 'paymentHistory':
      return (payload.metaInfo.data ?? []).map(payment =>
        line(
          payment.pymtReceivedDt,
          payment.paymentAmount,
          payment.paymentStatus,
          payment.confirmationNumber,
        ),
      );
    // A new kind of template shows nothing here until it gets a case of its own.
    default:
      return [];
  }
}
