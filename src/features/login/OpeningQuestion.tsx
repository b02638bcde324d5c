import CircleCheck from 'lucide-react-native/icons/circle-check';
import { AppModal } from '@/components/feedback/AppModal';
import { useTexts } from '@/member/texts';

interface OpeningQuestionProps {
  onAnswer: (isWanted: boolean) => void;
}

/** For members whose sign-in took a while, or led to another tab: this may not be the page that they expect. */
export function OpeningQuestion({ onAnswer }: OpeningQuestionProps) {
  const texts = useTexts('login');
  const { cancel } = useTexts('general');
  const close = () => onAnswer(false);
  return (
    <AppModal
      isVisible
      picture={CircleCheck}
      title={texts.signedInHeader}
      message={texts.signedInMessage}
      buttons={[
        { title: texts.openMyPlan, onPress: () => onAnswer(true) },
        { title: cancel, kind: 'outlined', onPress: close },
      ]}
      onDismiss={close}
      // Such a press may only bring the window to the front.
      onPressBeside={() => {}}
    />
  );
}
