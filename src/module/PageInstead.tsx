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
  /** It stands inside another page, which has the way back. A "page" fills all that is below the header. */
  isPart?: boolean | 'page';
}

/** Stands where a page can't be drawn: it lets the member try again or go back. */
export function PageInstead({ isPart, ...page }: InsteadProps) {
  const hasWayBack = useContext(WayBackContext);
  const openHelp = useContext(HelpContext);
  const route = useContext(NavigationRouteContext)?.name ?? '';
  // The page's own title comes with its code; until then it is called what leads to it. Those of the home have other
  // names, and the text called "home" is a phone's.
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
