import type { Press } from '@/components/buttons/usePress';
import { SendingBar } from '@/components/form/SendingBar';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { useReport } from './useReport';

interface SendReportProps {
  sending: Pick<ReturnType<typeof useReport>, 'state' | 'findOut'>;
  onSend: Press;
}

/** The foot of both forms. */
export function SendReport({ sending: { state, findOut }, onSend }: SendReportProps) {
  const { answerComes, send, notSent, maybeSent } = useTexts('feedback');
  const words = { refused: notSent, unknown: maybeSent };
  return (
    <SendingBar title={send} state={state} words={words} onPress={onSend} onFindOut={findOut}>
      <AppText variant="note">{answerComes}</AppText>
    </SendingBar>
  );
}
