import { useSelector } from 'react-redux';
import type { Press } from '@/components/buttons/usePress';
import { SendingBar } from '@/components/form/SendingBar';
import { AppText } from '@/components/text/AppText';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import type { useReport } from './useReport';

interface SendReportProps {
  sending: Pick<ReturnType<typeof useReport>, 'state' | 'findOut'>;
  onSend: Press;
  /** Of its picture: how much is on its way. */
  progress?: number;
  /** For what nobody answers. */
  isUnanswered?: boolean;
}

/** The foot of both forms. */
export function SendReport({ sending: { state, findOut }, onSend, progress, isUnanswered }: SendReportProps) {
  // Messages are between the plan and its member.
  const isCaregiver = useSelector(getCaregiverStatus);
  const { answerComes, send, notSent, maybeSent } = useTexts('feedback');
  const words = { refused: notSent, unknown: maybeSent };
  return (
    <SendingBar
      title={send}
      state={state}
      progress={progress}
      words={words}
      onPress={onSend}
      onFindOut={findOut}
    >
      {isUnanswered || isCaregiver ? null : <AppText variant="note">{answerComes}</AppText>}
    </SendingBar>
  );
}
