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
  /** The link's address, or one for each language. */
  link?: string | Readonly<Partial<Record<Language, string>>> | null;
  /** Replaces the general text. */
  content?: DisclaimerTexts;
  /** The name of the other site's logo. */
  logo?: string;
  /** Called with the member's choice. */
  onAnswer?: (leaves: boolean) => void;
  /** Opens the page, if that needs more than its address. */
  open?: (address: string) => void;
}

/** A screen for features that link to other companies' pages: asks before it opens one. */
export default function LeavingPage(props: LeavingPageProps) {
  const { link, content, logo, onAnswer, open = openWebPage } = props;
  const { pop } = useModule();
  const words = useTexts('generic');
  const language = useLanguage();
  const address = typeof link === 'string' ? link : link?.[language] || link?.en;
  if (!address) return <NoAddress />;
  const leave = () => {
    onAnswer?.(true);
    // Going back from the page skips this question.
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
