import { useModule } from '@/framework/module/useModule';
import { NavigationService } from '@/navigation/NavigationService';
import type { Language } from '@/services/member/session';
import { useTexts } from '@/session/texts';
import { useLanguage } from '@/session/useLanguage';
import { AppHeader } from './AppHeader';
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
