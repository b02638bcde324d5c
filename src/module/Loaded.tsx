import { type ComponentType, useContext, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { Boundary } from '@/components/page/Boundary';
import { ASKS_ANEW, ModuleContext } from '@/navigation/useModule';
import { noteReach } from '@/services/reach';
import { hasLostCover } from './lostCover';
import { type InsteadProps, PageInstead } from './PageInstead';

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

interface LoadedProps {
  load: Load;
  props: object;
  /** For reports of what went wrong. */
  name?: string;
  isPart?: InsteadProps['isPart'];
}

const loadPlanEnded: Load = () => import('./PlanEndedPage');

/** A screen, or in its place the word that the plan which pays for it has ended. */
export function Loaded({ load, ...page }: LoadedProps) {
  const isOver = useSelector((root: object) => hasLostCover(root, load));
  return <LoadedPage key={String(isOver)} load={isOver ? loadPlanEnded : load} {...page} />;
}

/**
 * A screen whose code comes when it first opens. Without a connection it says so, and can be tried again, which
 * `React.lazy` can't. When it fails over an answer that nobody expected, only this page is lost.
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
