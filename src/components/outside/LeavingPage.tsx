import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { Language } from '@/services/member/session';
import { AppHeader } from '../page/AppHeader';
import { ThirdPartyDisclaimer } from './ThirdPartyDisclaimer';

interface LeavingPageProps {
  /** Where the link leads, perhaps to another page for each language. */
  link: string | Readonly<Partial<Record<Language, string>>>;
}

/** A screen for features with links to somebody else's pages: asks before it opens one. */
export default function LeavingPage({ link }: LeavingPageProps) {
  const { pop } = useModule();
  const content = useTexts('generic');
  const language = useLanguage();
  const address = typeof link === 'string' ? link : link[language] || link.en;
  const leave = () => {
    // The way back from the page leads past this question.
    pop();
    NavigationService.open('webView', { responseURL: address });
  };
  return (
    <>
      <AppHeader text="" />
      <ThirdPartyDisclaimer content={content} onAccept={leave} onDecline={() => pop()} />
    </>
  );
}
