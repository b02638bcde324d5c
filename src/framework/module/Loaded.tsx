import { type ComponentType, useEffect, useState } from 'react';
import { PageState } from '@/components/PageState';

/** Fetches the code of a screen. */
// biome-ignore lint/suspicious/noExplicitAny: each screen has parameters of its own
export type Load = () => Promise<{ default: ComponentType<any> }>;

const screens = new Map<Load, ComponentType<object>>();

/** A screen whose code comes when it first opens. Without a connection it says so and tries again when asked. */
export function Loaded({ load, props }: { load: Load; props: object }) {
  const [attempt, setAttempt] = useState(1);
  const [outcome, setOutcome] = useState<'loading' | 'failed' | 'shown'>('loading');

  useEffect(() => {
    if (screens.has(load) || attempt === 0) return;
    let isCurrent = true;
    const settle = (next: 'failed' | 'shown') => isCurrent && setOutcome(next);
    load().then(
      ({ default: screen }) => {
        screens.set(load, screen);
        settle('shown');
      },
      () => settle('failed'),
    );
    return () => {
      isCurrent = false;
    };
  }, [load, attempt]);

  const Screen = screens.get(load);
  if (Screen) return <Screen {...props} />;
  const retry = () => {
    setOutcome('loading');
    setAttempt(attempt + 1);
  };
  return <PageState state={outcome === 'failed' ? 'failed' : 'loading'} onRetry={retry} />;
}
