import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { useReport } from './useReport';

interface SendReportProps {
  sending: Pick<ReturnType<typeof useReport>, 'state' | 'findOut'>;
  onSend: () => unknown;
}

/** The foot of both forms: how the sending went, and the button. */
export function SendReport({ sending: { state, findOut }, onSend }: SendReportProps) {
  const texts = useTexts('feedback');
  const { tryAgain } = useTexts('general');
  const isUnknown = state === 'unknown';
  return (
    <>
      {state === 'refused' ? <MessageBanner level="error">{texts.notSent}</MessageBanner> : null}
      {isUnknown ? <MessageBanner level="warning">{texts.maybeSent}</MessageBanner> : null}
      <AppText variant="note">{texts.answerComes}</AppText>
      <AppButton
        title={isUnknown ? tryAgain : texts.send}
        busy={state === 'sending'}
        onPress={isUnknown ? findOut : onSend}
      />
    </>
  );
}
