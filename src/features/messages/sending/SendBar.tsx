import type { Press } from '@/components/buttons/usePress';
import { SendingBar } from '@/components/form/SendingBar';
import type { SendingState } from '@/components/form/useSending';
import { useTexts } from '@/member/texts';

interface SendBarProps {
  state: SendingState;
  onSend: Press;
  /** Called if no answer arrived and the member wants to check the outcome. */
  onFindOut: Press;
}

/** The button that sends a letter. After a failure, it says why the letter is still here. */
export function SendBar({ state, onSend, onFindOut }: SendBarProps) {
  const { send, notSent, sendingUnknown } = useTexts('messageCenter');
  const words = { refused: notSent, unknown: sendingUnknown };
  return <SendingBar title={send} state={state} words={words} onPress={onSend} onFindOut={onFindOut} />;
}
