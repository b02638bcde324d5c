import { NavigationRouteContext } from '@react-navigation/native';
import { type ComponentType, createContext, useContext, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Boundary } from '@/components/page/Boundary';
import { BackButton, HeaderBar } from '@/components/page/HeaderBar';
import { PageState } from '@/components/page/PageState';
import { Screen as PageFrame } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { HelpContext } from '@/navigation/HelpContext';
import { ASKS_ANEW, ModuleContext } from '@/navigation/useModule';
import { noteReach } from '@/services/reach';
import { textByKey } from '@/texts/textByKey';
import { hasLostCover } from './lostCover';

/** Fetches the code of a screen. */
export type Load = () => Promise<{ default: AnyScreen }>;

// biome-ignore lint/suspicious/noExplicitAny: each screen has parameters of its own
type AnyScreen = ComponentType<any>;

type LoadedScreen = ComponentType<object> | 'loading' | 'failed';

const screens = new Map<Load, ComponentType<object>>();

/** For a screen whose code has come with what leads to it: it opens at once. */
export function atHand(screen: AnyScreen, load: Load = async () => ({ default: screen })) {
  screens.set(load, screen);
  return load;
}

/** Whether another page lies behind this one. */
export const WayBackContext = createContext(false);

function HelpLink({ onPress }: { onPress: () => void }) {
  const { needAssistance } = useTexts('support');
  return <AppButton kind="link" title={needAssistance} onPress={onPress} />;
}

interface InsteadProps {
  state: 'loading' | 'failed';
  onRetry: () => void;
  isPart?: boolean | 'page';
}

/** Stands where a page can't be drawn: it lets the member try again or go back. */
function PageInstead({ isPart, ...page }: InsteadProps) {
  const hasWayBack = useContext(WayBackContext);
  const openHelp = useContext(HelpContext);
  const route = useContext(NavigationRouteContext)?.name ?? '';
  // The page's own title comes with its code; until then it is called what leads to it. Those of the home have other
  // names, and the text called "home" is a phone's.
  const names = useTexts('appNavigation');
  const title = route === 'home' ? '' : textByKey(names, route);
  if (isPart === 'page')
    return (
      <PageFrame>
        <PageState {...page} />
      </PageFrame>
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
      <PageFrame>
        <PageState {...page} />
        {page.state === 'failed' && openHelp ? <HelpLink onPress={openHelp} /> : null}
      </PageFrame>
    </>
  );
}

interface LoadedProps {
  load: Load;
  props: object;
  /** For reports of what went wrong. */
  name?: string;
  /** It stands inside another page, which has the way back. A "page" fills all that is below the header. */
  isPart?: boolean | 'page';
}

const loadPlanEnded: Load = () => import('./PlanEndedPage');

/** A screen, or in its place the word that the plan which pays for it has ended. */
export function Loaded({ load, ...page }: LoadedProps) {
  const isOver = useSelector((root: object) => hasLostCover(root, load));
  return <LoadedPage key={String(isOver)} load={isOver ? loadPlanEnded : load} {...page} />;
}

/**
 * A screen whose code comes when it first opens. Without a connection it says so. When it fails over an answer that
 * nobody expected, only this page is lost.
 */
function LoadedPage({ load, props, name = 'page', isPart }: LoadedProps) {
  const [Screen, setScreen] = useState<LoadedScreen>(() => screens.get(load) ?? 'loading');
  const kept = useContext(ModuleContext)?.kept;

  useEffect(() => {
    if (Screen !== 'loading') return;
    let isCurrent = true;
    const settle = (next: LoadedScreen) => isCurrent && setScreen(() => next);
    load().then(
      ({ default: screen }) => {
        screens.set(load, screen);
        settle(screen);
      },
      (error: Partial<Error> | undefined) => {
        // So browsers say that code didn't arrive. Anything else is a fault in it.
        if (error?.name === 'AsyncRequireError') noteReach('NETWORK_ERROR');
        settle('failed');
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [load, Screen]);

  if (typeof Screen === 'string')
    return <PageInstead state={Screen} onRetry={() => setScreen('loading')} isPart={isPart} />;
  const askAnew = (draw: () => void) => () => {
    kept?.clear();
    kept?.set(ASKS_ANEW, true);
    draw();
  };
  return (
    <Boundary
      where={name}
      fallback={draw => <PageInstead state="failed" onRetry={askAnew(draw)} isPart={isPart} />}
    >
      <Screen {...props} />
    </Boundary>
  );
}
