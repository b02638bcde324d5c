import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { BackButton, HeaderBar } from '@/components/page/HeaderBar';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { HelpContext } from '@/navigation/HelpContext';
import { WayBackContext } from '@/navigation/WayBackContext';
import { textByKey } from '@/texts/textByKey';

function HelpLink({ onPress }: { onPress: () => void }) {
  const { needAssistance } = useTexts('support');
  return <AppButton kind="link" title={needAssistance} onPress={onPress} />;
}

export interface InsteadProps {
  state: 'loading' | 'failed';
  onRetry: () => void;
  /** True inside another page, which has the way back. "page": it fills everything below the header. */
  isPart?: boolean | 'page';
}

/** Shown instead of a page that can't be drawn. It lets the member try again or go back. */
export function PageInstead({ isPart, ...page }: InsteadProps) {
  const hasWayBack = useContext(WayBackContext);
  const openHelp = useContext(HelpContext);
  const route = useContext(NavigationRouteContext)?.name ?? '';
  // A page's own title comes with its code, so this uses the text of the links to it. For the home, those
  // differ, and the text "home" means a phone number.
  const names = useTexts('appNavigation');
  const title = route === 'home' ? '' : textByKey(names, route);
  if (isPart === 'page')
    return (
      <Screen>
        <PageState {...page} />
      </Screen>
    );
  if (isPart) return <PageState {...page} />;
  return (
    <>
      <HeaderBar start={hasWayBack ? <BackButton /> : null}>
        {hasWayBack && title ? (
          <AppText variant="header" centered>
            {title}
          </AppText>
        ) : null}
      </HeaderBar>
      <Screen>
        <PageState {...page} />
        {page.state === 'failed' && openHelp ? <HelpLink onPress={openHelp} /> : null}
      </Screen>
    </>
  );
}
