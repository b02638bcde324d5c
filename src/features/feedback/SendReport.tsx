import { useSelector } from 'react-redux';
import type { Press } from '@/components/buttons/usePress';
import { SendingBar } from '@/components/form/SendingBar';
import { AppText } from '@/components/text/AppText';
import { getCaregiverStatus } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import type { useReport } from './useReport';

interface SendReportProps {
  sending: Pick<ReturnType<typeof useReport>, 'state' | 'findOut'>;
  onSend: Press;
  /** For what nobody answers. */
  isUnanswered?: boolean;
}

/** The foot of both forms. */
export function SendReport({ sending: { state, findOut }, onSend, isUnanswered }: SendReportProps) {
  // Messages are between the plan and its member.
  const isCaregiver = useSelector(getCaregiverStatus);
  const { answerComes, send, notSent, maybeSent } = useTexts('feedback');
  const words = { refused: notSent, unknown: maybeSent };
  return (
    <SendingBar title={send} state={state} words={words} onPress={onSend} onFindOut={findOut}>
      {isUnanswered || isCaregiver ? null : <AppText variant="note">{answerComes}</AppText>}
    </SendingBar>
  );
}
