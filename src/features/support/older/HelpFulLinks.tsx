import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { urlConfig } from '@/services/urlConfig';

/** Links to the plan's pages with answers to common questions. */
export default function HelpFulLinks() {
  const { helpfulLinks } = useTexts('support');
  const texts = useTexts('login');
  const language = useLanguage();
  const pages = [
    { title: texts.support, address: urlConfig.supportURL[language] },
    { title: texts.findCare, address: urlConfig.browseDoctorsURL[language] },
    { title: texts.accessibility, address: urlConfig.webAccessibilityURL[language] },
    { title: texts.privacy, address: urlConfig.internetStatementURL[language] },
    { title: texts.terms, address: urlConfig.termsOfUseURL[language] },
  ];
  return (
    <>
      <AppHeader text={helpfulLinks} hideMenu />
      <Screen>
        <RowCard>
          {pages.map(({ title, address }) => (
            <LinkRow key={address} title={title} onPress={() => openWebPage(address)} />
          ))}
        </RowCard>
      </Screen>
    </>
  );
}
