import { useSelector } from 'react-redux';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { getMedicareStatus } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { LinkLine } from './LinkLine';

/** Links to the plan's pages about medicines, which are run by partners. */
export function PharmacyHelp() {
  const texts = useTexts('pharmacy');
  const hasMedicare = useSelector(getMedicareStatus);
  const { navigate } = useModule<CareScreens>();
  const report = useFindCareEvent();
  const link = hasMedicare ? texts.pharmacyResourcesLinkOrv : texts.pharmacyResourcesLink;
  const open = () => {
    sendEvent('modal_view', { modal_name: 'pharmacy resources', modal_location: 'triage pharmacy' });
    report('Pharmacy', 'PHARMACY_RESOURCES');
    navigate('Disclaimer', { link });
  };
  return link ? (
    <LinkLine link={texts.pharmacyResources} onPress={open}>
      {texts.pharmacyResourcesText}
    </LinkLine>
  ) : null;
}
