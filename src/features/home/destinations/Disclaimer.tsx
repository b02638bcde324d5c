import LeavingPage from '@/components/outside/LeavingPage';
import { useGoToPage } from '@/links/useGoToPage';
import { fetchEvent } from '@/member/links/medcNavEvents';
import { useTexts } from '@/member/texts';
import { useHomeEvents } from '../useHomeEvents';

/** The logos of the companies to whose websites links lead. */
const PARTNERS = { prime: 'PrimeLogo', ardevo: 'Ardevo', generic: undefined };

export type Partner = keyof typeof PARTNERS;

interface DisclaimerProps {
  link: string;
  partner?: Partner;
  /** The key of the link that was pressed, for logging. */
  navKey?: string;
}

/** A notice before links that leave the app. */
export default function Disclaimer({ link, partner = 'generic', navKey = '' }: DisclaimerProps) {
  const goToPage = useGoToPage();
  const { tell } = useHomeEvents();
  return (
    <LeavingPage
      link={link}
      content={useTexts(partner)}
      logo={PARTNERS[partner]}
      onAnswer={leaves => leaves && tell(fetchEvent(navKey))}
      open={key => goToPage({ on: 'link', key, type: 'externalLink' })}
    />
  );
}
