import type { Press } from '@/components/buttons/usePress';
import { SendingBar } from '@/components/form/SendingBar';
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
  const { send, notSent, sendingUnknown } = useTexts('messageCenter');
  const words = { refused: notSent, unknown: sendingUnknown };
  return <SendingBar title={send} state={state} words={words} onPress={onSend} onFindOut={onFindOut} />;
}
