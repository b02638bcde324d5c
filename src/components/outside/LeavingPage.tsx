import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import type { Language } from '@/services/member/session';
import type { DisclaimerTexts } from '@/texts/disclaimers';
import { AppHeader } from '../page/AppHeader';
import { NoAddress } from './NoAddress';
import { openWebPage } from './openWebPage';
import { ThirdPartyDisclaimer } from './ThirdPartyDisclaimer';

interface LeavingPageProps {
  /** Where the link leads, perhaps to another page for each language. */
  link?: string | Readonly<Partial<Record<Language, string>>> | null;
  /** Instead of the words that fit every link. */
  content?: DisclaimerTexts;
  /** Whose page it is: the name of a drawing. */
  logo?: string;
  /** Told what the member chose. */
  onAnswer?: (leaves: boolean) => void;
  /** Opens the page where that takes more than its address. */
  open?: (address: string) => void;
}

/** A screen for features with links to somebody else's pages: asks before it opens one. */
export default function LeavingPage(props: LeavingPageProps) {
  const { link, content, logo, onAnswer, open = openWebPage } = props;
  const { pop } = useModule();
  const words = useTexts('generic');
  const language = useLanguage();
  const address = typeof link === 'string' ? link : link?.[language] || link?.en;
  if (!address) return <NoAddress />;
  const leave = () => {
    onAnswer?.(true);
    // The way back from the page leads past this question.
    pop();
    open(address);
  };
  const stay = () => {
    onAnswer?.(false);
    pop();
  };
  return (
    <>
      <AppHeader text="" />
      <ThirdPartyDisclaimer content={content ?? words} logo={logo} onAccept={leave} onDecline={stay} />
    </>
  );
}
