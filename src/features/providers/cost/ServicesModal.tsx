import { Dialog } from '@/components/feedback/Dialog';
import { useLogo } from '@/components/page/BrandMark';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';

/** Lists the services that the plan limits, with a link to how much is left of each. */
export function ServicesModal({ onClose }: { onClose: () => void }) {
  const texts = useTexts('providerSearch');
  const seeBenefits = () => {
    onClose();
    NavigationService.navigate('benefits');
  };
  return (
    <Dialog
      picture={useLogo()}
      title={texts.limitedServices}
      message={texts.limitedServicesText}
      closable
      onDismiss={onClose}
      buttons={[{ title: texts.seeBenefits, onPress: seeBenefits }]}
    />
  );
}
