import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useWords } from '@/components/text/useWords';
import { useTexts } from '@/member/texts';
import { OfficeCall } from '../visit/OfficeCall';
import type { VisitFacts } from '../visit/useVisit';
import type { Questionnaire } from './useQuestionnaire';

interface AskOnProps {
  visit: VisitFacts;
  questionnaire: Questionnaire;
  onPress: () => unknown;
}

/** Continues to the office's next questions. If these fail to load, shows its phone number. */
export function AskOn({ visit, questionnaire: { state }, onPress }: AskOnProps) {
  const { questionsFailed } = useTexts('appointmentScheduling');
  const { goOn } = useWords();
  return (
    <>
      {state === 'failed' ? <MessageBanner level="error">{questionsFailed}</MessageBanner> : null}
      <AppButton title={goOn} busy={state === 'asking'} onPress={onPress} />
      {state === 'failed' ? <OfficeCall visit={visit} /> : null}
    </>
  );
}
