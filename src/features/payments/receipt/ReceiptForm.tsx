import type { ReactNode } from 'react';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { DualButtons } from '@/components/buttons/DualButtons';
import { AppModal } from '@/components/feedback/AppModal';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PersonField, type PersonFieldProps } from '@/components/form/person/PersonField';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { OrderSource } from '../rules/order';

/** How the receipt form is shown: as a page, or as a dialog over the confirmation. */
export interface ReceiptProps {
  source?: OrderSource;
  isPopover?: boolean;
  onSent: (notification: string) => void;
  onCancel: () => void;
}

interface ReceiptFormProps extends Pick<ReceiptProps, 'isPopover' | 'onCancel'> {
  title: string;
  note: ReactNode;
  input: PersonFieldProps;
  problem?: string;
  sendLabel: string;
  cancelLabel: string;
  onSend: () => Promise<void>;
}

/** Asks for the address or phone number for a receipt. */
export function ReceiptForm(props: ReceiptFormProps) {
  const { title, note, input, problem, sendLabel, cancelLabel, onSend, isPopover, onCancel } = props;
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const isWide = useIsWide();
  const giveUp: AppButtonProps = { title: cancel, label: cancelLabel, kind: 'outlined', onPress: onCancel };
  const send: AppButtonProps = { title: texts.sendReceipt, label: sendLabel, onPress: onSend };
  const field = <PersonField autoFocus {...input} />;
  const notice = problem ? <MessageBanner level="error">{problem}</MessageBanner> : null;
  if (isPopover)
    return (
      <AppModal isVisible title={title} onDismiss={onCancel} buttons={[giveUp, send]}>
        {note}
        {field}
        {notice}
      </AppModal>
    );
  return (
    <>
      <AppHeader text={texts.center} hideMenu />
      <Screen
        bottom={
          <>
            {notice}
            {isWide ? (
              <DualButtons left={giveUp} right={send} />
            ) : (
              <>
                <AppButton {...send} />
                <AppButton {...giveUp} />
              </>
            )}
          </>
        }
      >
        <AppText variant="title">{title}</AppText>
        {note}
        {field}
      </Screen>
    </>
  );
}
