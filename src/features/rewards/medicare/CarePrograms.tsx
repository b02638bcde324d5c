/*
 * Shows two cards and a closing link, with all wording and web addresses taken from the rewards
 * texts. The first card leads to a page within the app and appears only for members who may
 * arrange something themselves. The second lists the conditions and opens a web page directly,
 * while the closing link goes through the useLeaveApp hook.
 */
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import Sun from 'lucide-react-native/icons/sun';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { ActionCard } from '@/components/cards/ActionCard';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useGoToPage } from '@/links/useGoToPage';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';

/** Programmes for members with a health condition. */
export default function CarePrograms() {
  const texts = useTexts('rewards');
  const goToPage = useGoToPage();
  // Inverted once here, so that a member who may only look gets no link to careManagement.
  const mayArrange = !useSelector(mayOnlyLook);
  // The hook returns both the function that starts leaving and an element, terms, which must be
  // rendered for the hook to show anything. It stands beside the Screen, not within its content.
  const { leave, terms } = useLeaveApp(openWebPage);
  // Empty texts are filtered out below, so fewer than five conditions leave no bare bullets. Each
  // text is also its row's key, so the texts must differ.
  const conditions = [texts.bullet1, texts.bullet2, texts.bullet3, texts.bullet4, texts.bullet5];
  return (
    <>
      <AppHeader text={texts.cardTitle} />
      <Screen>
        <AppText variant="title">{texts.headerTitle}</AppText>
        <AppText>{texts.headerBody}</AppText>
        {mayArrange ? (
          <ActionCard
            icon={Sun}
            title={texts.bodyTitle}
            text={texts.bodyContentPt1}
            links={[{ title: texts.bodyContentPt2, onPress: () => goToPage({ on: 'careManagement' }) }]}
          />
        ) : null}
        <ActionCard
          icon={HeartHandshake}
          title={texts.cardTitle}
          text={texts.cardSubTitle}
          links={[{ title: texts.buttonTitle, onPress: () => openWebPage(texts.rewardsLinkout) }]}
        >
          {conditions.filter(Boolean).map(condition => (
            <AppText key={condition}>• {condition}</AppText>
          ))}
        </ActionCard>
        <AppButton kind="link" title={texts.footerLinkoutText} onPress={() => leave(texts.programsLinkout)} />
      </Screen>
      {terms}
    </>
  );
}
