import CircleAlert from 'lucide-react-native/icons/circle-alert';
import Clock from 'lucide-react-native/icons/clock';
import KeyRound from 'lucide-react-native/icons/key-round';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import { AppModal } from '@/components/feedback/AppModal';
import { PhoneText } from '@/components/outside/PhoneText';
import { useTexts } from '@/member/texts';
import type { SignInFailure } from '@/native/signIn/SignInError';
import type { LoginTexts } from '@/texts/login';
import type { Drawing } from '@/themes/drawings';

/**
 * `passwordNeeded`: the sign-in stored on the device has expired. `biometricsChanged`: faces or fingerprints on the
 * phone have changed since it was stored. `waiting`: the sign-in continues automatically when the connection is back.
 */
export type LoginError =
  Exclude<SignInFailure, 'closed' | 'dismissed'> | 'passwordNeeded' | 'biometricsChanged' | 'waiting';

interface Content {
  icon: Drawing;
  title: keyof LoginTexts;
  description: keyof LoginTexts;
  /** Shows whom to call if the problem persists. */
  offersCall?: boolean;
}

const CONTENTS: Record<LoginError, Content> = {
  offline: {
    icon: WifiOff,
    title: 'NoOrLowNetworkHeader',
    description: 'NoOrLowNetworkMessage',
    offersCall: true,
  },
  waiting: {
    icon: WifiOff,
    title: 'NoOrLowNetworkHeader',
    description: 'signInWaitsMessage',
    offersCall: true,
  },
  late: { icon: Clock, title: 'signInLateHeader', description: 'signInLateMessage', offersCall: true },
  refused: {
    icon: CircleAlert,
    title: 'signInFailedHeader',
    description: 'signInFailedMessage',
    offersCall: true,
  },
  passwordNeeded: { icon: KeyRound, title: 'passwordNeededHeader', description: 'passwordNeededMessage' },
  biometricsChanged: {
    icon: KeyRound,
    title: 'passwordNeededHeader',
    description: 'biometricsChangedMessage',
  },
};

interface LoginErrorModalProps {
  error: LoginError;
  onClose: () => void;
}

/** Explains why the sign-in failed, and what to do now. */
export function LoginErrorModal({ error, onClose }: LoginErrorModalProps) {
  const texts = useTexts('login');
  const { cancel } = useTexts('general');
  const { icon, title, description, offersCall } = CONTENTS[error];
  return (
    <AppModal
      isVisible
      picture={icon}
      title={texts[title]}
      message={texts[description]}
      buttons={[{ title: error === 'waiting' ? cancel : texts.NoOrLowNetworkOK || 'OK', onPress: onClose }]}
      onDismiss={onClose}
    >
      {offersCall ? <PhoneText>{texts.callMessage}</PhoneText> : null}
    </AppModal>
  );
}
