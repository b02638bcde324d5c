import { type ComponentType, useCallback, useEffect, useState } from 'react';
import type { MapCanvasProps } from './MapCanvas';

const PATIENCE = 20_000;

/** The map's code comes when a map first opens. Without it, without its data or a graphics card there is no map. */
export function useMapCanvas() {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [Canvas, setCanvas] = useState<ComponentType<MapCanvasProps>>();
  const isLoading = state === 'loading';

  useEffect(() => {
    if (!isLoading) return;
    const giveUp = () => setState('failed');
    const timer = setTimeout(giveUp, PATIENCE);
    import('./MapCanvas').then(({ MapCanvas }) => setCanvas(() => MapCanvas), giveUp);
    return () => clearTimeout(timer);
  }, [isLoading]);

  return {
    state,
    Canvas: state === 'failed' ? undefined : Canvas,
    setReady: useCallback(() => setState(now => (now === 'loading' ? 'ready' : now)), []),
    /** A map that stands stays, even when a piece of it doesn't load. */
    fail: useCallback(() => setState(now => (now === 'loading' ? 'failed' : now)), []),
    retry: useCallback(() => setState('loading'), []),
  };
}
