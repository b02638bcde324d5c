import { ThirdPartyDisclaimer } from '@/components/outside/ThirdPartyDisclaimer';
import { AppHeader } from '@/components/page/AppHeader';
import { useGoToPage } from '@/links/useGoToPage';
import { fetchEvent } from '@/member/medcNavEvents';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { useHomeEvents } from '../useHomeEvents';

/** Whose site a link leads to, with the drawing that stands for them. */
const PARTNERS = { prime: 'PrimeLogo', ardevo: 'Ardevo', generic: undefined };

export type Partner = keyof typeof PARTNERS;

interface DisclaimerProps {
  link: string;
  partner?: Partner;
  /** The key of what was pressed, for the statistics. */
  navKey?: string;
}

/** Stands before links that leave the app. */
export default function Disclaimer({ link, partner = 'generic', navKey = '' }: DisclaimerProps) {
  const { pop } = useModule();
  const goToPage = useGoToPage();
  const { tell } = useHomeEvents();
  const content = useTexts(partner);
  const accept = () => {
    tell(fetchEvent(navKey));
    goToPage({ on: 'link', key: link, type: 'externalLink' });
  };
  return (
    <>
      <AppHeader text="" />
      <ThirdPartyDisclaimer
        content={content}
        logo={PARTNERS[partner]}
        onAccept={accept}
        onDecline={() => pop()}
      />
    </>
  );
}
