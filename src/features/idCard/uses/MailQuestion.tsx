import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppModal } from '@/components/feedback/AppModal';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { addressLines } from '@/member/addressLines';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { MemberAddress } from '@/services/member/account';
import type { IdCardRecord } from '@/services/member/idCard';
import type { Generation } from '../generation';
import { useMailAddress } from './useMailAddress';

interface MailQuestionProps {
  card?: IdCardRecord;
  addressOf: Generation['addressOf'];
  /** An order is being sent, perhaps since before this dialog opened. */
  isSending: boolean;
  onSend: (address: MemberAddress) => unknown;
  onClose: () => void;
}

/** Asks for confirmation and shows the address, so that nobody orders a card by accident or to an old address. */
export function MailQuestion({ card, addressOf, isSending, onSend, onClose }: MailQuestionProps) {
  const texts = useTexts('idCard');
  const { cancel, close } = useTexts('general');
  // Caregivers can't change the member's address.
  const isCaregiver = useSelector(getCaregiverStatus);
  const { address, state, load } = useMailAddress(addressOf, card);
  const send = {
    title: texts.digitalMailButton,
    busy: isSending,
    onPress: () => address && onSend(address),
  };
  // Closing the dialog doesn't cancel an order that is being sent.
  const leave = { title: isSending ? close : cancel, kind: 'outlined', onPress: onClose } as const;
  const changeAddress = () => {
    onClose();
    NavigationService.navigate('myAccount', {
      screen: 'myAccountDetailPages',
      data: { key: 'contactInformation' },
      asked: 'address',
    });
  };
  return (
    <AppModal
      isVisible
      title={texts.mailQuestion}
      onDismiss={onClose}
      buttons={address ? [send, leave] : [leave]}
    >
      <PageState state={state} message={texts.noAddress} onRetry={load}>
        <AppText>{texts.mailAddress}</AppText>
        {address ? <AppText variant="bodyBold">{addressLines(address)}</AppText> : null}
      </PageState>
      {isSending || isCaregiver || state === 'loading' ? null : (
        <AppButton kind="smallLink" title={texts.changeMailAddress} onPress={changeAddress} />
      )}
    </AppModal>
  );
}
