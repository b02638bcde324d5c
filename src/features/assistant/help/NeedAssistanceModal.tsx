import Bot from 'lucide-react-native/icons/bot';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Flag from 'lucide-react-native/icons/flag';
import { AppModal } from '@/components/feedback/AppModal';
import { useIsHere } from '@/components/form/useIsHere';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { NavigationService } from '@/navigation/NavigationService';
import { HelpCard } from './HelpCard';

const REPORTED = {
  capability: 'FEEDBACKLOOP_SUPPORT_BUTTON',
  subCapability: 'FEEDBACKLOOP_SUPPORT_MODAL',
  subSubCapability: 'CLICKED_ON_REPORT',
};

interface NeedAssistanceModalProps {
  onClose: () => void;
  /** Takes a screenshot of the page behind this window, for a report. */
  takePicture?: () => Promise<string>;
  /** Some plans have no assistant, and some accept no reports. */
  enableChatBot?: boolean;
  enableFeedback?: boolean;
}

/** The ways to get help: the assistant, a report, and the support page. */
export default function NeedAssistanceModal(props: NeedAssistanceModalProps) {
  const { onClose, takePicture, enableChatBot = true, enableFeedback = true } = props;
  const texts = useTexts('support');
  const trackPress = useTrackPress();
  const isHere = useIsHere();
  const leaveTo = (open: () => void) => () => {
    onClose();
    open();
  };
  return (
    <AppModal isVisible title={texts.needAssistance} place="bottom" closable onDismiss={onClose}>
      {enableChatBot ? (
        <HelpCard
          icon={Bot}
          description={texts.lumoChatTittle}
          link={texts.lumoChatButton}
          onPress={leaveTo(() => NavigationService.navigate('chatView'))}
        />
      ) : null}
      {enableFeedback ? (
        <HelpCard
          icon={Flag}
          description={texts.feedbackDesc}
          link={texts.feedbackButton}
          onPress={async () => {
            const imageData = (await takePicture?.()) ?? '';
            // The member may have closed this window in the meantime.
            if (!isHere.current) return;
            onClose();
            trackPress(REPORTED);
            NavigationService.navigate('feedbackTool', { screen: 'verifyScreenshot', imageData });
          }}
        />
      ) : null}
      <HelpCard
        icon={CircleQuestionMark}
        description={texts.getHelpDesc}
        link={texts.getHelpButton}
        onPress={leaveTo(() => NavigationService.navigate('SupportScreen'))}
      />
    </AppModal>
  );
}
