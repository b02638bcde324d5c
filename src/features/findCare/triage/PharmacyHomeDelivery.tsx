import { useSelector } from 'react-redux';
import { getMedicareStatus } from '@/member/plan/memberFlags';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { PharmacyLinks } from './PharmacyLinks';

/** Links to pharmacies that deliver medicines by mail. */
export default function PharmacyHomeDelivery() {
  const texts = useTexts('pharmacy');
  const hasMedicare = useSelector(getMedicareStatus);
  // Otherwise, helpers could order something on the partner's pages.
  const isLooking = useSelector(mayOnlyLook);
  return (
    <PharmacyLinks
      title={texts.homeDeliveryTitle}
      text={texts.byMailOrSpecial}
      page="PHARMACY_HOME_DELIVERY"
      start={isLooking ? { state: 'refused' } : undefined}
      links={[
        {
          title: texts.homeDeliveryStart,
          event: 'HOME_DELIVERY',
          address: hasMedicare ? texts.homeDeliveryLinkOrv : texts.homeDeliveryLink,
        },
      ]}
      note={texts.homeDeliveryNote}
    />
  );
}
