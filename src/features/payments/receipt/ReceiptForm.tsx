import type { ReactNode } from 'react';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { DualButtons } from '@/components/buttons/DualButtons';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppInput, type AppInputProps } from '@/components/form/AppInput';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';

interface ReceiptFormProps {
  title: string;
  note: ReactNode;
  input: AppInputProps;
  problem?: string;
  sendLabel: string;
  cancelLabel: string;
  onSend: () => Promise<void>;
}

/** Where a receipt goes. */
export function ReceiptForm(props: ReceiptFormProps) {
  const { title, note, input, problem, sendLabel, cancelLabel, onSend } = props;
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const { pop } = useModule();
  const isWide = useIsWide();
  const giveUp: AppButtonProps = {
    title: cancel,
    label: cancelLabel,
    kind: 'outlined',
    onPress: () => pop(),
  };
  const send: AppButtonProps = { title: texts.sendReceipt, label: sendLabel, onPress: onSend };
  return (
    <>
      <AppHeader text={texts.center} hideMenu />
      <Screen
        bottom={
          <>
            {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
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
        <AppInput autoFocus autoCorrect={false} autoCapitalize="none" {...input} />
      </Screen>
    </>
  );
}
