import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';

/** Says who deducts the premium, with a link to them. */
export function usePensionNotice() {
  const texts = useTexts('payments');
  const { cancel } = useTexts('general');
  const { navigate } = useModule<typeof layouts.legacy>();
  return () =>
    showAlert({
      title: texts.autopay,
      message: texts.automaticDeduction,
      buttons: [
        { title: cancel, cancels: true },
        {
          title: texts.contact,
          onPress: () => navigate('Disclaimer', { Data: { navLink: texts.pensionPremiumsLink } }),
        },
      ],
      dismissable: false,
    });
}
