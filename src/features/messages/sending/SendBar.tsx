import { AppButton } from '@/components/buttons/AppButton';
import type { Press } from '@/components/buttons/usePress';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import type { SendingState } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';

interface SendBarProps {
  state: SendingState;
  onSend: Press;
  /** After no answer came. */
  onFindOut: Press;
}

/** Sends a letter, and says why it is still here. */
export function SendBar({ state, onSend, onFindOut }: SendBarProps) {
  const texts = useTexts('messageCenter');
  const { tryAgain } = useTexts('general');
  if (state === 'unknown')
    return (
      <>
        <MessageBanner level="warning">{texts.sendingUnknown}</MessageBanner>
        <AppButton title={tryAgain} onPress={onFindOut} />
      </>
    );
  return (
    <>
      {state === 'refused' ? <MessageBanner level="error">{texts.notSent}</MessageBanner> : null}
      <AppButton title={texts.send} onPress={onSend} busy={state === 'sending'} />
    </>
  );
}
