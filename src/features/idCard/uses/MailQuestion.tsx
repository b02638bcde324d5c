import { AppModal } from '@/components/feedback/AppModal';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { MemberAddress } from '@/services/member/account';
import type { IdCardRecord } from '@/services/member/idCard';
import type { Generation } from '../generation';
import { useMailAddress } from './useMailAddress';

const linesOf = ({ addressLine1, addressLine2, city, state, postalCode = '' }: MemberAddress) => [
  addressLine1,
  addressLine2,
  `${city}, ${state} ${postalCode.slice(0, 5)}`,
];

interface MailQuestionProps {
  card: IdCardRecord;
  addressOf: Generation['addressOf'];
  onSend: (address: MemberAddress) => unknown;
  onClose: () => void;
}

/** Nobody orders a card by a slip of the finger, nor to an old address. */
export function MailQuestion({ card, addressOf, onSend, onClose }: MailQuestionProps) {
  const texts = useTexts('idCard');
  const { cancel } = useTexts('general');
  const { address, state, load } = useMailAddress(card, addressOf);
  const send = { title: texts.digitalMailButton, onPress: () => address && onSend(address) };
  return (
    <AppModal
      isVisible
      title={texts.mailQuestion}
      onDismiss={onClose}
      buttons={[...(address ? [send] : []), { title: cancel, kind: 'outlined', onPress: onClose }]}
    >
      <PageState state={state} message={texts.noAddress} onRetry={load}>
        <AppText>{texts.mailAddress}</AppText>
        {address ? <AppText variant="bodyBold">{linesOf(address).filter(Boolean).join('\n')}</AppText> : null}
      </PageState>
    </AppModal>
  );
}
