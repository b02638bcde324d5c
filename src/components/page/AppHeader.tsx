import { NavigationRouteContext } from '@react-navigation/native';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Menu from 'lucide-react-native/icons/menu';
import { type PropsWithChildren, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getLanguageContent, useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { HelpContext } from '@/navigation/HelpContext';
import { SideMenuContext } from '@/navigation/SideMenuContext';
import type { AppNavigationTexts } from '@/texts/appNavigation';
import { brand } from '@/themes/brand';
import type { Drawing } from '@/themes/drawings';
import { touchSize } from '@/themes/metrics';
import { IconButton } from '../buttons/IconButton';
import type { Press } from '../buttons/usePress';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { RecordingMark } from '../text/RecordingMark';
import { useLogo } from './BrandMark';
import { BackButton, HeaderBar } from './HeaderBar';
import { titleFromRoute } from './titleFromRoute';

/**
 * `title` is the app's usual name for the page, unless the route has a better one. Use `text` for what only
 * this page knows, such as a doctor's name.
 */
type Title = { title: keyof AppNavigationTexts; text?: never } | { text: string; title?: never };

export interface HeaderAction {
  icon: Drawing;
  label: string;
  onPress: Press;
}

interface HeaderOptions {
  /** Replaces going back one screen. */
  onBack?: Press;
  hideBack?: boolean;
  hideMenu?: boolean;
  /** Replaces the menu with the page's one action, such as saving it. */
  action?: HeaderAction;
}

/** The top of a page. Each screen draws its own, above its `Screen`. */
export function AppHeader({ title, text, onBack, hideBack, hideMenu, action }: Title & HeaderOptions) {
  const texts = useSelector(getLanguageContent);
  const language = useLanguage();
  const route = { ...useContext(NavigationRouteContext)?.params };
  const name = title ? (titleFromRoute(route, texts, language) ?? texts.appNavigation[title]) : text;
  return (
    <HeaderBar
      start={hideBack ? null : <BackButton onPress={onBack} />}
      end={action ? <IconButton size={22} {...action} /> : <MenuButton isHidden={hideMenu} />}
    >
      {name ? (
        <RecordingMark as={title && name === texts.appNavigation[title] ? 'shown' : 'masked'}>
          <AppText variant="header" centered>
            {name}
          </AppText>
        </RecordingMark>
      ) : null}
    </HeaderBar>
  );
}

/**
 * The top of the home. There is nothing to go back to, so the logo takes the place of the back button. Its
 * children are drawn before the menu.
 */
export function HomeHeader({ children }: PropsWithChildren) {
  return (
    <HeaderBar
      start={
        <View accessible role="img" aria-label={brand.name} style={styles.mark}>
          <Icon of={useLogo()} size={24} />
        </View>
      }
      end={
        <>
          {children}
          <MenuButton />
        </>
      }
    />
  );
}

/** The menu includes help. Where it is hidden, this button still reports a problem with the page. */
function MenuButton({ isHidden = false }) {
  const { menu } = useTexts('general');
  const { needAssistance } = useTexts('support');
  const openMenu = useContext(SideMenuContext);
  const openHelp = useContext(HelpContext);
  if (isHidden)
    return openHelp ? (
      <IconButton icon={CircleQuestionMark} size={22} label={needAssistance} onPress={openHelp} />
    ) : null;
  return openMenu ? <IconButton icon={Menu} size={22} label={menu} onPress={openMenu} /> : null;
}

const styles = StyleSheet.create({
  mark: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
