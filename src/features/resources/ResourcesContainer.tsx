/*
 * Lists a phone text, a number of web pages and the caregiver's registration on one screen.
 * `pages` pairs each title with an icon and an address, and a press hands that address as
 * `responseURL` to the page that displays it. The row for caregivers is written separately because
 * it opens a page of the app and has no address.
 */
import Accessibility from 'lucide-react-native/icons/accessibility';
import BookOpen from 'lucide-react-native/icons/book-open';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Globe from 'lucide-react-native/icons/globe';
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import Lock from 'lucide-react-native/icons/lock';
import Monitor from 'lucide-react-native/icons/monitor';
import Search from 'lucide-react-native/icons/search';
import UserRound from 'lucide-react-native/icons/user-round';
import { LinkRow } from '@/components/buttons/LinkRow';
import { Card, RowCard } from '@/components/cards/Card';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { appVersion } from '@/native/device/device';
import { NavigationService } from '@/navigation/NavigationService';
import { urlConfig } from '@/services/urlConfig';
import { fill } from '@/texts/fill';
import { brand } from '@/themes/brand';

/**
 * The brand's name without spaces and in small letters: 'Blue River Plan' would give
 * 'blueriverplan.com'. This is only the title of a row. The address it opens comes from
 * `urlConfig`, so a change here doesn't lead anywhere else.
 */
const website = `${brand.name.replaceAll(' ', '').toLowerCase()}.com`;

/** Phone numbers and information for everybody, whether signed in or not. */
export default function ResourcesContainer() {
  const texts = useTexts('login');
  const language = useLanguage();
  // Built during render, since titles and most addresses depend on the language. The last two
  // entries have one address for all languages, so they aren't looked up by `language`. Each
  // address is also the key of its row, so two entries must not share one.
  const pages = [
    { title: texts.terms, icon: BookOpen, address: urlConfig.termsOfUseURL[language] },
    { title: texts.accessibility, icon: Accessibility, address: urlConfig.webAccessibilityURL[language] },
    { title: texts.nonDisc, icon: UserRound, address: urlConfig.ndnoticeURL[language] },
    { title: texts.privacy, icon: Lock, address: urlConfig.internetStatementURL[language] },
    { title: texts.findCare, icon: Search, address: urlConfig.browseDoctorsURL[language] },
    { title: texts.support, icon: CircleQuestionMark, address: urlConfig.supportURL[language] },
    { title: website, icon: Monitor, address: urlConfig.calveraVaskaURL },
    // For people who don't speak the language of this page.
    { title: 'Speak Another Language?', icon: Globe, address: urlConfig.anotherLanguageURL },
  ];
  return (
    <>
      <AppHeader text={texts.helpAndResources} />
      <Screen>
        <Card>
          <AppText variant="bodyBold">{texts.needHelpPhone}</AppText>
          <PhoneText>{texts.callMessage}</PhoneText>
        </Card>
        <RowCard>
          {pages.map(({ title, icon, address }) => (
            <LinkRow
              key={address}
              title={title}
              icon={icon}
              onPress={() => NavigationService.navigate('WebViewPageWithOutTabBar', { responseURL: address })}
            />
          ))}
          <LinkRow
            title={texts.caregiverAccount}
            icon={HeartHandshake}
            onPress={() => NavigationService.navigate('delegateRegistration')}
          />
        </RowCard>
        <AppText variant="note" centered>
          {fill(texts.version, { version: appVersion })}
        </AppText>
      </Screen>
    </>
  );
}
