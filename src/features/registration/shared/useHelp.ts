import PhoneCall from 'lucide-react-native/icons/phone-call';
import { showAlert } from '@/components/feedback/showAlert';
import { useCall } from '@/components/outside/useCall';
import type { HeaderAction } from '@/components/page/AppHeader';
import { useTexts } from '@/member/texts';
import { phones } from '@/texts/phones';

/** The help button in all headers before signing in, which shows whom to call. */
export function useHelp(): HeaderAction {
  const texts = useTexts('registration');
  const { cancel, ok } = useTexts('general');
  const call = useCall(ok);
  const open = () =>
    showAlert({
      picture: PhoneCall,
      title: texts.needHelpTitle,
      message: texts.needHelpDesc,
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.callNow, onPress: () => call(phones.memberServices.number) },
      ],
    });
  return { icon: PhoneCall, label: texts.needHelp, onPress: open };
}
