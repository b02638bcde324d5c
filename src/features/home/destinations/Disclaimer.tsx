import { AppHeader } from '@/components/AppHeader';
import { ThirdPartyDisclaimer } from '@/components/ThirdPartyDisclaimer';
import { useModule } from '@/framework/module/useModule';
import { useTexts } from '@/session/texts';
import { useGoToPage } from '../callToAction/useGoToPage';

/** Whose site a link leads to, with the drawing that stands for them. */
const PARTNERS = { prime: 'prescriptionIcon', ardevo: 'Ardevo', generic: undefined };

export type Partner = keyof typeof PARTNERS;

interface DisclaimerProps {
  link: string;
  partner?: Partner;
}

/** Stands before links that leave the app. */
export default function Disclaimer({ link, partner = 'generic' }: DisclaimerProps) {
  const { pop } = useModule();
  const goToPage = useGoToPage();
  const content = useTexts(partner);
  return (
    <>
      <AppHeader text="" />
      <ThirdPartyDisclaimer
        content={content}
        logo={PARTNERS[partner]}
        onAccept={() => goToPage({ on: 'link', key: link, type: 'externalLink' })}
        onDecline={() => pop()}
      />
    </>
  );
}
