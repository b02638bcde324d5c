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
  /** How much of the screenshot has been uploaded. */
  progress?: number;
  /** For reports that get no reply. */
  isUnanswered?: boolean;
}

/** The bottom of both forms. */
export function SendReport({ sending: { state, findOut }, onSend, progress, isUnanswered }: SendReportProps) {
  // Caregivers don't see the member's messages, so they aren't told that a reply will come there.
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
