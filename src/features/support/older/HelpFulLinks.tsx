import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { urlConfig } from '@/services/urlConfig';

/** Pages of the plan that answer common questions. */
export default function HelpFulLinks() {
  const { helpfulLinks } = useTexts('support');
  const texts = useTexts('login');
  const pages = [
    { title: texts.support, address: urlConfig.supportURL },
    { title: texts.findCare, address: urlConfig.browseDoctorsURL },
    { title: texts.accessibility, address: urlConfig.webAccessibilityURL },
    { title: texts.privacy, address: urlConfig.internetStatementURL },
    { title: texts.terms, address: urlConfig.termsOfUseURL },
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
