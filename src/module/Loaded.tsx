import { type ComponentType, createContext, useContext, useEffect, useState } from 'react';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen as PageFrame } from '@/components/page/Screen';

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

/**
 * A screen whose code comes when it first opens. Without a connection it says so, and lets the member try again or go
 * back.
 */
export function Loaded({ load, props }: { load: Load; props: object }) {
  const [Screen, setScreen] = useState<LoadedScreen>(() => screens.get(load) ?? 'loading');
  const hasWayBack = useContext(WayBackContext);

  useEffect(() => {
    if (Screen !== 'loading') return;
    let isCurrent = true;
    const settle = (next: LoadedScreen) => isCurrent && setScreen(() => next);
    load().then(
      ({ default: screen }) => {
        screens.set(load, screen);
        settle(screen);
      },
      () => settle('failed'),
    );
    return () => {
      isCurrent = false;
    };
  }, [load, Screen]);

  if (typeof Screen !== 'string') return <Screen {...props} />;
  return (
    <>
      <AppHeader text="" hideBack={!hasWayBack} hideMenu />
      <PageFrame>
        <PageState state={Screen} onRetry={() => setScreen('loading')} />
      </PageFrame>
    </>
  );
}
